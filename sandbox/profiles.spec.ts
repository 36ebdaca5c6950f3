import type { ProviderToken } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { BrxApp } from '../src/app/core/app-context/brx-app';
import { StorageKey } from '../src/app/core/common/app/storage-keys';
import { answerOf } from '../src/app/core/transport/answer-of';
import { BankService } from '../src/app/domain/account/bank-service';
import { SharedCandidateProfileService } from '../src/app/domain/candidates/shared-candidate-profile-service';
import { SharedCandidateService } from '../src/app/domain/candidates/shared-customer-related-candidates-service';
import { AutobackupContractService } from '../src/app/domain/contracts/autobackup-contract-service';
import { CandidateIdCardService } from '../src/app/domain/documents/candidate-id-card-service';
import { CandidateTaxNlService } from '../src/app/domain/documents/candidate-tax-nl-service';
import { CandidateWorklogService } from '../src/app/domain/documents/candidate-worklog-service';
import { SharedCandidateWorkHistoryService } from '../src/app/domain/documents/shared-candidate-work-history-service';
import { MasterDataController } from '../src/app/domain/master-data/master-data-controller';
import { profileCompleteCard } from '../src/app/domain/profile/profile-completeness';
import { candidateProfileSections } from '../src/app/domain/profile/profile-sections';
import { CandidateEndorsementsService } from '../src/app/domain/reviews/candidate-endorsements-service';
import { CandidateContractSettingsService } from '../src/app/domain/settings/candidate-contract-settings-service';
import { CustomerContractSettingsService } from '../src/app/domain/settings/customer-contract-settings-service';
import { AccountCandidateController } from '../src/app/shared/account/account-candidate-controller';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { openAppFor } from './testing/open-app';
import { tell } from './world/work/notices';

const people = { emma: 1001, priya: 1005, lotte: 1009, sofie: 2001, ruben: 2002, nadia: 2003 };

