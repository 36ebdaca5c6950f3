import { MaritalStatuses } from '#core/common/work/candidate-kinds';

export const genders = ['X', 'M', 'F'].map((value) => ({ name: `settings.${value}`, value }));
export const maritalChoices = Object.values(MaritalStatuses).map((value) => ({ name: `marital.${value}`, value }));
