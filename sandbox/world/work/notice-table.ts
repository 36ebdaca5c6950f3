import type { ApiNotificationType } from '#core/common/wire/rest-models/api-notification-type';
import type { Words } from '../places';
import * as facts from './facts';

export interface Notice<About> {
  readonly read: (about: About) => facts.Facts;
  readonly title: Words;
}

const notice = <About>(read: Notice<About>['read'], en: string, nl: string, fr: string, de: string): Notice<About> => ({
  read,
  title: { en, nl, fr, de },
});

/** The app has no name for these: most happen because nobody answered, planned or checked. */
type OwnName =
  | 'HoursCorrected'
  | 'TimesheetApproved'
  | 'InvitationRewarded'
  | 'EditShiftUnanswered'
  | 'CancelShiftUnanswered'
  | 'QuestionExpired'
  | 'RosterHoldsForCustomer'
  | 'RosterHoldsForCandidate'
  | 'CertificateUncheckedCustomer'
  | 'CertificateUncheckedCandidate';

const isOver = [
  'Long-term job finished',
  'Lange job afgelopen',
  'Job de longue durée terminé',
  'Langer Job zu Ende',
] as const;

const rosterHolds = [
  'This week follows the agreed hours',
  'Deze week gelden de afgesproken uren',
  'Cette semaine, l’horaire convenu s’applique',
  'Diese Woche gelten die vereinbarten Zeiten',
] as const;

