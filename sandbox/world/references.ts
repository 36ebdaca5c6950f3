import type { ApiEquipmentType, ApiVehicleType } from '#core/common/wire/rest-models/vacancy-models';
import type { Words } from './places';

export interface Reference {
  readonly id: number;
  readonly name: Words;
}

export const one = (id: number, en: string, nl = en, fr = en, de = en): Reference => ({ id, name: { en, nl, fr, de } });

export const languages: readonly Reference[] = [
  one(1, 'English', 'Engels', 'Anglais', 'Englisch'),
  one(2, 'Dutch', 'Nederlands', 'Néerlandais', 'Niederländisch'),
  one(3, 'French', 'Frans', 'Français', 'Französisch'),
  one(4, 'German', 'Duits', 'Allemand', 'Deutsch'),
  one(5, 'Spanish', 'Spaans', 'Espagnol', 'Spanisch'),
  one(6, 'Italian', 'Italiaans', 'Italien', 'Italienisch'),
  one(7, 'Arabic', 'Arabisch', 'Arabe', 'Arabisch'),
  one(8, 'Turkish', 'Turks', 'Turc', 'Türkisch'),
  one(9, 'Polish', 'Pools', 'Polonais', 'Polnisch'),
  one(10, 'Ukrainian', 'Oekraïens', 'Ukrainien', 'Ukrainisch'),
];

/** In the order of the languages. */
export const languageCodes: readonly string[] = ['en', 'nl', 'fr', 'de', 'es', 'it', 'ar', 'tr', 'pl', 'uk'];

export const traits: readonly Reference[] = [
  one(1, 'Punctual', 'Stipt', 'Ponctuel', 'Pünktlich'),
  one(2, 'Friendly', 'Vriendelijk', 'Aimable', 'Freundlich'),
  one(3, 'Hard-working', 'Harde werker', 'Travailleur', 'Fleißig'),
  one(4, 'Team player', 'Teamspeler', 'Esprit d’équipe', 'Teamfähig'),
  one(5, 'Stress-resistant', 'Stressbestendig', 'Résistant au stress', 'Belastbar'),
  one(6, 'Quick learner', 'Leert snel', 'Apprend vite', 'Lernt schnell'),
  one(7, 'Precise', 'Nauwkeurig', 'Précis', 'Sorgfältig'),
  one(8, 'Independent', 'Zelfstandig', 'Autonome', 'Selbstständig'),
  one(9, 'Cheerful', 'Opgewekt', 'Enjoué', 'Fröhlich'),
];

export const software: readonly Reference[] = [
  one(1, 'Spreadsheets', 'Rekenbladen', 'Tableurs', 'Tabellenkalkulation'),
  one(2, 'Word processing', 'Tekstverwerking', 'Traitement de texte', 'Textverarbeitung'),
  one(3, 'Till system', 'Kassasysteem', 'Logiciel de caisse', 'Kassensystem'),
  one(4, 'Table booking', 'Tafelreservatie', 'Réservation de tables', 'Tischreservierung'),
  one(5, 'Warehouse scanner', 'Magazijnscanner', 'Scanner d’entrepôt', 'Lagerscanner'),
  one(6, 'Photo editing', 'Fotobewerking', 'Retouche photo', 'Bildbearbeitung'),
];

export const programmingLanguages: readonly Reference[] = [
  one(1, 'JavaScript'),
  one(2, 'TypeScript'),
  one(3, 'Python'),
  one(4, 'Java'),
  one(5, 'C#'),
  one(6, 'SQL'),
];

export interface CertificateReference extends Reference {
  readonly acquisitionDate: boolean;
  readonly expiryDate: boolean;
}

export const certificates: readonly CertificateReference[] = [
  {
    ...one(1, 'Food safety', 'Voedselveiligheid', 'Hygiène alimentaire', 'Lebensmittelhygiene'),
    acquisitionDate: true,
    expiryDate: false,
  },
  { ...one(2, 'First aid', 'Eerste hulp', 'Premiers secours', 'Erste Hilfe'), acquisitionDate: true, expiryDate: true },
  { ...one(3, 'Forklift', 'Heftruck', 'Chariot élévateur', 'Gabelstapler'), acquisitionDate: true, expiryDate: true },
  {
    ...one(4, 'Reach truck', 'Reachtruck', 'Chariot à mât rétractable', 'Schubmaststapler'),
    acquisitionDate: true,
    expiryDate: true,
  },
  {
    ...one(5, 'Responsible serving', 'Sociale hygiëne', 'Permis d’exploitation', 'Gaststättenunterrichtung'),
    acquisitionDate: false,
    expiryDate: false,
  },
];

