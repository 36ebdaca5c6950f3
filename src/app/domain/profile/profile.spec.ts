/*
 * Checks the card for incomplete profiles and the marks in the menus against the real tables of
 * sections, not against made-up ones. Moving a requirement to another section can therefore break
 * these cases, and that is intended: card, menus and pages have to agree on where an item is put
 * right. A small builder makes a profile for each step, and the cases combine two of them into a
 * status.
 */
import { Country } from '#core/common/places/country';
import type { UserDomain } from '#core/common/identity/user-domain';
import { candidatePageFlags, candidateSectionFlags, customerPageFlags, customerSectionFlags } from './missing-flags';
import {
  countMissingSections,
  profileCompleteCard,
  profileCompletenessState,
  type WorkingProfile,
  type WorkingProfileStatus,
} from './profile-completeness';
import {
  candidateProfileSections,
  candidateProfileSectionsSocialSecurity,
  customerProfileSections,
} from './profile-sections';

/**
 * The steps that one profile can be in. They are turned into the flags of the API below, so the
 * tables stay readable.
 */
type Step = 'no intention' | 'missing' | 'pending' | 'ready';

/**
 * IbanNumber is listed in a section, which a profile needs to count as missing. An unlisted key
 * would make it pending.
 */
const missingItems = (step: Step) => (step === 'missing' ? ['IbanNumber'] : []);

/**
 * A profile that is pending is complete but not ready for contracts. The default list depends on
 * the step, and a case that passes its own lists replaces the missing keys without changing the
 * flags.
 */
const profile = (step: Step, profileComplete = missingItems(step), contractReady: string[] = []): WorkingProfile => ({
  hasIntention: step !== 'no intention',
  profileComplete: step === 'pending' || step === 'ready',
  contractReady: step === 'ready',
  missingSettings: { profileComplete, contractReady },
});

describe('the card that asks to complete the profile', () => {
  const card = (status: WorkingProfileStatus, redirect = () => undefined, domain: UserDomain = 'candidate') =>
    profileCompleteCard(status, candidateProfileSections, domain, redirect);

  // Covers the order of precedence: missing beats pending, and a profile without an intention has
  // no influence. An undefined freelance stands for a status that holds interim alone.
  it.each<[Step, Step | undefined, string]>([
    ['missing', undefined, 'MISSING_INTERIM'],
    ['missing', 'ready', 'MISSING_INTERIM'],
    ['missing', 'pending', 'MISSING_INTERIM'],
    ['missing', 'missing', 'MISSING'],
    ['no intention', 'missing', 'MISSING_FREELANCE'],
    ['pending', 'missing', 'MISSING_FREELANCE'],
    ['pending', 'ready', 'PENDING_INTERIM'],
    ['pending', 'pending', 'PENDING'],
    ['ready', 'pending', 'PENDING_FREELANCE'],
    ['ready', undefined, ''],
    ['no intention', 'no intention', ''],
  ])('is for interim %s and freelance %s in the state "%s"', (interim, freelance, state) => {
    const status = { interim: profile(interim), freelance: freelance && profile(freelance) };
    expect(profileCompletenessState(status, candidateProfileSections)).toBe(state);
  });

  it('leads to what is missing, but nowhere while we check', () => {
    const redirect = vi.fn();
    const missing = card({ interim: profile('missing', ['IbanNumber']) }, redirect);
    expect(missing).toMatchObject({ title: 'tk.home.profilecompleteCard.generalTitle', missingInfoCount: 1 });
    missing.redirectFn();
    card({ interim: profile('pending') }, redirect).redirectFn();
    // Both cards were asked to redirect, but the call counts once, because the pending card has a
    // function that does nothing.
    expect(redirect).toHaveBeenCalledTimes(1);
    expect(card({ interim: profile('ready') })).toMatchObject({ state: '', title: '', subtitle: '' });
  });

  // The profile is built as missing, yet its only key is in no section. EducationDocument is
  // listed, but keys are compared as a whole, so it doesn't match.
  it('says that we check what no page can put right', () =>
    expect(card({ interim: profile('missing', ['EducationDocumentApproved']) })).toMatchObject({
      state: 'PENDING_INTERIM',
      title: 'tk.home.profilecompleteCard.underReviewTitle',
    }));

  it('counts the pages to visit, not the items', () => {
    const interim = profile('missing', ['IbanNumber', 'BicNumber'], ['IdImages']);
    const freelance = profile('missing', ['FreelanceIbanNumber']);
    // The three bank items of both profiles share one section. IdImages belongs to identity but is
    // lacking for contracts alone, so it isn't counted, and the undefined profile is skipped.
    expect(countMissingSections([interim, freelance, undefined], candidateProfileSections)).toBe(1);
  });
});

describe('marks in the account menus', () => {
  it.each([
    [Country.France, { identity: false, socialSecurity: true }, 'settings.socialSecurity'],
    [Country.Belgium, { identity: true, socialSecurity: true }, 'settings.identity'],
  ])('lead to the national number in %s', (country, flags, title) => {
    const status = { interim: profile('missing', ['ValidNationalNr']) };
    // toEqual wants exactly these names, so a page added to the section has to be added here too.
    expect(candidatePageFlags(status, 'personalinfo', country)).toEqual({
      name: false,
      phone: false,
      email: false,
      address: false,
      bsnDeclaration: false,
      ...flags,
    });
    const isFrench = country === Country.France;
    // The marks and the sections are kept in separate files. Here both have to send people to the
    // same page for the same country.
    const sections = isFrench ? candidateProfileSectionsSocialSecurity : candidateProfileSections;
    const found = Object.values(sections).filter(({ items }) => items.includes('ValidNationalNr'));
    expect(found.map(({ translation }) => translation)).toEqual([title]);
  });

  it('stand at pages, not at menus, for what only contracts need', () => {
    const status = { interim: profile('pending', [], ['IdImages', 'BsnDeclarationRequired']) };
    // One key can mark two pages: BsnDeclarationRequired belongs to identity as well as to
    // bsnDeclaration.
    expect(candidatePageFlags(status, 'personalinfo', 'NL')).toMatchObject({ identity: true, bsnDeclaration: true });
    expect(candidateSectionFlags(status)).toEqual({ personalInfo: false, legalInformation: false, education: false });
  });

  it('leave out what customers sign elsewhere', () => {
    const status = { interim: profile('missing', ['SubfunctionsSigned']) };
    // The section for signing does list the key, so it counts as 1, while neither the menus nor
    // the pages of the company have a group for it.
    expect(countMissingSections([status.interim], customerProfileSections)).toBe(1);
    expect(customerSectionFlags(status)).toEqual({ personalInfo: false, companyInformation: false });
    expect(Object.values(customerPageFlags(status, 'companyinformation'))).not.toContain(true);
  });
});
