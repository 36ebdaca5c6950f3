import type { Words } from './world/places';

const say = (en: string, nl: string, fr: string, de: string): Words => ({ en, nl, fr, de });

/** What people read when the sandbox says no, in the voice that the app has for candidates and for companies. */
export const refusals = {
  // Either side
  settled: say(
    // Or taken back, or too late.
    'This has changed meanwhile.',
    'Dit is intussen veranderd.',
    'Cela a changé entre-temps.',
    'Das hat sich inzwischen geändert.',
  ),
  begun: say(
    'This job has already begun.',
    'Deze job is al begonnen.',
    'Ce job a déjà commencé.',
    'Dieser Job hat schon begonnen.',
  ),
  noContract: say(
    'There is no contract for this job.',
    'Er is geen contract voor deze job.',
    'Il n’y a pas de contrat pour ce job.',
    'Für diesen Job gibt es keinen Vertrag.',
  ),
  dayEnded: say(
    'This day has been ended already.',
    'Deze dag is al afgesloten.',
    'Cette journée est déjà clôturée.',
    'Dieser Tag ist schon abgeschlossen.',
  ),
  dayNotOver: say(
    'This day is not over yet.',
    'Deze dag is nog niet voorbij.',
    'Cette journée n’est pas encore terminée.',
    'Dieser Tag ist noch nicht vorbei.',
  ),
  otherShift: say(
    'Some of these hours belong to another shift.',
    'Een deel van deze uren hoort bij een andere shift.',
    'Une partie de ces heures relève d’un autre créneau.',
    'Ein Teil dieser Zeit gehört zu einer anderen Schicht.',
  ),
  timesheetAnswered: say(
    'This timesheet has been answered already.',
    'Deze urenstaat is al beantwoord.',
    'Ce relevé d’heures a déjà reçu une réponse.',
    'Dieser Stundenzettel wurde schon beantwortet.',
  ),
  interviewOff: say(
    'This interview is no longer planned.',
    'Dit gesprek gaat niet meer door.',
    'Cet entretien n’est plus prévu.',
    'Dieses Gespräch findet nicht mehr statt.',
  ),
  blockedChat: say(
    'Nobody can write to or from a blocked account.',
    'Met een geblokkeerd account kun je geen berichten uitwisselen.',
    'Impossible d’échanger des messages avec un compte bloqué.',
    'Mit einem gesperrten Konto sind keine Nachrichten möglich.',
  ),
  strangeChat: say(
    'This conversation is not yours.',
    'Dit gesprek is niet van jou.',
    'Cette conversation concerne d’autres personnes.',
    'Dieses Gespräch führen andere.',
  ),
  noSuchCode: say(
    'There is no such code.',
    'Deze code bestaat niet.',
    'Ce code n’existe pas.',
    'Diesen Code gibt es nicht.',
  ),
  noSuchAddress: say(
    'There is no such address.',
    'Dit adres bestaat niet.',
    'Cette adresse n’existe pas.',
    'Diese Adresse gibt es nicht.',
  ),
  phoneUnconfirmed: say(
    'Confirm your phone number first.',
    'Bevestig eerst je telefoonnummer.',
    'Merci de confirmer d’abord le numéro de téléphone.',
    'Bitte zuerst die Telefonnummer bestätigen.',
  ),
  emailInUse: say(
    'This e-mail address is already in use.',
    'Dit e-mailadres is al in gebruik.',
    'Cette adresse e-mail est déjà utilisée.',
    'Diese E-Mail-Adresse wird schon verwendet.',
  ),
  noFile: say('There is no file.', 'Er is geen bestand.', 'Il n’y a pas de fichier.', 'Es gibt keine Datei.'),

  workPlanned: say(
    'There is still work planned, or the last day of work was not long ago.',
    'Er is nog werk gepland, of de laatste werkdag is nog niet lang geleden.',
    'Du travail est encore prévu, ou le dernier jour de travail date de peu.',
    'Es ist noch Arbeit geplant, oder der letzte Arbeitstag ist nicht lange her.',
  ),
  otherStatute: say(
    'This job is not open to this work status.',
    'Deze job staat niet open voor dit statuut.',
    'Ce job n’est pas ouvert à ce statut.',
    'Dieser Job steht dieser Beschäftigungsart nicht offen.',
  ),

  // Candidates
  jobClosed: say(
    'Nobody is wanted for this job any more.',
    'Voor deze job wordt niemand meer gezocht.',
    'On ne cherche plus personne pour ce job.',
    'Für diesen Job wird niemand mehr gesucht.',
  ),
  taken: say(
    'Somebody else was faster: this job is taken.',
    'Iemand anders was sneller: deze job is ingevuld.',
    'Quelqu’un a été plus rapide : ce job est pourvu.',
    'Jemand war schneller: Der Job ist vergeben.',
  ),
  profileIncomplete: say(
    'Complete your profile first: a contract needs it.',
    'Maak eerst je profiel compleet: dat is nodig voor een contract.',
    'Complète d’abord ton profil : c’est nécessaire pour un contrat.',
    'Vervollständige zuerst dein Profil: Ohne das gibt es keinen Vertrag.',
  ),
  otherWork: say(
    'Your profile says that you don’t want this kind of work. Change that first.',
    'In je profiel staat dat je dit soort werk niet wilt. Wijzig dat eerst.',
    'Ton profil indique que tu ne veux pas de ce type de travail. Modifie-le d’abord.',
    'In deinem Profil steht, dass du solche Arbeit nicht möchtest. Ändere das zuerst.',
  ),
  paperExpires: say(
    'Your identity document or permit runs out before then. Renew it in your profile first.',
    'Je identiteitsbewijs of vergunning is dan verlopen. Vernieuw die eerst in je profiel.',
    'Ta pièce d’identité ou ton permis sera alors périmé. Renouvelle-le d’abord dans ton profil.',
    'Dein Ausweis oder deine Erlaubnis ist dann abgelaufen. Erneuere das zuerst in deinem Profil.',
  ),
  worksThen: say(
    'You already work at that time.',
    'Je werkt op dat moment al.',
    'Tu travailles déjà à ce moment-là.',
    'Du arbeitest zu dieser Zeit schon.',
  ),
  worksThenInPart: say(
    'You already work at that time. Ask the company for an offer without that day.',
    'Je werkt op dat moment al. Vraag het bedrijf om een aanbod zonder die dag.',
    'Tu travailles déjà à ce moment-là. Demande à l’entreprise une offre sans ce jour.',
    'Du arbeitest zu dieser Zeit schon. Bitte das Unternehmen um ein Angebot ohne diesen Tag.',
  ),
  tooYoung: say(
    'You have to be 15 to work.',
    'Je moet 15 zijn om te werken.',
    'Il faut avoir 15 ans pour travailler.',
    'Arbeiten darfst du ab 15 Jahren.',
  ),
  companyDecided: say(
    'The company has decided already.',
    'Het bedrijf heeft al beslist.',
    'L’entreprise a déjà décidé.',
    'Das Unternehmen hat sich schon entschieden.',
  ),
  scanTag: say(
    'Scan the tag at the entrance.',
    'Scan de tag aan de ingang.',
    'Scanne le tag à l’entrée.',
    'Scanne den Tag am Eingang.',
  ),
  strangeTag: say(
    'This tag belongs to another company.',
    'Deze tag is van een ander bedrijf.',
    'Ce tag appartient à une autre entreprise.',
    'Dieser Tag gehört einem anderen Unternehmen.',
  ),
  notDisputed: say(
    'This timesheet is not disputed.',
    'Tegen deze urenstaat is er geen bezwaar.',
    'Ce relevé d’heures n’est pas contesté.',
    'Gegen diesen Stundenzettel gibt es keinen Einspruch.',
  ),
  tooManyExpenses: say(
    'Expenses can’t be more than 500 euros.',
    'Onkosten kunnen niet hoger zijn dan 500 euro.',
    'Les frais ne peuvent pas dépasser 500 euros.',
    'Mehr als 500 Euro Auslagen sind nicht möglich.',
  ),
  siretLength: say(
    'A SIRET number has 14 digits.',
    'Een SIRET-nummer heeft 14 cijfers.',
    'Un numéro SIRET compte 14 chiffres.',
    'Eine SIRET-Nummer hat 14 Ziffern.',
  ),
  noEducation: say(
    'Tell us about your education first.',
    'Vertel eerst over je opleiding.',
    'Parle-nous d’abord de ta formation.',
    'Erzähl zuerst von deiner Ausbildung.',
  ),

  // Companies
  tooManyPeople: say(
    'There is no place left.',
    'Er is geen plaats meer.',
    'Il n’y a plus de place.',
    'Es ist kein Platz mehr frei.',
  ),
  mayNotWork: say(
    'This person may not work at the moment.',
    'Deze persoon mag op dit moment niet werken.',
    'Cette personne ne peut pas travailler pour le moment.',
    'Diese Person darf zurzeit nicht arbeiten.',
  ),
  worksAlready: say(
    'This person already works at that time.',
    'Deze persoon werkt dan al.',
    'Cette personne travaille déjà à ce moment-là.',
    'Diese Person arbeitet zu der Zeit schon.',
  ),
  dayPromised: say(
    'Somebody has accepted this day, so it stays.',
    'Iemand heeft deze dag geaccepteerd, dus die blijft staan.',
    'Quelqu’un a accepté ce jour : il reste prévu.',
    'Jemand hat diesen Tag angenommen, also bleibt er bestehen.',
  ),
  placePromised: say(
    'Somebody has accepted this job, so it stays where it is.',
    'Iemand heeft deze job geaccepteerd, dus de plaats blijft dezelfde.',
    'Quelqu’un a accepté ce job : il reste au même endroit.',
    'Jemand hat diesen Job angenommen, also bleibt der Ort gleich.',
  ),
  moreAccepted: say(
    'More people than that have accepted already.',
    'Er hebben al meer mensen toegezegd.',
    'Plus de personnes ont déjà accepté.',
    'Es haben schon mehr Leute zugesagt.',
  ),
  cantProlong: say(
    'The hours of this shift can’t be prolonged now.',
    'Deze shift kan nu niet verlengd worden.',
    'Ce créneau ne peut pas être prolongé maintenant.',
    'Diese Schicht lässt sich jetzt nicht verlängern.',
  ),
  laterEnd: say(
    'Choose a later end.',
    'Kies een later einduur.',
    'Choisissez une fin plus tardive.',
    'Wählen Sie ein späteres Ende.',
  ),
  dayNotBegun: say(
    'This day has not begun yet.',
    'Deze dag is nog niet begonnen.',
    'Cette journée n’a pas encore commencé.',
    'Dieser Tag hat noch nicht begonnen.',
  ),
  futureMoment: say(
    'Choose a moment in the future.',
    'Kies een moment in de toekomst.',
    'Choisissez un moment à venir.',
    'Wählen Sie einen Zeitpunkt in der Zukunft.',
  ),
  hoursOverlap: say(
    'Some of these hours overlap.',
    'Een deel van deze uren overlapt.',
    'Certaines de ces heures se chevauchent.',
    'Einige dieser Zeiten überschneiden sich.',
  ),
  hoursOpen: say(
    'Say from when to when people work.',
    'Geef aan van wanneer tot wanneer er gewerkt wordt.',
    'Indiquez les heures de travail.',
    'Geben Sie an, von wann bis wann gearbeitet wird.',
  ),
  noDays: say(
    'Choose at least one day.',
    'Kies minstens één dag.',
    'Choisissez au moins un jour.',
    'Wählen Sie mindestens einen Tag.',
  ),
  jobInUse: say(
    'There are offers for this job. Take them back first.',
    'Er zijn aanbiedingen voor deze job. Trek die eerst in.',
    'Ce job a des offres en cours. Retirez-les d’abord.',
    'Für diesen Job gibt es Angebote. Ziehen Sie sie zuerst zurück.',
  ),
  noPeriod: say(
    'Choose a start and an end date.',
    'Kies een begin- en einddatum.',
    'Choisissez une date de début et de fin.',
    'Wählen Sie ein Anfangs- und ein Enddatum.',
  ),
  nobodyChosen: say(
    'Choose somebody first.',
    'Kies eerst iemand.',
    'Choisissez d’abord quelqu’un.',
    'Wählen Sie zuerst jemanden aus.',
  ),
  noWork: say(
    'Describe this kind of work first.',
    'Beschrijf dit soort werk eerst.',
    'Décrivez d’abord ce type de travail.',
    'Beschreiben Sie diese Art von Arbeit zuerst.',
  ),
  noJobSheet: say(
    'You have no job sheet for this work yet.',
    'Je hebt nog geen werkpostfiches voor dit werk.',
    'Vous n’avez pas encore de fiche de poste pour ce travail.',
    'Für diese Arbeit haben Sie noch kein Tätigkeitsprofil.',
  ),
  sheetInUse: say(
    'A long-term job still runs under this job sheet. Delete it when that has ended.',
    'Er loopt nog een lange job voor dit werk. Verwijderen kan als die afgelopen is.',
    'Un job de longue durée est encore en cours sous cette fiche de poste. Supprimez-la quand il sera terminé.',
    'Unter diesem Tätigkeitsprofil läuft noch ein langer Job. Löschen Sie es, wenn er beendet ist.',
  ),
  tasksUnconfirmed: say(
    'Confirm that the tasks are right.',
    'Bevestig dat de taken kloppen.',
    'Confirmez que les tâches sont correctes.',
    'Bestätigen Sie, dass die Aufgaben stimmen.',
  ),
  notReady: say(
    'A contract needs a complete profile, and this person hasn’t filled it in yet.',
    'Voor een contract is een volledig profiel nodig, en dat heeft deze persoon nog niet.',
    'Un contrat demande un profil complet, et cette personne ne l’a pas encore rempli.',
    'Ein Vertrag braucht ein vollständiges Profil, und das hat diese Person noch nicht.',
  ),
  offeredBefore: say(
    'This person has this offer already.',
    'Deze persoon heeft dit aanbod al.',
    'Cette personne a déjà reçu cette offre.',
    'Diese Person hat dieses Angebot schon.',
  ),
  offerOpen: say(
    'This offer is still open.',
    'Dit aanbod staat nog open.',
    'Cette offre est encore en cours.',
    'Dieses Angebot ist noch offen.',
  ),
  weekPlanned: say(
    'This week has been planned already.',
    'Deze week is al gepland.',
    'Cette semaine est déjà planifiée.',
    'Diese Woche ist schon geplant.',
  ),
  weekBegun: say(
    'This week has begun already.',
    'Deze week is al begonnen.',
    'Cette semaine a déjà commencé.',
    'Diese Woche hat schon begonnen.',
  ),
  hoursMissing: say(
    'Say which hours were worked.',
    'Geef aan welke uren er gewerkt zijn.',
    'Indiquez les heures travaillées.',
    'Geben Sie an, welche Stunden gearbeitet wurden.',
  ),
  reasonMissing: say(
    'Say why nobody has worked.',
    'Vertel waarom er niet gewerkt is.',
    'Indiquez pourquoi personne n’a travaillé.',
    'Sagen Sie, warum nicht gearbeitet wurde.',
  ),
  notInPool: say(
    'This person is no longer in your pool.',
    'Deze persoon zit niet meer in je pool.',
    'Cette personne n’est plus dans votre pool.',
    'Diese Person ist nicht mehr in Ihrem Pool.',
  ),
  lastWorkplace: say(
    'This is your only place of work. Add another one first.',
    'Dit is je enige werkplek. Voeg eerst een andere toe.',
    'C’est votre seul lieu de travail. Ajoutez-en d’abord un autre.',
    'Das ist Ihr einziger Arbeitsort. Fügen Sie zuerst einen anderen hinzu.',
  ),
  addressMissing: say(
    'Fill in the address first.',
    'Vul eerst het adres in.',
    'Indiquez d’abord l’adresse.',
    'Geben Sie zuerst die Adresse ein.',
  ),
  pictureMissing: say(
    'Choose a picture first.',
    'Kies eerst een foto.',
    'Choisissez d’abord une photo.',
    'Wählen Sie zuerst ein Bild.',
  ),
  cardMissing: say(
    'Pay with a card first.',
    'Betaal eerst met een kaart.',
    'Payez d’abord par carte.',
    'Zahlen Sie zuerst mit einer Karte.',
  ),
  ibanMissing: say(
    'Fill in the IBAN first.',
    'Vul eerst het IBAN in.',
    'Indiquez d’abord l’IBAN.',
    'Geben Sie zuerst die IBAN ein.',
  ),
  mandateExists: say(
    'You have a mandate already.',
    'Je hebt al een domiciliëring.',
    'Vous avez déjà un mandat.',
    'Sie haben schon ein Mandat.',
  ),
  discountNotToday: say(
    'This discount code does not work today.',
    'Deze kortingscode werkt vandaag niet.',
    'Ce code de réduction ne fonctionne pas aujourd’hui.',
    'Dieser Rabattcode gilt heute nicht.',
  ),
  discountUsed: say(
    'You have used this discount code before.',
    'Je hebt deze kortingscode al gebruikt.',
    'Vous avez déjà utilisé ce code de réduction.',
    'Sie haben diesen Rabattcode schon verwendet.',
  ),
  discountIncomplete: say(
    'A discount needs a code and a value.',
    'Een korting heeft een code en een waarde nodig.',
    'Une réduction a besoin d’un code et d’une valeur.',
    'Ein Rabatt braucht einen Code und einen Wert.',
  ),
  ownEndorsement: say(
    'A good word for yourself doesn’t count.',
    'Een goed woord voor jezelf telt niet mee.',
    'Un mot gentil pour soi-même ne compte pas.',
    'Ein gutes Wort für dich selbst zählt nicht.',
  ),
  promotionNameless: say(
    'Give the promotion a name.',
    'Geef de promotie een naam.',
    'Donnez un nom à la promotion.',
    'Geben Sie der Aktion einen Namen.',
  ),
} satisfies Record<string, Words>;