/** All that the platform tells people by itself: what a notification says, and where it leads. */
export const table = {
  // Vacancies and applications
  NewVacancy: notice(facts.vacancy, 'New job', 'Nieuwe job', 'Nouveau job', 'Neuer Job'),
  NewInstantContractVacancy: notice(
    facts.vacancy,
    'New job with an instant contract',
    'Nieuwe job met direct contract',
    'Nouveau job avec contrat direct',
    'Neuer Job mit Sofortvertrag',
  ),
  NewVacancyStudentJob: notice(
    facts.vacancy,
    'New student job',
    'Nieuwe studentenjob',
    'Nouveau job étudiant',
    'Neuer Studentenjob',
  ),
  IsInterested: notice(
    facts.interested,
    'New applicant',
    'Nieuwe kandidaat',
    'Nouvelle candidature',
    'Jemand hat Interesse',
  ),
  NotInterestedAfterAll: notice(
    facts.interested,
    'No longer interested',
    'Toch niet geïnteresseerd',
    'Candidature retirée',
    'Doch nicht interessiert',
  ),
  IsRejected: notice(
    facts.job,
    'This time it is somebody else',
    'Deze keer is het iemand anders',
    'Cette fois, c’est quelqu’un d’autre',
    'Diesmal ist es jemand anderes',
  ),

  CandidateJobRemoved: notice(
    facts.job,
    'The company is no longer looking',
    'Het bedrijf zoekt niet meer',
    'L’entreprise ne cherche plus',
    'Das Unternehmen sucht nicht mehr',
  ),
  RejectedExpired: notice(
    facts.job,
    'This job has begun without an answer',
    'Deze job is begonnen zonder antwoord',
    'Ce job a commencé sans réponse',
    'Der Job hat ohne Antwort begonnen',
  ),

  // Offers
  NewOffer: notice(facts.offer, 'New offer', 'Nieuw aanbod', 'Nouvelle offre', 'Neues Angebot'),
  DirectOffer: notice(
    facts.offer,
    'An offer just for you',
    'Een aanbod voor jou',
    'Une offre pour toi',
    'Ein Angebot für dich',
  ),
  NewContract: notice(
    facts.job,
    'You have a new contract',
    'Je hebt een nieuw contract',
    'Tu as un nouveau contrat',
    'Du hast einen neuen Vertrag',
  ),
  OfferAccepted: notice(
    facts.offerAnswer,
    'Offer accepted',
    'Aanbod geaccepteerd',
    'Offre acceptée',
    'Angebot angenommen',
  ),
  InstantContractVacancyAccepted: notice(
    facts.offerAnswer,
    'Instant contract signed',
    'Direct contract getekend',
    'Contrat direct signé',
    'Sofortvertrag unterschrieben',
  ),
  OfferFrozenCustomer: notice(
    facts.offerAnswer,
    'Accepted: please check the certificate',
    'Geaccepteerd: controleer nog het certificaat',
    'Accepté : vérifiez encore le certificat',
    'Angenommen: Bitte prüfen Sie das Zertifikat',
  ),
  FrozenOfferAcceptedCustomer: notice(
    facts.offerAnswer,
    'Certificate approved, contract signed',
    'Certificaat goedgekeurd, contract getekend',
    'Certificat approuvé, contrat signé',
    'Zertifikat anerkannt, Vertrag unterschrieben',
  ),
  FrozenOfferRejectedCustomer: notice(
    facts.offerAnswer,
    'No contract: the certificate isn’t enough',
    'Geen contract: het certificaat volstaat niet',
    'Pas de contrat : le certificat ne suffit pas',
    'Kein Vertrag: Das Zertifikat reicht nicht',
  ),
  CertificateUncheckedCustomer: notice(
    facts.offerAnswer,
    'No contract: the certificate wasn’t checked in time',
    'Geen contract: het certificaat is niet op tijd gecontroleerd',
    'Pas de contrat : le certificat n’a pas été vérifié à temps',
    'Kein Vertrag: Das Zertifikat wurde nicht rechtzeitig geprüft',
  ),
  CertificateUncheckedCandidate: notice(
    facts.job,
    'No job: your certificate wasn’t checked in time',
    'Geen job: je certificaat is niet op tijd gecontroleerd',
    'Pas de job : ton certificat n’a pas été vérifié à temps',
    'Kein Job: Dein Zertifikat wurde nicht rechtzeitig geprüft',
  ),
  OfferDeclined: notice(facts.offerAnswer, 'Offer declined', 'Aanbod geweigerd', 'Offre refusée', 'Angebot abgelehnt'),
  OfferExpiredForCustomer: notice(
    facts.offerAnswer,
    'No answer to the offer',
    'Geen antwoord op het aanbod',
    'Offre restée sans réponse',
    'Keine Antwort auf das Angebot',
  ),
  OfferExpiredForCandidate: notice(
    facts.job,
    'Offer expired',
    'Aanbod verlopen',
    'Offre expirée',
    'Angebot abgelaufen',
  ),
  IsRevoked: notice(facts.job, 'Offer withdrawn', 'Aanbod ingetrokken', 'Offre retirée', 'Angebot zurückgezogen'),
  RejectedShiftFilled: notice(
    facts.job,
    'This job is taken',
    'Deze job is ingevuld',
    'Ce job est pourvu',
    'Der Job ist vergeben',
  ),

  // Reminders
  OfferAlmostExpired: notice(
    facts.offer,
    'This offer ends soon',
    'Dit aanbod loopt bijna af',
    'Cette offre expire bientôt',
    'Dieses Angebot läuft bald ab',
  ),
  JobReminder: notice(
    facts.firstJob,
    'Tomorrow you start',
    'Morgen begin je',
    'Tu commences demain',
    'Morgen geht’s los',
  ),
  ClockInReminder: notice(facts.clocking, 'Clock in', 'Klok in', 'Pointe ton arrivée', 'Stempel dich ein'),
  ClockOutReminder: notice(facts.clocking, 'Clock out', 'Klok uit', 'Pointe ton départ', 'Stempel dich aus'),
  ConfirmContractDayReminder: notice(
    facts.dayToConfirm,
    'Confirm your hours',
    'Bevestig je uren',
    'Confirme tes heures',
    'Bestätige deine Stunden',
  ),
  GiveFeedbackToCandidateReminder: notice(
    facts.hoursToConfirm,
    'Hours are waiting for you',
    'Er wachten uren op bevestiging',
    'Des heures attendent votre confirmation',
    'Stunden warten auf Ihre Bestätigung',
  ),
  GiveRatingToCandidate: notice(
    facts.candidateToRate,
    'How was the work?',
    'Hoe was het werk?',
    'Comment s’est passé le travail ?',
    'Wie war die Arbeit?',
  ),

  // Papers and availability
  CertificateDenied: notice(
    facts.deniedCertificate,
    'Certificate not accepted',
    'Certificaat afgekeurd',
    'Certificat refusé',
    'Zertifikat nicht anerkannt',
  ),
  AvailabilityRequestAdded: notice(
    facts.availabilityRequest,
    'When can you work?',
    'Wanneer kun je werken?',
    'Quand peux-tu travailler ?',
    'Wann kannst du arbeiten?',
  ),

  CandidateSiretApproved: notice(
    facts.siret,
    'Your SIRET number is approved',
    'Je SIRET-nummer is goedgekeurd',
    'Ton numéro SIRET est validé',
    'Deine SIRET-Nummer ist geprüft',
  ),
  FriendEndorsementReceived: notice(
    facts.endorsement,
    'A friend recommends you',
    'Een vriend beveelt je aan',
    'On te recommande',
    'Du wurdest empfohlen',
  ),
  CandidateRegisterdByCustomerReferrral: notice(
    facts.invited,
    'Registered with your code',
    'Geregistreerd met je code',
    'Inscription avec votre code',
    'Mit Ihrem Code registriert',
  ),
  CustomerSubfunctionReady: notice(
    facts.jobSheet,
    'Job sheet ready to sign',
    'Te tekenen werkpostfiches',
    'Fiche de poste prête à signer',
    'Tätigkeitsprofil kann unterschrieben werden',
  ),

  // Changes and cancellations
  JobChanged: notice(
    facts.changed,
    'This job has changed',
    'Deze job is gewijzigd',
    'Ce job a changé',
    'Der Job hat sich geändert',
  ),
  CustomerEditedShiftCandidate: notice(
    facts.changedHours,
    'Can you work at other hours?',
    'Kun je op andere uren werken?',
    'Peux-tu travailler à d’autres heures ?',
    'Kannst du zu anderen Zeiten arbeiten?',
  ),
  EditShiftAccepted: notice(
    facts.changeAnswer,
    'New hours accepted',
    'Nieuwe uren geaccepteerd',
    'Nouvel horaire accepté',
    'Neue Zeiten angenommen',
  ),
  EditShiftDeclined: notice(
    facts.changeAnswer,
    'New hours declined',
    'Nieuwe uren geweigerd',
    'Nouvel horaire refusé',
    'Neue Zeiten abgelehnt',
  ),
  EditShiftUnanswered: notice(
    facts.changeAnswer,
    'No answer: the old hours hold',
    'Geen antwoord: de oude uren gelden',
    'Sans réponse : l’ancien horaire reste valable',
    'Keine Antwort: Die alten Zeiten gelten',
  ),
  CancelShiftUnanswered: notice(
    facts.changeAnswer,
    'No answer: the day goes on as planned',
    'Geen antwoord: de dag gaat gewoon door',
    'Sans réponse : la journée a lieu comme prévu',
    'Keine Antwort: Der Tag findet statt',
  ),
  QuestionExpired: notice(
    facts.job,
    'What was agreed still holds',
    'Wat afgesproken was, blijft gelden',
    'Ce qui était convenu reste valable',
    'Was vereinbart war, gilt weiter',
  ),
  CancelShiftTask: notice(
    facts.askedToCancel,
    'The company wants to cancel',
    'Het bedrijf wil afzeggen',
    'L’entreprise souhaite annuler',
    'Das Unternehmen möchte absagen',
  ),
  CancelShiftAccept: notice(
    facts.changeAnswer,
    'Cancellation accepted',
    'Akkoord met de afzegging',
    'Annulation acceptée',
    'Absage angenommen',
  ),
  CancelShiftDeclined: notice(
    facts.changeAnswer,
    'Cancellation declined',
    'Niet akkoord met de afzegging',
    'Annulation refusée',
    'Absage abgelehnt',
  ),
  CustomerCanceledShiftForceCandidate: notice(
    facts.job,
    'This day is cancelled',
    'Deze dag gaat niet door',
    'Cette journée est annulée',
    'Dieser Tag fällt aus',
  ),
  CustomerJobCanceled: notice(
    facts.jobCancelled,
    'Can’t come',
    'Kan niet komen',
    'Ne peut pas venir',
    'Kann nicht kommen',
  ),

  // The day and the money
  GiveFeedbackToCandidate: notice(
    facts.hoursToConfirm,
    'Hours to confirm',
    'Uren te bevestigen',
    'Heures à confirmer',
    'Stunden zu bestätigen',
  ),
  GiveFeedbackToCustomer: notice(
    facts.feedback,
    'Your hours are confirmed. How was it?',
    'Je uren zijn bevestigd. Hoe was het?',
    'Tes heures sont confirmées. C’était comment ?',
    'Deine Stunden sind bestätigt. Wie war es?',
  ),
  HoursCorrected: notice(
    facts.correctedHours,
    'The company has confirmed other hours',
    'Het bedrijf heeft andere uren bevestigd',
    'L’entreprise a confirmé d’autres heures',
    'Das Unternehmen hat andere Stunden bestätigt',
  ),
  GiveFeedbackToCustomerReminder: notice(
    facts.feedback,
    'How was it at this company?',
    'Hoe was het bij dit bedrijf?',
    'C’était comment dans cette entreprise ?',
    'Wie war es bei diesem Unternehmen?',
  ),
  GiveRatingToCustomer: notice(
    facts.feedback,
    'How was the job day?',
    'Hoe was de jobdag?',
    'Comment s’est passé le job day ?',
    'Wie war der Jobtag?',
  ),
  TipReceived: notice(
    facts.tip,
    'You got a tip',
    'Je kreeg een fooi',
    'Tu as reçu un pourboire',
    'Du hast Trinkgeld bekommen',
  ),
  StrikeAbsent: notice(
    facts.feedback,
    'You were marked absent',
    'Je bent afwezig gemeld',
    'Une absence a été signalée',
    'Du wurdest als abwesend gemeldet',
  ),
  GiveFeedbackToCandidateAbsentWithConsent: notice(
    facts.feedback,
    'You were marked absent, by agreement',
    'Je bent afwezig gemeld, in overleg',
    'Une absence a été signalée, d’un commun accord',
    'Du wurdest als abwesend gemeldet, nach Absprache',
  ),
  EarningsSent: notice(
    facts.earnings,
    'Your money is on its way',
    'Je geld is onderweg',
    'Ton argent est en route',
    'Dein Geld ist unterwegs',
  ),
  InvitationRewarded: notice(
    facts.invited,
    'Your credit is on its way',
    'Je tegoed is onderweg',
    'Ton crédit est en route',
    'Dein Guthaben ist unterwegs',
  ),
  CustomerUnpaidInvoice: notice(
    facts.unpaidInvoice,
    'Invoice overdue',
    'Factuur over de vervaldag',
    'Facture en retard de paiement',
    'Rechnung überfällig',
  ),

  // Timesheets of freelancers
  ApproveTimesheetReminder: notice(
    facts.timesheet,
    'Timesheet to approve',
    'Urenstaat goed te keuren',
    'Relevé d’heures à approuver',
    'Stundenzettel zu bestätigen',
  ),
  TimesheetApproved: notice(
    facts.earnings,
    'Your hours are approved',
    'Je uren zijn goedgekeurd',
    'Tes heures sont approuvées',
    'Deine Stunden sind bestätigt',
  ),
  TimesheetDisputedReminder: notice(
    facts.disputedTimesheet,
    'The company sees your hours differently',
    'Het bedrijf ziet je uren anders',
    'L’entreprise n’est pas d’accord avec tes heures',
    'Das Unternehmen sieht deine Stunden anders',
  ),
  TimesheetDisputeAgreed: notice(
    facts.timesheet,
    'Agrees with your hours',
    'Akkoord met de uren',
    'D’accord avec les heures',
    'Mit den Stunden einverstanden',
  ),
  TimesheetDisputeDisagreed: notice(
    facts.timesheet,
    'Disagrees with your hours',
    'Niet akkoord met de uren',
    'Pas d’accord avec les heures',
    'Mit den Stunden nicht einverstanden',
  ),

  // Stand-ins
  AutoBackupNewContractCandidate: notice(
    facts.standInWanted,
    'Can you stand in?',
    'Kun je inspringen?',
    'Peux-tu remplacer quelqu’un ?',
    'Kannst du einspringen?',
  ),
  AutoBackupAcceptedCustomer: notice(
    facts.standInFound,
    'Replacement found',
    'Vervanging gevonden',
    'Remplacement trouvé',
    'Ersatz gefunden',
  ),
  AutoBackupNotFoundCustomer: notice(
    facts.standInMissing,
    'No replacement found',
    'Geen vervanging gevonden',
    'Pas de remplacement',
    'Kein Ersatz gefunden',
  ),

  // Regular work
  NewBlanketVacancy: notice(
    facts.regularVacancy,
    'Long-term job near you',
    'Lange job in je buurt',
    'Job de longue durée près de chez toi',
    'Langer Job in deiner Nähe',
  ),
  BlanketVacancyIsInterested: notice(
    facts.regularApplication,
    'Interested in a long-term job',
    'Interesse in een lange job',
    'Candidature à un job de longue durée',
    'Interesse an einem langen Job',
  ),
  BlanketApplicationRejected: notice(
    facts.regularRefusal,
    'This time it is somebody else',
    'Deze keer is het iemand anders',
    'Cette fois, c’est quelqu’un d’autre',
    'Diesmal ist es jemand anderes',
  ),
  BlanketApplicationExpired: notice(
    facts.regularRefusal,
    'This job is over, without an answer',
    'Deze job is voorbij, zonder antwoord',
    'Ce job est terminé, sans réponse',
    'Dieser Job ist vorbei, ohne Antwort',
  ),
  BlanketNewOffer: notice(
    facts.regularOffer,
    'Offer for a long-term job',
    'Aanbod voor een lange job',
    'Offre pour un job de longue durée',
    'Angebot für einen langen Job',
  ),
  BlanketDirectOffer: notice(
    facts.regularOffer,
    'A long-term job, just for you',
    'Een lange job, speciaal voor jou',
    'Un job de longue durée pour toi',
    'Ein langer Job, nur für dich',
  ),
  BlanketContractOfferAccepted: notice(
    facts.regularAnswer,
    'Long-term job accepted',
    'Lange job geaccepteerd',
    'Job de longue durée accepté',
    'Langer Job angenommen',
  ),
  BlanketContractOfferDeclined: notice(
    facts.regularAnswer,
    'Long-term job declined',
    'Lange job geweigerd',
    'Job de longue durée refusé',
    'Langer Job abgelehnt',
  ),
  BlanketContractOfferRevoked: notice(
    facts.regularOffer,
    'Offer withdrawn',
    'Aanbod ingetrokken',
    'Offre retirée',
    'Angebot zurückgezogen',
  ),
  BlanketContractOfferExpiredCustomer: notice(
    facts.regularAnswer,
    'No answer to the offer',
    'Geen antwoord op het aanbod',
    'Offre restée sans réponse',
    'Keine Antwort auf das Angebot',
  ),
  BlanketContractOfferExpiredCandidate: notice(
    facts.regularOffer,
    'Offer expired',
    'Aanbod verlopen',
    'Offre expirée',
    'Angebot abgelaufen',
  ),
  BlanketContractExpiredCustomer: notice(facts.regularEnd, ...isOver),
  BlanketContractExpiredCandidate: notice(facts.regularEnd, ...isOver),
  BlanketPlanningCreated: notice(
    facts.regularWeek,
    'Your next week is planned',
    'Je volgende week is gepland',
    'Ta semaine prochaine est planifiée',
    'Deine nächste Woche ist geplant',
  ),
  BlanketEmptyPlanningCreated: notice(
    facts.regularWeek,
    'No work for you next week',
    'Volgende week geen werk voor jou',
    'Pas de travail pour toi la semaine prochaine',
    'Nächste Woche keine Arbeit für dich',
  ),
  BlanketContractPlanningReminder: notice(
    facts.weekToPlan,
    'Plan next week, or the agreed hours hold',
    'Plan volgende week, anders gelden de afgesproken uren',
    'Planifiez la semaine prochaine, sinon l’horaire convenu s’applique',
    'Planen Sie die nächste Woche, sonst gelten die vereinbarten Zeiten',
  ),
  RosterHoldsForCustomer: notice(facts.weekByRoster, ...rosterHolds),
  RosterHoldsForCandidate: notice(facts.job, ...rosterHolds),
  BlanketContractAutoPlanningDeviated: notice(
    facts.weekByRoster,
    'Can’t come on an agreed day',
    'Kan niet op een afgesproken dag',
    'Ne peut pas venir un jour convenu',
    'Kann an einem vereinbarten Tag nicht kommen',
  ),
  BlanketContractAutoPlanningFailedOrEmpty: notice(
    facts.weekByRoster,
    'Can’t come this week',
    'Kan deze week niet komen',
    'Ne peut pas venir cette semaine',
    'Kann diese Woche nicht kommen',
  ),

  // Interviews and chat
  NewMeetingInvitation: notice(
    facts.interview,
    'Invitation to an interview',
    'Uitnodiging voor een gesprek',
    'Invitation à un entretien',
    'Einladung zum Gespräch',
  ),
  MeetingCancelledByCustomer: notice(
    facts.interview,
    'Interview cancelled',
    'Gesprek afgezegd',
    'Entretien annulé',
    'Gespräch abgesagt',
  ),
  MeetingInvitationAccepted: notice(
    facts.plannedInterview,
    'Comes to the interview',
    'Komt naar het gesprek',
    'Vient à l’entretien',
    'Kommt zum Gespräch',
  ),
  MeetingInvitationExpired: notice(
    facts.plannedInterview,
    'No answer about the interview',
    'Geen antwoord over het gesprek',
    'Entretien resté sans réponse',
    'Keine Antwort zum Gespräch',
  ),
  MeetingInvitationDeclined: notice(
    facts.declinedInterview,
    'Can’t come to the interview',
    'Kan niet naar het gesprek komen',
    'Ne peut pas venir à l’entretien',
    'Kann nicht zum Gespräch kommen',
  ),
  NewMessageCandidate: notice(facts.chat, 'New message', 'Nieuw bericht', 'Nouveau message', 'Neue Nachricht'),
  NewMessageCustomer: notice(facts.chat, 'New message', 'Nieuw bericht', 'Nouveau message', 'Neue Nachricht'),
} satisfies Partial<Record<ApiNotificationType | OwnName, Notice<never>>>;
