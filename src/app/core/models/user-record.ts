import type { Country } from '../common/places/country';
import { BaseModel } from './base-model';

/** What the legacy protocol tells of everybody who has an account. */
export class UserRecord extends BaseModel {
  declare country: Country;
  declare language?: string;
  declare versionHash: string;

  declare firstname?: string;
  declare lastname?: string;
  declare email?: string;
  declare emailok?: boolean;
  declare phone?: string;
  declare phoneok?: boolean;
  declare countryphone?: string;
  declare cansms?: boolean;
  declare referral?: string;

  get fullName(): string {
    return `${this.firstname ?? ''} ${this.lastname ?? ''}`;
  }

  static isSameVersion(a?: UserRecord, b?: UserRecord): boolean {
    return !!a && !!b && a.versionHash === b.versionHash;
  }

  emailOK = () => this.isOK('email');
  isPhoneOk = () => this.isOK('phone');

  isOK(name: 'email' | 'phone'): boolean {
    // Some records write it small.
    const flag: unknown = this[`${name}ok`];
    return flag === true || flag === 'y';
  }
}
