import { isValidGermanSocialSecurityNr } from '#core/common/identity/german-identity-numbers';
import { isValidBelgianNationalNumber, isValidDutchNationalNumber } from '#core/common/identity/national-numbers';

export type IdentityField =
  'firstname' | 'lastname' | 'nationality' | 'gender' | 'dateofbirth' | 'idexpirydate' | 'idcardnumber' | 'nationalnr';

/** Who holds the number, for countries that write it into the number. */
export interface NumberHolder {
  readonly dayOfBirth?: Date;
}

/** What the country that issued an identity document makes of it. This one stands for any other country. */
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

  /** Numbers that no country of work knows are worth nothing here. */
  isValidNationalNumber(_number: string | null | undefined, _holder?: NumberHolder): boolean {
    return false;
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

  override needsToCheckForDoubleNationalNumber(): boolean {
    return true;
  }
}

class DutchCardIssuer extends CardIssuer {
  protected override readonly settled = allFields;

  override isValidNationalNumber(number: string | null | undefined): boolean {
    return isValidDutchNationalNumber(number);
  }

  override needsToCheckForDoubleNationalNumber(): boolean {
    return true;
  }
}

class GermanCardIssuer extends CardIssuer {
  override readonly hasLetters = true;

  override isValidNationalNumber(number: string | null | undefined, holder?: NumberHolder): boolean {
    return isValidGermanSocialSecurityNr(number, holder?.dayOfBirth);
  }
}

/** French documents carry no number that the app could use: the one that is stored stays, with the nationality. */
class FrenchCardIssuer extends CardIssuer {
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
