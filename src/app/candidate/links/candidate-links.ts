import { inject } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { SessionStorageKey } from '#core/common/app/storage-keys';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppController } from '#core/pages/app-controller';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { checkIn } from '#shared/doors/candidate/checkins';
import { followCustomer } from '#shared/doors/candidate/links';
import { forEverybody, type Link, type LinkHandler } from '#shared/frame/links/link-handler';
import { PoolInvitations } from './pool-invitations';
import { routeForCandidateSubSetting } from './setting-links';
import { SharedVacancies } from './shared-vacancies';

const goTo = (route: CandidateRoutes) => () => inject(NavigationManager).candidate.goTo(route);

/** Says why a link is for somebody else. */
const tell = (title: string, message: string) => () => {
  const texts = inject(AppTranslateService);
  return inject(BrxAlertService).alertOk({ header: texts.translate(title), message: texts.translate(message) });
};
const onlyForCandidates = tell(
  'deeplink.sharedjob.onlyForCandidates.title',
  'deeplink.sharedjob.onlyForCandidates.message',
);
const onlyForNewUsers = tell('inviteFriend.deeplink.onlyForNewUsersTitle', 'inviteFriend.deeplink.onlyForNewUsersText');

/** Screens behind these links need the candidate as the server knows them now. */
const reloadThen = (open: (controller: AppController, link: Link) => unknown) => async (link: Link) => {
  const controller = inject(AppController);
  await controller.getCandidate();
  await open(controller, link);
};

const hasCode = ({ words: [, code] }: Link) => !!code;
/** For the registration that follows. */
const keepCode = ({ words: [, code] }: Link) => {
  inject(BrxApp).inviteCode = code;
};
const candidateToEndorse = ({ words: [path] }: Link) => /^candidate\/referral\/(\d+)\/endorse/.exec(path)?.[1] ?? '';

/** The links that candidates get: invitations, jobs, and their own screens. */
export const candidateLinks: readonly LinkHandler[] = [
  {
    kind: 'invitepool',
    fits: hasCode,
    dynamic: true,
    ...forEverybody((link) => inject(PoolInvitations).handleInvitePool(link)),
  },
  { kind: 'invitefriend', fits: hasCode, candidate: onlyForNewUsers, customer: onlyForNewUsers, visitor: keepCode },
  {
    kind: 'invitefriend',
    fits: (link) => !hasCode(link),
    candidate: reloadThen(({ navManager }) => navManager.candidate.goTo(CandidateRoutes.referral)),
  },
  {
    kind: 'followcustomer',
    fits: hasCode,
    candidate: reloadThen(({ injector }, { words: [, inviteCode] }) =>
      injector.get(Doors).open(followCustomer, { inviteCode }),
    ),
    customer: tell(
      'followcustomer.deeplink.errorOnlyCandidatesTitle',
      'followcustomer.deeplink.errorOnlyCandidatesText',
    ),
    visitor: keepCode,
  },
  {
    kind: 'candidate',
    fits: (link) => !!candidateToEndorse(link),
    dynamic: true,
    candidate: reloadThen(({ navManager }, link) =>
      navManager.candidate.goToReferralEndorsement(candidateToEndorse(link)),
    ),
    visitor: (link) => sessionStorage.setItem(SessionStorageKey.candidateIdToEndorse, candidateToEndorse(link)),
  },
  {
    kind: 'settings',
    candidate: reloadThen((controller, { words: [, setting] }) =>
      controller.navigate([routeForCandidateSubSetting(setting, controller.candidate.country)]),
    ),
  },
  {
    kind: 'job',
    fits: ({ words: [, page, type, job] }) => !(page === 'candidates' && type && job),
    candidate: ({ words: [, job] }) => inject(SharedVacancies).handleSharedInterimVacancy(Number(job)),
    customer: onlyForCandidates,
  },
  {
    kind: 'vacancy',
    candidate: ({ words: [, vacancy] }) => inject(SharedVacancies).handleSharedFreelanceVacancy(Number(vacancy)),
    customer: onlyForCandidates,
  },
  { kind: 'home', candidate: goTo(CandidateRoutes.home) },
  { kind: 'timesheet', candidate: goTo(CandidateRoutes.home) },
  { kind: 'account', candidate: goTo(CandidateRoutes.account) },
  { kind: 'externalreview', candidate: goTo(CandidateRoutes.reviews) },
  { kind: 'referral', candidate: goTo(CandidateRoutes.referral), visitor: goTo(CandidateRoutes.referral) },
  { kind: 'tag', fits: hasCode, candidate: ({ words: [, tagId] }) => inject(Doors).open(checkIn, { tagId }) },
];
