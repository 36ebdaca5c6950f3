/** The values of a constant record: the type that goes with it. */
export type ValueOf<T> = T[keyof T];
