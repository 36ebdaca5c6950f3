import { computed, signal } from '@angular/core';
import { formatIban, isBICValid, isIBANValid } from '#core/common/money/bank-numbers';
import { Country } from '#core/common/places/country';

export interface BankDetails {
  readonly fullName: string;
  readonly iban: string;
  readonly bic: string;
  readonly bankName: string;
}

/** What a country asks for besides the holder and the IBAN. */
export interface BankFeatures {
  readonly picture: boolean;
  readonly bic: boolean;
  readonly bankName: boolean;
}

export function getBankFeaturesInterim(country: Country): BankFeatures {
  const isIn = (...countries: Country[]) => countries.includes(country);
  return {
    picture: !isIn(Country.Germany),
    bic: isIn(Country.France, Country.Germany),
    bankName: isIn(Country.France),
  };
}

export const freelanceFeatures: BankFeatures = { picture: true, bic: true, bankName: true };

const nothing: BankDetails = { fullName: '', iban: '', bic: '', bankName: '' };

/** An account as the screen shows it, with what somebody has changed. */
export class BankDraft {
  readonly details = signal(nothing);
  private readonly stored = signal(nothing);

  readonly isChanged = computed(() => JSON.stringify(toSent(this.details())) !== JSON.stringify(toSent(this.stored())));
  readonly isComplete = computed(() => {
    const { fullName, iban, bic, bankName } = this.details();
    return (
      !!fullName.trim() &&
      isIBANValid(iban) &&
      (!this.features.bic || isBICValid(bic)) &&
      (!this.features.bankName || !!bankName.trim())
    );
  });

  constructor(readonly features: BankFeatures) {}

  load(given?: Partial<Record<keyof BankDetails, string | null>> | null): void {
    const { fullName, iban, bic, bankName } = given ?? {};
    this.details.set({
      fullName: fullName ?? '',
      iban: formatIban(iban ?? ''),
      bic: bic ?? '',
      bankName: bankName ?? '',
    });
    this.markAsSent();
  }

  change(details: Partial<BankDetails>): void {
    this.details.update((before) => ({ ...before, ...details }));
  }

  toSend(): BankDetails {
    return toSent(this.details());
  }

  /** Once it has arrived, it is no change any more. */
  markAsSent(): void {
    this.stored.set(this.details());
  }
}

function toSent({ fullName, iban, bic, bankName }: BankDetails): BankDetails {
  return {
    fullName: fullName.trim(),
    iban: formatIban(iban),
    bic: bic.trim().toUpperCase(),
    bankName: bankName.trim(),
  };
}
