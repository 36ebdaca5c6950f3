import type { Language } from './places';

const ofTheEconomicArea =
  'AT BE BG CY CZ DE DK EE ES FI FR GR HR HU IE IS IT LI LT LU LV MT NL NO PL PT RO SE SI SK'.split(' ');
const elsewhere = (
  'AF AL DZ AD AO AR AM AU AZ BD BY BJ BO BA BR BI KH CM CA CV CF TD CL CN CO KM CG CD CR CI CU DJ DO EC EG SV ER ET ' +
  'GA GM GE GH GT GN GW HT HN IN ID IR IQ IL JM JP JO KZ KE KW KG LA LB LR LY MG MW MY ML MR MU MX MD MC MN ME MA MZ ' +
  'MM NP NZ NI NE NG MK OM PK PS PA PG PY PE PH QA RU RW SM SA SN RS SL SG SO ZA KR SS LK SD SR CH SY TW TJ TZ TH TG ' +
  'TT TN TR TM UG UA AE GB US UY UZ VE VN YE ZM ZW'
).split(' ');

export const countryName = (code: string, language: Language): string =>
  new Intl.DisplayNames(language, { type: 'region' }).of(code) ?? code;

export const isOfEconomicArea = (code: string): boolean => ofTheEconomicArea.includes(code);

/** The countries of the world by their name in a language. */
export function worldCountries(language: Language) {
  return [...ofTheEconomicArea, ...elsewhere]
    .map((code) => ({ code, name: countryName(code, language), eea: isOfEconomicArea(code) }))
    .sort((one, other) => one.name.localeCompare(other.name, language));
}
