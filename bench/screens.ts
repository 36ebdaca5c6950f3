export interface MeasuredScreen {
  readonly name: string;
  readonly path: string;
  /** The demo person who is signed in; nobody when there is none. */
  readonly person?: string;
  /** What else the browser has kept from an earlier visit. */
  readonly storage?: Readonly<Record<string, string>>;
  /** At most so many times as slow as the empty app, and so many kilobytes sent. */
  readonly goal: { readonly times: number; readonly kilobytes: number };
}

/** The screens that people see first. To measure another one, add a line. */
export const measuredScreens: readonly MeasuredScreen[] = [
  { name: 'First start', path: '/', goal: { times: 1.5, kilobytes: 240 } },
  { name: 'Login', path: '/', storage: { USER_notFirstTime: 'true' }, goal: { times: 1.5, kilobytes: 230 } },
  { name: "Candidate's home", path: '/candidate/home', person: 'Emma Peeters', goal: { times: 1.8, kilobytes: 310 } },
  { name: "Customer's home", path: '/customer/home', person: 'Sofie Claes', goal: { times: 1.8, kilobytes: 310 } },
];
