import { isValidGermanSocialSecurityNr } from '#core/common/identity/german-identity-numbers';
import { formatBelgianNationalNumber } from '#core/common/identity/identity-documents';
import {
  isValidBelgianNationalNumber,
  isValidDutchNationalNumber,
  tidyNationalNumber,
  toPlainNumber,
} from '#core/common/identity/national-numbers';
import { padToNineDigits } from '#core/common/values/text-rules';
import { belgianBirthData, type BirthData } from './belgian-birth-data';

export type IdentityField =
  'firstname' | 'lastname' | 'nationality' | 'gender' | 'dateofbirth' | 'idexpirydate' | 'idcardnumber' | 'nationalnr';

/** Who holds the number, for countries that write it into the number. */
export interface NumberHolder {
  readonly dayOfBirth?: Date;
}

/** What a country makes of identity documents and of national numbers. This one stands for any other country. */
export class CardIssuer {
  /** Fields that a scan of the document or a check of it settles. */
  protected readonly settled: readonly IdentityField[] = [
    'firstname',
    'lastname',
    'dateofbirth',
    'idexpirydate',
    'idcardnumber',
  ];

  /** Whether its national numbers hold letters. */
  readonly hasLetters: boolean = false;

  /** Whether people who work there give their number along with their identity. */
  readonly asksForNumber: 'always' | 'if known' | 'elsewhere' = 'always';

  /** Numbers that no country of work knows are worth nothing here. */
  isValidNationalNumber(_number: string | null | undefined, _holder?: NumberHolder): boolean {
    return false;
  }

  /** How a number looks while somebody types it. */
  formatNationalNumber(number: string): string {
    return number;
  }

  toStoredNumber(number: string): string {
    return tidyNationalNumber(number);
  }

  /** What a valid number tells of its holder. */
  birthDataOf(_number: string): BirthData | undefined {
    return undefined;
  }

  isLocked(field: IdentityField): boolean {
    return this.settled.includes(field);
  }

  /** Whether a scan must carry the national number that is stored already. */
  needsToCheckForDoubleNationalNumber(): boolean {
    return false;
  }
}

class BelgianCardIssuer extends CardIssuer {
  protected override readonly settled = allFields;

  override isValidNationalNumber(number: string | null | undefined): boolean {
    return isValidBelgianNationalNumber(number);
  }

  override formatNationalNumber(number: string): string {
    const digits = toPlainNumber(number);
    return /^\d{1,11}$/.test(digits) ? formatBelgianNationalNumber(digits) : number;
  }

  override birthDataOf(number: string): BirthData | undefined {
    return belgianBirthData(number);
  }

  override needsToCheckForDoubleNationalNumber(): boolean {
    return true;
  }
}

class DutchCardIssuer extends CardIssuer {
  protected override readonly settled = allFields;

  override isValidNationalNumber(number: string | null | undefined): boolean {
    return isValidDutchNationalNumber(number);
  }

  override toStoredNumber(number: string): string {
    return padToNineDigits(super.toStoredNumber(number));
  }

  override needsToCheckForDoubleNationalNumber(): boolean {
    return true;
  }
}

class GermanCardIssuer extends CardIssuer {
  override readonly hasLetters = true;
  override readonly asksForNumber = 'if known';

  override isValidNationalNumber(number: string | null | undefined, holder?: NumberHolder): boolean {
    return isValidGermanSocialSecurityNr(number, holder?.dayOfBirth);
  }
}

/** French documents carry no number that the app could use. That of the social security has a screen of its own. */
class FrenchCardIssuer extends CardIssuer {
  override readonly asksForNumber = 'elsewhere';

  override needsToCheckForDoubleNationalNumber(): boolean {
    return true;
  }
}

const allFields: readonly IdentityField[] = [
  'firstname',
  'lastname',
  'nationality',
  'gender',
  'dateofbirth',
  'idexpirydate',
  'idcardnumber',
  'nationalnr',
];

const issuers: Readonly<Record<string, CardIssuer | undefined>> = {
  BEL: new BelgianCardIssuer(),
  NLD: new DutchCardIssuer(),
  DEU: new GermanCardIssuer(),
  FRA: new FrenchCardIssuer(),
};
const otherIssuer = new CardIssuer();

/** By the country's three letters. */
export function cardIssuerFor(code: string | null | undefined): CardIssuer {
  return issuers[code ?? ''] ?? otherIssuer;
}
