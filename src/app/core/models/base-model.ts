import { readFlags, writeFlags } from '../common/wire/wire-flags';

export type ServerRecord = Readonly<Record<string, unknown>>;

/** A record of the legacy protocol whose "Y"/"N" flags are booleans for the screens. */
export class BaseModel {
  declare modelName: string;
  declare id: number;

  constructor(record?: object | null, convertYN = true) {
    this.setName(this.constructor.name);
    this.setDefaultValues();
    if (record) this.readFrom(record, convertYN);
  }

  setName(name: string): void {
    this.modelName = name;
  }

  setDefaultValues(): void {}

  /** The names of the fields that hold flags. */
  getBoolAttributes(): readonly string[] {
    return [];
  }

  readFrom(record: object, convertYN = true): this {
    const { password: _, ...fields } = record as Record<string, unknown>;
    Object.assign(this, fields);
    if (convertYN) this.setFromYN();
    return this;
  }

  /** Turns the listed "Y"/"N" texts into booleans, in nested records too. */
  setFromYN(target: object = this): void {
    Object.assign(target, readFlags({ ...target }, this.getBoolAttributes()));
  }

  /** The way back. Nested records are replaced, since the live user may share them. */
  setToYN(target: object = this, names: readonly string[] = this.getBoolAttributes()): void {
    Object.assign(target, writeFlags({ ...target }, names));
  }

  getId(): number {
    return Number.parseInt(String(this.id), 10);
  }
}