/** A reason that holds for some of several days or people. */
export const about = (which: readonly string[], { en, nl, fr, de }: Words): Words => {
  const names = [...new Set(which)].join(', ');
  return say(`${names} – ${en}`, `${names} – ${nl}`, `${names} – ${fr}`, `${names} – ${de}`);
};

/** The company has settled the day while somebody still works, or says so later. */
export const confirmedHours = (company: string, hours: string): Words =>
  say(
    `${company} has already confirmed your hours: ${hours}. If they aren’t right, write to the company.`,
    `${company} heeft je uren al bevestigd: ${hours}. Kloppen ze niet? Stuur het bedrijf dan een bericht.`,
    `${company} a déjà confirmé tes heures : ${hours}. Si elles ne sont pas correctes, écris à l’entreprise.`,
    `${company} hat deine Stunden schon bestätigt: ${hours}. Wenn sie nicht stimmen, schreib dem Unternehmen.`,
  );
export const markedAbsent = (company: string): Words =>
  say(
    `${company} has noted that you didn’t come. If that isn’t right, write to the company.`,
    `${company} heeft genoteerd dat je er niet was. Klopt dat niet? Stuur het bedrijf dan een bericht.`,
    `${company} a noté ton absence. Si c’est une erreur, écris à l’entreprise.`,
    `${company} hat vermerkt, dass du nicht da warst. Wenn das nicht stimmt, schreib dem Unternehmen.`,
  );
