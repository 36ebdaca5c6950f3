type Values = Record<string, unknown>;

/** What the opener handed to a modal: `inject<ModalParams<Config>>(ModalParams).data` where its form is known. */
export class ModalParams<Data extends object = Values> {
  constructor(readonly data: Readonly<Data>) {}

  get<Value>(key: string | number): Value {
    const value = (this.data as Values)[String(key)];
    if (value === undefined || value === null) console.error(`Can't find key: ${key} in NavParams.`);
    return value as Value;
  }
}
