/**
 * Completes the project of a phone after each `cap add` and `cap sync`: the addresses that lead into the app, why it
 * asks for the camera and the like, notifications, icon and first picture. Capacitor runs it and says which project.
 */
import { cpSync, globSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { CapacitorConfig } from '@capacitor/cli';
import { appIds, shortLinkDomain, urlSchemeOf, type Brand } from '../src/app/core/settings/build-settings';

const home = join(import.meta.dirname, '..');
const root = process.env['CAPACITOR_ROOT_DIR']!;
const { appId } = JSON.parse(process.env['CAPACITOR_CONFIG']!) as CapacitorConfig;
const brands: readonly Brand[] = ['brellix', 'ferrowa'];
const stages = ['production', 'staging', 'test'] as const;
const [brand, stage] = brands
  .flatMap((brand) => stages.map((stage) => [brand, stage] as const))
  .find(([brand, stage]) => appIds[stage][brand] === appId)!;
const scheme = urlSchemeOf(brand, stage);
/** Of the service behind short links; without it they open the browser. */
const linkKey = process.env['LINK_KEY'] ?? '';
const colours = { brellix: '#d13a22', ferrowa: '#0b6b50' } as const;

/** Why the app asks, as iOS shows it with the question. */
const reasons: Readonly<Record<string, Readonly<Record<'en' | 'nl' | 'fr' | 'de', string>>>> = {
  NSCameraUsageDescription: {
    en: 'For photos of your papers, your profile picture, and the code with which you clock in.',
    nl: 'Voor foto’s van je papieren, je profielfoto en de code waarmee je inklokt.',
    fr: 'Pour les photos des documents et du profil, et pour le code de pointage.',
    de: 'Für Fotos von Dokumenten, das Profilbild und den Code zum Einstempeln.',
  },
  NSPhotoLibraryUsageDescription: {
    en: 'To upload papers and pictures that you have already.',
    nl: 'Om papieren en foto’s te uploaden die je al hebt.',
    fr: 'Pour envoyer des documents et des photos déjà enregistrés.',
    de: 'Um vorhandene Dokumente und Bilder hochzuladen.',
  },
  NSPhotoLibraryAddUsageDescription: {
    en: 'To keep pictures that you take in the app.',
    nl: 'Om foto’s te bewaren die je in de app neemt.',
    fr: 'Pour enregistrer les photos prises dans l’app.',
    de: 'Um Bilder zu sichern, die in der App entstehen.',
  },
  NSUserTrackingUsageDescription: {
    en: 'To see which adverts bring people to us.',
    nl: 'Om te zien welke advertenties mensen bij ons brengen.',
    fr: 'Pour savoir quelles publicités nous font connaître.',
    de: 'Um zu sehen, welche Werbung Menschen zu uns führt.',
  },
};

function edit(file: string, change: (text: string) => string): void {
  const path = join(root, file);
  writeFileSync(path, change(readFileSync(path, 'utf8')));
}

/** A new version of Capacitor may write its projects differently: then somebody has to look. */
function insert(text: string, anchor: string | RegExp, addition: string): string {
  if (text.includes(addition)) return text;
  const changed = text.replace(anchor, (found) => `${found}${addition}`);
  if (changed === text) throw new Error(`scripts/phones.ts finds no ${anchor} in the phone's project.`);
  return changed;
}

function android(): void {
  const main = 'android/app/src/main';
  const opens = (data: string, verify = '') => `
            <intent-filter${verify}>
                <action android:name="android.intent.action.VIEW" />
                <category android:name="android.intent.category.DEFAULT" />
                <category android:name="android.intent.category.BROWSABLE" />
                <data ${data} />
            </intent-filter>`;
  const [begin, end] = ['<!-- Links into the app -->', '<!-- / -->'];
  edit(`${main}/AndroidManifest.xml`, (text) => {
    const links = [
      opens(`android:scheme="${scheme}"`),
      opens(`android:scheme="https" android:host="${shortLinkDomain}"`, ' android:autoVerify="true"'),
    ];
    const key = `
        <meta-data android:name="io.branch.sdk.BranchKey" android:value="${linkKey}" />`;
    const bare = text
      .replace(new RegExp(`\\s*${begin}[^]*?${end}`), '')
      .replace(/\s*<meta-data android:name="io.branch.sdk.BranchKey"[^>]*>/, '')
      // Else invoices and the session go to the cloud.
      .replace('android:allowBackup="true"', 'android:allowBackup="false"');
    const linked = insert(
      bare,
      /<activity[^]*?<\/intent-filter>/,
      `\n            ${begin}${links.join('')}\n            ${end}`,
    );
    return linkKey ? insert(linked, /<\/activity>/, key) : linked;
  });

  const icon = readFileSync(join(home, 'phones/icon.xml'), 'utf8').replaceAll('BRAND', colours[brand]);
  const res = join(root, main, 'res');
  for (const old of globSync(['drawable*/splash.png', '{drawable,mipmap}*/ic_launcher*.png', 'drawable-v24/*.xml'], {
    cwd: res,
  }))
    rmSync(join(res, old));
  const write = (file: string, text: string) => edit(`${main}/res/${file}`, () => text);
  writeFileSync(join(res, 'drawable/ic_launcher_foreground.xml'), icon);
  writeFileSync(join(res, 'drawable/splash.xml'), splash());
  for (const name of ['ic_launcher', 'ic_launcher_round']) {
    cpSync(join(home, `phones/${brand}-192.png`), join(res, `mipmap-xxxhdpi/${name}.png`));
    write(`mipmap-anydpi-v26/${name}.xml`, adaptive);
  }
  write(
    'values/ic_launcher_background.xml',
    `<?xml version="1.0" encoding="utf-8"?>
<resources>
    <color name="ic_launcher_background">${colours[brand]}</color>
</resources>
`,
  );
}

const adaptive = `<?xml version="1.0" encoding="utf-8"?>
<adaptive-icon xmlns:android="http://schemas.android.com/apk/res/android">
    <background android:drawable="@color/ic_launcher_background" />
    <foreground android:drawable="@drawable/ic_launcher_foreground" />
</adaptive-icon>
`;

const splash = () => `<?xml version="1.0" encoding="utf-8"?>
<layer-list xmlns:android="http://schemas.android.com/apk/res/android">
    <item android:drawable="@color/ic_launcher_background" />
    <item android:drawable="@drawable/ic_launcher_foreground" android:gravity="center" />
</layer-list>
`;

function ios(): void {
  const app = 'ios/App/App';
  const text = (value: string) => `<string>${value}</string>`;
  const list = (...values: string[]) => `<array>${values.join('')}</array>`;
  const setAll = (plist: string, values: Readonly<Record<string, string>>) =>
    Object.entries(values).reduce((found, [key, value]) => {
      const [begin, end] = [`\t<!-- ${key} -->`, `<!-- / -->\n`];
      const bare = found.replace(new RegExp(`${begin}[^]*?${end}`), '');
      return bare.replace(/<\/dict>\s*<\/plist>/, `${begin}<key>${key}</key>${value}${end}$&`);
    }, plist);

  edit(`${app}/Info.plist`, (plist) =>
    setAll(plist, {
      ...Object.fromEntries(Object.entries(reasons).map(([key, { en }]) => [key, text(en)])),
      CFBundleURLTypes: list(`<dict><key>CFBundleURLSchemes</key>${list(text(scheme))}</dict>`),
      UIBackgroundModes: list(text('remote-notification')),
      branch_universal_link_domains: list(text(shortLinkDomain)),
      ...(linkKey && { branch_key: text(linkKey) }),
    }),
  );
  const localizations = (values: (typeof reasons)[string]) =>
    Object.fromEntries(
      Object.entries(values).map(([code, value]) => [code, { stringUnit: { state: 'translated', value } }]),
    );
  const strings = Object.entries(reasons).map(([key, values]) => [key, { localizations: localizations(values) }]);
  const catalog = { sourceLanguage: 'en', strings: Object.fromEntries(strings), version: '1.0' };
  writeFileSync(join(root, app, 'InfoPlist.xcstrings'), JSON.stringify(catalog, null, 2));
  const domains = `<key>com.apple.developer.associated-domains</key>${list(text(`applinks:${shortLinkDomain}`))}`;
  writeFileSync(
    join(root, app, 'App.entitlements'),
    `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0"><dict><key>aps-environment</key><string>development</string>${domains}</dict></plist>
`,
  );

  // Xcode takes only what its list of files names.
  const [file, use] = ['B0A7000000000000000000A1', 'B0A7000000000000000000A2'];
  edit('ios/App/App.xcodeproj/project.pbxproj', (project) =>
    [
      [/Begin PBXBuildFile section \*\//, `\n\t\t${use} = {isa = PBXBuildFile; fileRef = ${file}; };`],
      [
        /Begin PBXFileReference section \*\//,
        `\n\t\t${file} = {isa = PBXFileReference; lastKnownFileType = text.json.xcstrings; path = InfoPlist.xcstrings; sourceTree = "<group>"; };`,
      ],
      [/isa = PBXResourcesBuildPhase;[^]*?files = \(/, `\n\t\t\t\t${use},`],
      [/\/\* App \*\/ = \{\s*isa = PBXGroup;\s*children = \(/, `\n\t\t\t\t${file},`],
      [/knownRegions = \(/, '\n\t\t\t\tnl,\n\t\t\t\tfr,\n\t\t\t\tde,'],
      [/INFOPLIST_FILE = App\/Info.plist;/g, '\n\t\t\t\tCODE_SIGN_ENTITLEMENTS = App/App.entitlements;'],
    ].reduce((found, [anchor, addition]) => insert(found, anchor, addition as string), project),
  );

  edit(`${app}/AppDelegate.swift`, (code) =>
    insert(
      code,
      /var window: UIWindow\?\n/,
      `
    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: deviceToken)
    }

    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }
`,
    ),
  );

  const pictures = join(root, app, 'Assets.xcassets');
  cpSync(join(home, `phones/${brand}-1024.png`), join(pictures, 'AppIcon.appiconset/AppIcon-512@2x.png'));
  for (const name of globSync('Splash.imageset/*.png', { cwd: pictures }))
    cpSync(join(home, `phones/${brand}-splash.png`), join(pictures, name));
}

if (process.env['CAPACITOR_PLATFORM_NAME'] === 'ios') ios();
else android();
