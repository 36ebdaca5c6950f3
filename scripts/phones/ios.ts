import { cpSync, existsSync, globSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildVersion, shortLinkDomain } from '#core/settings/build-settings';
import {
  add,
  type Addition,
  browsers,
  edit,
  folders,
  linkKeyOf,
  packageFile,
  picture,
  read,
  replace,
  scheme,
} from './project';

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

const text = (value: string) => `<string>${value}</string>`;
const list = (...values: readonly string[]) => `<array>${values.join('')}</array>`;
const record = (values: Readonly<Record<string, string>>) =>
  `<dict>${Object.entries(values)
    .flatMap(([key, value]) => [`<key>${key}</key>`, value])
    .join('')}</dict>`;
const propertyList = (values: Readonly<Record<string, string>>) => `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">${record(values)}</plist>
`;

/** An older iPhone couldn't show the app: the store offers it none. */
const [, oldestPhone] = /iOS >= ([\d.]+)/.exec(read(browsers))!;

export function completeIos(): void {
  const project = join(folders.ios, 'App');
  const app = join(project, 'App');
  const linkKey = linkKeyOf(read(join(app, 'Info.plist')), /<key>branch_key<\/key>\s*<string>([^<]*)/);
  edit(join(app, 'Info.plist'), (info) =>
    setAll(info, {
      ...Object.fromEntries(Object.entries(reasons).map(([key, { en }]) => [key, text(en)])),
      CFBundleURLTypes: list(record({ CFBundleURLSchemes: list(text(scheme)) })),
      // Our screens are light, and so is what the phone shows around them.
      UIUserInterfaceStyle: text('Light'),
      ...(linkKey && { branch_universal_link_domains: list(text(shortLinkDomain)), branch_key: text(linkKey) }),
    }),
  );
  writeFileSync(join(app, 'InfoPlist.xcstrings'), JSON.stringify(translations(), null, 2));
  const domains = { 'com.apple.developer.associated-domains': list(text(`applinks:${shortLinkDomain}`)) };
  writeFileSync(
    join(app, 'App.entitlements'),
    propertyList({ 'aps-environment': text('development'), ...(linkKey && domains) }),
  );
  writeFileSync(join(app, 'PrivacyInfo.xcprivacy'), propertyList({ NSPrivacyAccessedAPITypes: list(...accesses) }));
  edit(join(app, 'AppDelegate.swift'), (code) => add(code, ...push, ...(linkKey ? start : [])));
  if (linkKey) edit(join(app, 'SceneDelegate.swift'), (code) => add(code, ...links));
  edit(join(project, 'App.xcodeproj/project.pbxproj'), (list) => completeList(list, app));
  // With the next sync Capacitor would follow.
  edit(join(project, 'CapApp-SPM/Package.swift'), (text) =>
    replace(text, /\.iOS\(\.v\d+/, () => `.iOS(.v${parseInt(oldestPhone)}`),
  );

  const pictures = join(app, 'Assets.xcassets');
  cpSync(picture('BRAND-1024.png'), join(pictures, 'AppIcon.appiconset/AppIcon-512@2x.png'));
  for (const name of globSync('Splash.imageset/*.png', { cwd: pictures }))
    cpSync(picture('BRAND-splash.png'), join(pictures, name));
}

function setAll(info: string, values: Readonly<Record<string, string>>): string {
  const known = String.raw`(<array>\s*<dict>[^]*?</dict>\s*</array>|<array>[^]*?</array>|<string>[^<]*</string>)`;
  return Object.entries(values).reduce(
    (found, [key, value]) =>
      replace(
        found.replace(new RegExp(String.raw`\s*<key>${key}</key>\s*${known}`), ''),
        /\s*<\/dict>\s*<\/plist>/,
        (end) => `\n\t<key>${key}</key>\n\t${value}${end}`,
      ),
    info,
  );
}

function translations(): object {
  const localizations = (values: (typeof reasons)[string]) =>
    Object.fromEntries(
      Object.entries(values).map(([code, value]) => [code, { stringUnit: { state: 'translated', value } }]),
    );
  const strings = Object.entries(reasons).map(([key, values]) => [key, { localizations: localizations(values) }]);
  return { sourceLanguage: 'en', strings: Object.fromEntries(strings), version: '1.0' };
}

/** Apple wants to know why plugins read the age of files and store settings: for the app alone. */
const accesses = Object.entries({ FileTimestamp: 'C617.1', UserDefaults: 'CA92.1' }).map(([what, reason]) =>
  record({
    NSPrivacyAccessedAPIType: text(`NSPrivacyAccessedAPICategory${what}`),
    NSPrivacyAccessedAPITypeReasons: list(text(reason)),
  }),
);

/** Our senders know a phone by its token of Firebase. There is none without Firebase's file. */
const push: readonly Addition[] = [
  [/import Capacitor\n/, 'import FirebaseCore\nimport FirebaseMessaging\n'],
  [
    /var window: UIWindow\?\n/,
    `
    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data) {
        guard FirebaseApp.app() != nil else { return }
        Messaging.messaging().apnsToken = deviceToken
        Messaging.messaging().token { token, error in
            if let token = token {
                NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: token)
            } else {
                NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
            }
        }
    }

    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }
`,
  ],
];

/** The service behind short links starts with the app, and hears of each link that opens it. */
const start: readonly Addition[] = [
  [/import Capacitor\n/, 'import BranchSDK\n'],
  [
    /didFinishLaunchingWithOptions[^{]*\{\n/,
    '        Branch.getInstance().initSession(launchOptions: launchOptions)\n',
  ],
];

/** Where a browser stays in between, its page opens our own scheme. So does the login, whose code is not for others. */
const ofItsPage = (
  contexts: string,
) => `        for context in ${contexts} where context.url.query?.contains("link_click_id") == true {
            Branch.getInstance().handleDeepLink(context.url)
        }
`;

const links: readonly Addition[] = [
  [/import Capacitor\n/, 'import BranchSDK\n'],
  [
    /\.scene\(scene, willConnectTo: .*\n/,
    `        for activity in connectionOptions.userActivities {
            Branch.getInstance().continue(activity)
        }
${ofItsPage('connectionOptions.urlContexts')}`,
  ],
  [/\.scene\(scene, openURLContexts: .*\n/, ofItsPage('URLContexts')],
  [/\.scene\(scene, continue: .*\n/, '        Branch.getInstance().continue(userActivity)\n'],
];

/** What the lines above import, and the plugin that settles its version. */
const packages = [
  {
    source: 'firebase-ios-sdk',
    plugin: '@capacitor-firebase/analytics',
    products: ['FirebaseCore', 'FirebaseMessaging'],
  },
  { source: 'ios-branch-sdk-spm', plugin: 'capacitor-branch-deep-links', products: ['BranchSDK'] },
];

const files = [
  { name: 'InfoPlist.xcstrings', type: 'text.json.xcstrings' },
  { name: 'PrivacyInfo.xcprivacy', type: 'text.xml' },
  { name: 'GoogleService-Info.plist', type: 'text.plist.xml' },
];

/** Xcode takes only what its list names. It writes the list anew now and then: names stay, spaces and remarks don't. */
function completeList(list: string, app: string): string {
  const id = (kind: number, nth: number) => `B0A7${kind}${String(nth).padStart(19, '0')}`;
  const object = (id: string, isa: string, fields: string): Addition => [
    new RegExp(String.raw`Begin ${isa} section \*/\n`),
    `\t\t${id} = {isa = ${isa}; ${fields}; };\n`,
  ];
  const entry = (list: RegExp, id: string): Addition => [list, `\n\t\t\t\t${id},`];
  let found = list;

  files.forEach(({ name, type }, nth) => {
    if (!existsSync(join(app, name)) || found.includes(name)) return;
    const [file, use] = [id(1, nth), id(2, nth)];
    found = add(
      found,
      object(file, 'PBXFileReference', `lastKnownFileType = ${type}; path = "${name}"; sourceTree = "<group>"`),
      object(use, 'PBXBuildFile', `fileRef = ${file}`),
      entry(/\/\* App \*\/ = \{\s*isa = PBXGroup;\s*children = \(/, file),
      entry(/isa = PBXResourcesBuildPhase;[^]*?files = \(/, use),
    );
  });

  const remote = 'XCRemoteSwiftPackageReference';
  const section = `\n/* Begin ${remote} section */\n/* End ${remote} section */\n`;
  if (!found.includes(remote)) found = add(found, [/End XCLocalSwiftPackageReference section \*\/\n/, section]);
  packages.forEach(({ source, plugin, products }, nth) => {
    const needed = new RegExp(`url: "([^"]*${source}[^"]*)".*?"([\\d.]+)"`);
    const [, url, version] = needed.exec(read(packageFile(plugin)))!;
    const known = new RegExp(`(repositoryURL = "[^"]*${source}[^}]*minimumVersion = )[^;]*`);
    if (known.test(found)) {
      found = replace(found, known, (_, before) => before + version);
      return;
    }
    const origin = id(3, nth);
    const least = `{kind = upToNextMajorVersion; minimumVersion = ${version}; }`;
    found = add(
      found,
      object(origin, remote, `repositoryURL = "${url}"; requirement = ${least}`),
      entry(/packageReferences = \(/, origin),
    );
    products.forEach((name, index) => {
      const [product, use] = [4, 5].map((kind) => id(kind, 10 * nth + index));
      found = add(
        found,
        object(product, 'XCSwiftPackageProductDependency', `package = ${origin}; productName = ${name}`),
        object(use, 'PBXBuildFile', `productRef = ${product}`),
        entry(/packageProductDependencies = \(/, product),
        entry(/isa = PBXFrameworksBuildPhase;[^]*?files = \(/, use),
      );
    });
  });

  if (!found.includes('CODE_SIGN_ENTITLEMENTS'))
    found = add(found, [
      /INFOPLIST_FILE = App\/Info.plist;/g,
      // Firebase's count of visits needs the flag.
      '\n\t\t\t\tCODE_SIGN_ENTITLEMENTS = App/App.entitlements;\n\t\t\t\tOTHER_LDFLAGS = "$(inherited) -ObjC";',
    ]);
  if (!/knownRegions = \([^)]*\bnl,/.test(found))
    found = add(found, [/knownRegions = \(/, '\n\t\t\t\tnl,\n\t\t\t\tfr,\n\t\t\t\tde,']);
  found = replace(found, /(IPHONEOS_DEPLOYMENT_TARGET = )[^;]*/g, (_, name) => name + oldestPhone);
  found = replace(found, /(MARKETING_VERSION = )[^;]*/g, (_, name) => name + buildVersion.version);
  return replace(found, /(CURRENT_PROJECT_VERSION = )[^;]*/g, (_, name) => name + buildVersion.buildnumber);
}
