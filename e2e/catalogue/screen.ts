import type { Brand } from '#core/settings/build-settings';
import type { Sandbox } from '#sandbox/sandbox';
import type { Check } from './checks';

/** A line of the catalogue. All words are German, as everybody reads German there. */
export interface Screen {
  readonly name: string;
  /** Who opens it. Nobody has signed in without. */
  readonly as?: string;
  readonly at: string;
  /** What the screen before hands over. What `at` names behind "?" goes into the address, as with doors. */
  readonly input?: (sandbox: Sandbox) => object;
  /** Buttons, choices to tick and what folds, that lead on from there. */
  readonly tap?: readonly (string | RegExp)[];
  /** What the device has kept from an earlier visit. */
  readonly stored?: Readonly<Record<string, string>>;
  /** What has happened before. */
  readonly given?: (sandbox: Sandbox) => void;
  /** Local time. */
  readonly moment?: string;
  /** The only brand that has it. */
  readonly brand?: Brand;
  /** A text that only this screen has; one that came with its data, if it loads any. */
  readonly shows: string | RegExp;
  /** Checks that it doesn't pass yet. Once it does, the line has to say so. */
  readonly owes?: readonly Check[];
}