export interface LicenceReference extends Reference {
  /** Professional drivers renew theirs with proofs of their own. */
  readonly professional: boolean;
}

export const driverLicences: readonly LicenceReference[] = [
  { ...one(1, 'AM'), professional: false },
  { ...one(2, 'A'), professional: false },
  { ...one(3, 'B'), professional: false },
  { ...one(4, 'BE'), professional: false },
  { ...one(5, 'C'), professional: true },
  { ...one(6, 'CE'), professional: true },
  { ...one(7, 'D'), professional: true },
];

/** What people own and can bring along. */
export const belongings: Readonly<Record<ApiVehicleType | ApiEquipmentType, Words>> = {
  Car: { en: 'Car', nl: 'Auto', fr: 'Voiture', de: 'Auto' },
  Motor: { en: 'Motorcycle', nl: 'Motor', fr: 'Moto', de: 'Motorrad' },
  Bike: { en: 'Bicycle', nl: 'Fiets', fr: 'Vélo', de: 'Fahrrad' },
  Scooter: { en: 'Scooter', nl: 'Scooter', fr: 'Scooter', de: 'Motorroller' },
  Laptop: { en: 'Laptop', nl: 'Laptop', fr: 'Ordinateur portable', de: 'Laptop' },
  Tablet: { en: 'Tablet', nl: 'Tablet', fr: 'Tablette', de: 'Tablet' },
  Camera: { en: 'Camera', nl: 'Camera', fr: 'Appareil photo', de: 'Fotokamera' },
  VideoCamera: { en: 'Video camera', nl: 'Videocamera', fr: 'Caméra', de: 'Videokamera' },
  SafetyShoes: { en: 'Safety shoes', nl: 'Veiligheidsschoenen', fr: 'Chaussures de sécurité', de: 'Sicherheitsschuhe' },
  Headset: { en: 'Headset', nl: 'Headset', fr: 'Casque audio', de: 'Headset' },
};

export const degrees: readonly Reference[] = [
  one(1, 'Primary school', 'Lager onderwijs', 'École primaire', 'Grundschule'),
  one(2, 'Secondary school', 'Secundair onderwijs', 'Secondaire', 'Abitur'),
  one(3, 'Bachelor', 'Bachelor', 'Licence', 'Bachelor'),
  one(4, 'Master', 'Master', 'Master', 'Master'),
];

export interface EducationCategory extends Reference {
  readonly subcategories: readonly Reference[];
}

export const educationCategories: readonly EducationCategory[] = [
  {
    ...one(1, 'Hospitality and tourism', 'Horeca en toerisme', 'Hôtellerie et tourisme', 'Gastronomie und Tourismus'),
    subcategories: [
      one(11, 'Hotel management', 'Hotelmanagement', 'Gestion hôtelière', 'Hotelmanagement'),
      one(12, 'Cooking', 'Koken', 'Cuisine', 'Kochen'),
    ],
  },
  {
    ...one(2, 'Business', 'Economie en handel', 'Économie et commerce', 'Wirtschaft'),
    subcategories: [one(21, 'Marketing'), one(22, 'Accounting', 'Boekhouden', 'Comptabilité', 'Rechnungswesen')],
  },
  {
    ...one(3, 'Technology', 'Techniek', 'Technologie', 'Technik'),
    subcategories: [
      one(31, 'Computer science', 'Informatica', 'Informatique', 'Informatik'),
      one(32, 'Electronics', 'Elektronica', 'Électronique', 'Elektronik'),
    ],
  },
  {
    ...one(4, 'Care and education', 'Zorg en onderwijs', 'Soins et enseignement', 'Pflege und Bildung'),
    subcategories: [
      one(41, 'Nursing', 'Verpleegkunde', 'Soins infirmiers', 'Krankenpflege'),
      one(42, 'Teaching', 'Lerarenopleiding', 'Enseignement', 'Lehramt'),
    ],
  },
];

export const establishments: readonly Reference[] = [
  one(1, 'Hogeschool Dijlestad'),
  one(2, 'Université du Nord'),
  one(3, 'Amstel College'),
  one(4, 'Rhein-Akademie'),
];
