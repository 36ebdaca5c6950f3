/** What the opener handed to a modal. */
export class ModalParams {
  constructor(readonly data: Readonly<Record<string, unknown>>) {}

  get<Value>(key: string | number): Value {
    const value = this.data[String(key)];
    if (value === undefined || value === null) console.error(`Can't find key: ${key} in NavParams.`);
    return value as Value;
  }
}
