type Flags = Readonly<Record<string, unknown>>;

const withBooleans = (flags: Flags | null = {}): Flags =>
  Object.fromEntries(Object.entries(flags ?? {}).map(([name, value]) => [name, value === 'Y' ? true : value]));

/** A joint committee as the master data knows it. */
export class JointCommittee {
  readonly flags: Flags;

  constructor(
    public id: number,
    readonly code: string,
    readonly ispcwhite: boolean,
    readonly ispcblue: boolean,
    readonly sortorder: number,
    readonly minbreak: number,
    readonly minshift: number,
    readonly mincombinedshift: number,
    readonly country: string,
    readonly hasecocheque: boolean,
    readonly name: string,
    readonly shortname: string,
    flags?: Flags,
  ) {
    this.flags = withBooleans(flags);
  }

  setDefaultValues(): void {
    this.id = -1;
  }

  hasFlag(name: string): unknown {
    return this.flags[name];
  }
}

/** What a customer has agreed on for one joint committee. */
export class CustomerJointCommittee {
  readonly zone?: string;
  readonly flags: Flags;

  constructor(
    public id: number,
    readonly customer: number,
    readonly code: string,
    readonly wt: string,
    readonly type: 'B' | 'W' | '*',
    readonly office: unknown,
    readonly revshareoffice: unknown,
    readonly revshare: unknown,
    zone: string | undefined,
    readonly evtype: unknown,
    readonly sundayfeepercentage: number,
    readonly sundayfeereason: unknown,
    readonly name: string,
    readonly shortname: string,
    public selected: boolean,
    readonly scale: unknown,
    readonly pc: unknown,
    readonly workhoursperweek: number | undefined,
    flags?: Flags,
  ) {
    if (zone) this.zone = zone;
    this.flags = withBooleans(flags);
  }

  static from(one: Omit<CustomerJointCommittee, 'setDefaultValues' | 'hasFlag'>): CustomerJointCommittee {
    return new CustomerJointCommittee(
      one.id,
      one.customer,
      one.code,
      one.wt,
      one.type,
      one.office,
      one.revshareoffice,
      one.revshare,
      one.zone,
      one.evtype,
      one.sundayfeepercentage,
      one.sundayfeereason,
      one.name,
      one.shortname,
      one.selected,
      one.scale,
      one.pc,
      one.workhoursperweek,
      one.flags,
    );
  }

  setDefaultValues(): void {
    this.id = -1;
  }

  hasFlag(name: string): unknown {
    return this.flags[name];
  }
}