describe('profiles, papers and settings', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset('2026-03-09T08:00'));

  const as = (name: keyof typeof people) => openAppFor(sandbox, people[name]);
  const get = <T>(type: ProviderToken<T>): T => TestBed.inject(type);

  it('show a company what candidates have saved, and nothing that they hide', async () => {
    const { world } = sandbox;
    const { emma, lotte } = people;
    Object.assign(world.candidate(emma).profile, { callingname: 'Emmy', studenthours: 12 });
    const said = { candidateId: emma, createdById: lotte, created: '2026-03-01T10:00:00Z', traits: [1] };
    for (const published of [true, false])
      world.dossiers
        .candidate(emma)
        .qualities.push({ ...said, id: world.newId(), qualityType: 'CandidateEndorsements', published });
    await as('sofie');
    const [known, stranger] = await firstValueFrom(get(SharedCandidateService).getCandidates([emma, lotte]));
    expect(known).toMatchObject({ name: 'Emmy Peeters', studentHours: 12 });
    expect(known.kpi!.workedMinutes).toBeGreaterThan(0);
    expect(stranger).toMatchObject({ name: 'Lotte J.', kpi: { workedMinutes: 0 } });
    const [nego] = world.jobs.ofCandidate(world.candidate(emma));
    expect(tell(world, nego.job.customer, 'IsInterested', nego).message).toContain('Emmy Peeters');
    const read = () => firstValueFrom(get(CandidateEndorsementsService).getCandidateEndorsements(emma, 'E'));
    expect(await read()).toHaveLength(1);
    await as('emma');
    expect(await read()).toHaveLength(2);
  });

  it('ask a newcomer for what is missing until it is there', async () => {
    await as('lotte');
    const card = async () => {
      const status = await firstValueFrom(get(SharedCandidateProfileService).getProfileStatus(people.lotte));
      const { state, missingInfoCount } = profileCompleteCard(
        status!,
        candidateProfileSections,
        'candidate',
        () => undefined,
      );
      return [state, missingInfoCount];
    };
    expect(await card()).toEqual(['MISSING_INTERIM', 2]);

    const bank = { iban: 'BE68539007547034', bic: 'DEMOBEBB', fullName: 'Lotte Janssens', bankName: 'Demo Bank' };
    await firstValueFrom(
      get(BankService).updateBankInfo({
        id: people.lotte,
        info: bank,
      }),
    );
    expect(await card()).toEqual(['MISSING_INTERIM', 1]);

    const papers = get(CandidateIdCardService);
    const picture = new File(['picture'], 'card.jpg', { type: 'image/jpeg' });
    const identity = { nationality: 'BE', countryOfBirth: 'BE', cityOfBirth: 'Gent', number: 'B123' };
    const dates = { dateOfBirth: new Date(2000, 1, 14), expiryDate: '2031-06-30' };
    await firstValueFrom(papers.updateIdCard(people.lotte, { ...identity, ...dates }, picture, picture));
    expect(await card()).toEqual(['', 0]);
    expect(await firstValueFrom(papers.getIdCard(people.lotte))).toMatchObject({
      dateOfBirth: dates.dateOfBirth,
      expiryDate: new Date(2031, 5, 30),
    });

    await as('lotte');
    expect(get(BrxApp).candidate).toMatchObject({ ready: true, profilecomplete: true });
  });

  it('know which papers a candidate has handed in', async () => {
    await as('emma');
    const account = get(AccountCandidateController);
    const check = () => account.checkValidation('goodconduct', account.candidate);
    await account.getAdditionalCandidateInformation();
    expect(check()).toBe('I');

    const form = new FormData();
    form.append('candidateId', String(people.emma));
    // As large as phones make them.
    const photo = new Uint8Array(5_000_000);
    form.append('goodConduct', new File([photo], 'conduct.jpg', { type: 'image/jpeg' }));
    await account.goodConductService.save(form);
    expect(await account.getAdditionalCandidateInformation()).toMatchObject({
      educationInfo: { file: {} },
      goodConductInfo: { expiresAt: '2027-03-09', url: expect.stringContaining('/files/') },
    });
    expect(check()).toBe('V');
  });

  it('let a candidate stand in on a school day', async () => {
    await as('emma');
    const standIns = get(AutobackupContractService);
    const [invite] = await firstValueFrom(standIns.getAllOpenAutoBackupContracts());
    expect(invite.day.at).toEqual(new Date(2026, 2, 11));
    const [reason] = await get(MasterDataController).getSchoolDayWorkReasons();
    await firstValueFrom(standIns.acceptAutoBackupInvite(invite.id, { schoolDayWorkReasonId: reason.id }));
    expect(await firstValueFrom(standIns.getAllOpenAutoBackupContracts())).toEqual([]);
  });

  it('count the weeks of work of Dutch candidates', async () => {
    await as('ruben');
    const histories = get(SharedCandidateWorkHistoryService);
    const read = () => firstValueFrom(histories.getCandidateWorkHistoryBySubfunctionId(people.priya, 311));
    expect(await read()).toBeNull();
    await firstValueFrom(histories.addCandidateWorkHistory(people.priya, people.ruben, 311, 12, true));
    expect(await read()).toMatchObject({ weeks: 12, confirmedByCustomer: true });
  });

  it('change a tax break only after a fresh login', async () => {
    await as('priya');
    await expect(firstValueFrom(get(CandidateTaxNlService).saveTaxes(false))).rejects.toMatchObject({
      statusCode: 403,
      message: 'Sign in once more to do this.',
    });
  });

  it('follow the person who uses the app', async () => {
    const enabled = () => answerOf(get(CustomerContractSettingsService).getCustomerContractSettings());
    await as('ruben');
    expect(await enabled()).toBeUndefined();
    await as('nadia');
    await firstValueFrom(get(CustomerContractSettingsService).setAutoBackup(true));
    expect(await enabled()).toMatchObject({ autoBackup: { isEnabled: true }, isPublicTransportAvailable: true });
    await as('emma');
    const settings = get(CandidateContractSettingsService);
    await firstValueFrom(settings.candidateContractSettingsEnableAutoBackup(people.emma));
    expect(await firstValueFrom(settings.getCandidateContractSettings())).toMatchObject({
      autoBackup: { isEnabled: true },
    });
  });

  it('choose from the lists of their country and language', async () => {
    await as('sofie');
    const lists = get(MasterDataController);
    const readAll = () =>
      Promise.all([
        lists.getCietypes(),
        lists.getJointCommittees('BE'),
        lists.getEducations(),
        lists.getLicenses(),
        lists.getMotives(),
        lists.getIdcardtypes(),
        lists.getCountryIdcardtypes('BE'),
        lists.getWorkplaces(),
        lists.getExternalServices(),
        lists.getDisallowedPatterns(),
        lists.getTranslationLanguages(),
        lists.getBRELLIXCountries(),
      ]);
    expect((await readAll()).filter((list) => !list.length)).toEqual([]);
    expect(await lists.getHolidays([2026])).toEqual(
      expect.arrayContaining(['2026-04-06', '2026-05-14', '2026-05-25', '2026-07-21']),
    );
    sandbox.requests.length = 0;
    await readAll();
    expect(sandbox.requests).toEqual([]);
    localStorage.setItem(StorageKey.language, 'fr_BE');
    expect((await lists.getWorkplaces())[0].name).toBe('Salle');
  });

  it('keep what somebody works for others', async () => {
    await as('emma');
    const worklog = get(CandidateWorklogService);
    await worklog.updateWorkCounterOtherEmployers(2026, 14);
    await worklog.updateCounterWeeklyHours(2026, 11, 6);
    expect(await worklog.getWorklogForYear(2026)).toMatchObject({ result: { counter: 3, counterOthers: 14 } });
    expect(await worklog.getWorklogForWeek(2026, 11)).toMatchObject({ result: { counterOthers: 6 } });
  });
});
