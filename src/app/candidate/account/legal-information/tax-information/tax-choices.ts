import { ChurchDE, MaritalStatuses } from '#core/common/work/candidate-kinds';

const choice = <Value extends string | number>(group: string, value: Value) => ({ name: `${group}.${value}`, value });

export const maritalStatuses = Object.values(MaritalStatuses).map((value) => choice('marital', value));
export const taxBrackets = [1, 2, 3, 4, 5, 6].map((value) => choice('taxbracket', value));
export const churches = [ChurchDE.None, ChurchDE.Catholic, ChurchDE.Protestant].map((value) => choice('church', value));
