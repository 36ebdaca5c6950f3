import { copyTree, mapFlags } from './flags';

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
    mapFlags(target, this.getBoolAttributes(), (value) => (value === 'Y' ? true : value === 'N' ? false : value));
  }

  /** The way back. Nested records are copied first, since the live user may share them. */
  setToYN(target: object = this, names: readonly string[] = this.getBoolAttributes()): void {
    const toText = (value: unknown) => (value === true ? 'Y' : value === false ? 'N' : value);
    const fields = target as Record<string, unknown>;
    for (const [name, value] of Object.entries(fields)) {
      if (value !== null && typeof value === 'object') {
        fields[name] = copyTree(value);
        mapFlags(fields[name] as object, this.getBoolAttributes(), toText);
      } else if (names.includes(name)) fields[name] = toText(value);
    }
  }

  getId(): number {
    return Number.parseInt(String(this.id), 10);
  }
}
