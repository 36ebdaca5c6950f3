import { demoCode } from '#sandbox/rest/demo-code';
import {
  type Chapter,
  day,
  file,
  hugo,
  julien,
  katrin,
  legacy,
  mark,
  murat,
  number,
  priya,
  rest,
  ruben,
  text,
} from './chapter';

export const frenchPapers: Chapter = {
  pair: [hugo, julien],
  lost: {
    'candidatesIdCardFRUpdateResidenceCardInfo candidatesIdCardFRUpdateResidenceCardInfoRequest.residenceCardComment':
      'for the back office',
    'candidatesIdCardFRUpdateResidenceCardInfo candidatesIdCardFRUpdateResidenceCardInfoRequest.residenceCardNature':
      'for the back office',
  },
  *changes(world) {
    const [his, hers] = [
      { id: hugo, candidateid: hugo },
      { id: julien, customerid: julien },
    ];
    const account = { iban: text(), bic: text(), fullName: text(), bankName: text() };
    yield rest(hugo, 'candidatesBankFRUpdateInterimBankInfo', { ...his, info: account });
    const request = { iban: text(), bic: text(), fullName: text(), bankName: text(), deleteIbanFront: false };
    yield rest(hugo, 'candidatesBankFRUpdateFreelanceBankInfo', { ...his, front: file(), request });
    yield rest(hugo, 'candidatesIdCardFRUpdateIdCardWithFiles', {
      ...his,
      front: file(),
      back: file(),
      updateIdCardRequest: { number: text(), cityOfBirth: text() },
    });
    yield rest(julien, 'customerEmailVerifyCustomerEmailChange', {
      ...hers,
      customerEmailVerifyCustomerEmailChangeRequest: { code: demoCode, email: text() },
    });
    const discount = { code: mark('ZQDISCOUNT'), value: number(), availablefrom: day(), availableuntil: day() };
    yield rest(julien, 'discountsCreate', { discountCreateRequest: discount });
    const discountUpdateRequest = { code: mark('ZQOTHER'), value: number() };
    yield rest(julien, 'discountsUpdate', { discountid: 1, discountUpdateRequest });
    const promo = () => ({
      name: text(),
      startAt: day(),
      endAt: day(),
      messages: { fr: { title: text() } },
      candidateTargets: [],
    });
    yield rest(julien, 'promosCreate', { background: file(), request: promo() });
    yield rest(julien, 'promosUpdate', {
      promoid: world.promos.find(({ country }) => country === 'FR')!.id,
      background: file(),
      request: promo(),
    });
    const siretNumber = '81234500017654';
    yield rest(hugo, 'candidatesFreelanceSiretFRAddSiret', { ...his, candidatesSiretRequest: { siretNumber } });
    yield rest(hugo, 'candidatesFreelanceSiretFRUploadDocument', { ...his, document: file(), body: '' });
    yield rest(hugo, 'candidatesFreelanceSiretFRUpdate', {
      ...his,
      candidateFreelanceSiretUpdateRequest: { siretNumber: mark('81234500017655') },
    });
    const body = { socialSecurityNumber: text() };
    yield rest(hugo, 'candidatesSocialSecurityFRSaveSocialSecurityInfo', {
      ...his,
      socialSecurityDocument: file(),
      body,
    });
    const residence = { residenceCardNature: text(), residenceCardComment: text() };
    yield rest(hugo, 'candidatesIdCardFRUpdateResidenceCardInfo', {
      ...his,
      candidatesIdCardFRUpdateResidenceCardInfoRequest: residence,
    });
    yield legacy(hugo, 'userfiles/upload', { publictransportfront: file() });
    const friend = { traitIds: [number()], feedback: text() };
    yield rest(1010, 'candidatesQualityCreateCandidateEndorsement', {
      ...his,
      candidatesQualityCreateCandidateEndorsementRequest: friend,
    });
    yield rest(julien, 'ffaCustomersDisableCustomerPaymentType', { ...hers, paymenttypeid: 1 });
    const mandate = { owner: text(), iban: text(), bic: text() };
    yield rest(julien, 'ffaCustomersCreateCustomerMandate', {
      ...hers,
      ffaCustomersCreateCustomerMandateRequest: mandate,
    });
  },
};

export const dutchPapers: Chapter = {
  pair: [priya, ruben],
  *changes(world) {
    const hers = { id: priya, candidateid: priya };
    yield rest(priya, 'candidatesBsnDeclarationNLUpdateBsnDeclaration', {
      ...hers,
      bsnFront: file(),
      bsnBack: file(),
      body: '',
    });
    yield rest(priya, 'candidatesIdCardUpdateIdCard', {
      ...hers,
      candidatesIdCardUpdateIdCardRequest: { number: text(), nationalNr: text() },
    });
    world.dossiers.candidate(priya).workHistories.push({ id: 4716, customerId: ruben, subfunctionId: 1 } as never);
    yield rest(ruben, 'candidatesWorkHistoriesNLUpdateCandidateWorkHistory', {
      ...hers,
      workhistoryid: 4716,
      candidateWorkHistoryPutRequest: { weeks: number(), confirmedByCustomer: true },
    });
    const candidateWorkHistoryPostRequest = {
      customerId: ruben,
      subfunctionId: number(),
      weeks: number(),
      confirmedByCustomer: true,
    };
    yield rest(ruben, 'candidatesWorkHistoriesNLInsertCandidateWorkHistory', {
      ...hers,
      candidateWorkHistoryPostRequest,
    });
  },
};

export const germanPapers: Chapter = {
  pair: [murat, katrin],
  *changes() {
    const his = { id: murat, candidateid: murat };
    yield legacy(murat, 'candidate/saveidcard', {
      idfront: file(),
      idback: file(),
      nationality: 'TR',
      placeofbirth: text(),
      idcardnumber: text(),
    });
    const licences = [{ licence: 3, dateofissue: day(), dateofexpiry: day() }];
    yield legacy(murat, 'candidate/updatelicences', {
      licencefront: file(),
      licenceback: file(),
      licences: JSON.stringify({ hasowncar: true, licences }),
    });
    const tax = {
      maritalStatus: text(),
      children: number(),
      officialChildren: number(),
      church: text(),
      taxBracket: number(),
    };
    yield legacy(murat, 'candidatetax/savetaxinformation', tax);
    yield legacy(murat, 'candidatetax/savetaxid', { taxId: text() });
    for (const request of [
      'candidatesResidencePermitDEUpdateResidencePermit',
      'candidatesWorkPermitDEUpdateWorkPermit',
    ] as const) {
      const given = { expiresAt: day() };
      yield rest(murat, request, {
        ...his,
        candidatesResidencePermitRequest: given,
        candidatesWorkPermitRequest: given,
      });
    }
  },
};
