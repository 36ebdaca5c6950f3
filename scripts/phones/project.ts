import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { CapacitorConfig } from '@capacitor/cli';
import { brands, phoneApps, urlSchemeOf } from '#core/settings/build-settings';

const root = process.env['CAPACITOR_ROOT_DIR']!;
const config = JSON.parse(process.env['CAPACITOR_CONFIG']!) as CapacitorConfig;
export const folders = { android: join(root, config.android!.path!), ios: join(root, config.ios!.path!) };

const { brand, stage } = phoneApps.find(({ id }) => id === config.appId)!;
export const colour = brands[brand].iconColour;
/** With this the addresses begin that lead into the app, such as that of the login. */
export const scheme = urlSchemeOf(brand, stage);

const pictures = join(import.meta.dirname, '../../phones');
/** A file of `phones/`; "BRAND-192.png" is the one of this brand. */
export const picture = (name: string) => join(pictures, name.replace('BRAND', brand));

/** The oldest browsers for which the app is built. */
export const browsers = join(root, '.browserslistrc');

/** What a plugin needs from others on iOS. */
export const packageFile = (plugin: string) => join(root, 'node_modules', plugin, 'Package.swift');

export const read = (file: string) => readFileSync(file, 'utf8');
export const edit = (file: string, change: (text: string) => string) => writeFileSync(file, change(read(file)));

/** A new version of Capacitor may write its projects differently: then somebody has to look. */
export function replace(text: string, known: RegExp, change: (found: string, ...parts: string[]) => string): string {
  if (text.search(known) < 0) throw new Error(`scripts/phones finds no ${known} in the phone's project.`);
  return text.replace(known, change);
}

export type Addition = readonly [after: RegExp, lines: string];

export function add(text: string, ...additions: readonly Addition[]): string {
  return additions.reduce(
    (found, [after, lines]) => (found.includes(lines) ? found : replace(found, after, (anchor) => anchor + lines)),
    text,
  );
}

/** The key of the service behind short links; without it they open the browser. A project keeps the one that it has. */
export const linkKeyOf = (text: string, known: RegExp) => process.env['LINK_KEY'] || (known.exec(text)?.[1] ?? '');
