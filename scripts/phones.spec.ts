import { execFileSync } from 'node:child_process';
import { cpSync, globSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { buildVersion } from '../src/app/core/settings/build-settings';

const project = mkdtempSync(join(tmpdir(), 'phones-'));
const apps = join(project, 'apps');
const read = (file: string) => readFileSync(join(apps, 'ferrowa-staging', file), 'utf8');
const cap = (words: readonly string[], env: Readonly<Record<string, string>>) =>
  execFileSync('node_modules/.bin/cap', words, { cwd: project, env: { ...process.env, ...env }, stdio: 'pipe' });
const ferrowa = { BRAND: 'ferrowa', STAGE: 'staging' };
/** All that lies in the projects. */
const everything = () =>
  globSync('**/*.{gradle,json,plist,pbxproj,swift,xcprivacy,xcstrings,xml,entitlements}', { cwd: apps }).map(
    (file) => [file, readFileSync(join(apps, file), 'utf8')] as const,
  );
let made: ReturnType<typeof everything>;

beforeAll(() => {
  for (const name of [
    '.browserslistrc',
    'capacitor.config.ts',
    'package.json',
    'tsconfig.json',
    'scripts',
    'phones',
    'src/app/core/settings',
  ])
    cpSync(name, join(project, name), { recursive: true });
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'));
  mkdirSync(join(project, 'dist/app/browser'), { recursive: true });
  writeFileSync(join(project, 'dist/app/browser/index.html'), '<html><head></head></html>');
  for (const phone of ['android', 'ios']) cap(['add', phone], { ...ferrowa, LINK_KEY: 'key_live_1' });
  made = everything();
}, 300_000);
afterAll(() => rmSync(project, { recursive: true, force: true }));

const count = (text: string, words: string) => text.split(words).length - 1;
const plugins = () =>
  Object.keys(JSON.parse(readFileSync('package.json', 'utf8')).dependencies).map((name) => `node_modules/${name}`);
const parse = (xml: string) => new DOMParser().parseFromString(xml, 'text/xml');

/** What stands after a key of a list of Apple's, which has it once. */
function valueOf(list: string, key: string): string | null {
  const { children } = parse(read(list)).querySelector('dict')!;
  const found = [...children].filter(({ localName, textContent }) => localName === 'key' && textContent === key);
  expect(found, key).toHaveLength(1);
  return found[0].nextElementSibling!.textContent;
}

it('changes nothing the second time, also where Xcode has written its list anew', () => {
  const list = join(apps, 'ferrowa-staging/ios/App/App.xcodeproj/project.pbxproj');
  const first = readFileSync(list, 'utf8');
  writeFileSync(list, first.replace(/B0A7\w+/g, '$& /* remark */').replaceAll('; ', ';\n'));
  const written = everything();
  cap(['sync'], ferrowa);
  expect(everything()).toEqual(written);
  writeFileSync(list, first);
}, 300_000);

it('takes no other app for the one that is there', () => {
  expect(() => cap(['sync'], { BRAND: 'brellix', STAGE: 'production' })).toThrow('apps/brellix-production');
  expect(everything()).toEqual(made);
}, 300_000);

it('lets Android open the app after the login and by links, and keep its data on the phone', () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  expect(count(manifest, 'android:scheme="ferrowa-interim-staging"')).toBe(1);
  expect(count(manifest, 'android:host="go.brellix.example"')).toBe(1);
  expect(count(manifest, 'android:value="key_live_1"')).toBe(1);
  expect(manifest).toMatch(/android:allowBackup="false"\s+tools:replace="android:allowBackup"/);
  expect(parse(manifest).querySelectorAll('activity > intent-filter')).toHaveLength(3);
  // Without this class the app ends at once.
  const start = /<application\s+android:name="([^"]*)"/.exec(manifest)![1].replaceAll('.', '/');
  expect(globSync(`node_modules/*/android/src/main/java/${start}.java`)).toHaveLength(1);
});

it('tells iOS the same, and why the app asks for the camera, pictures and tracking', () => {
  const info = 'ios/App/App/Info.plist';
  expect(valueOf(info, 'CFBundleURLTypes')).toContain('ferrowa-interim-staging');
  expect(valueOf(info, 'branch_key')).toBe('key_live_1');
  expect(read('ios/App/App/App.entitlements')).toContain('applinks:go.brellix.example');
  const { strings } = JSON.parse(read('ios/App/App/InfoPlist.xcstrings'));
  for (const key of ['NSCameraUsageDescription', 'NSPhotoLibraryUsageDescription', 'NSUserTrackingUsageDescription']) {
    expect(valueOf(info, key)).toMatch(/\w/);
    expect(Object.keys(strings[key].localizations)).toEqual(['en', 'nl', 'fr', 'de']);
  }
});

it('hands the short links of an iPhone to the service that knows where they lead, and Firebase its token', () => {
  const [app, scene] = ['AppDelegate', 'SceneDelegate'].map((name) => read(`ios/App/App/${name}.swift`));
  expect(app).toMatch(/didFinishLaunching[^}]*Branch\.getInstance\(\)\.initSession\(launchOptions: launchOptions\)/);
  expect(scene).toMatch(/willConnectTo[^]*userActivities \{\s*Branch\.getInstance\(\)\.continue\(activity\)/);
  expect(scene).toMatch(
    /continue userActivity: NSUserActivity\) \{[^}]*Branch\.getInstance\(\)\.continue\(userActivity\)/,
  );
  expect(app).toMatch(/didRegisterForRemote[^]*apnsToken = deviceToken[^]*\.capacitorDidRegister[^)]*object: token\)/);
});

it('lists for Xcode what the app is made of', () => {
  const list = read('ios/App/App.xcodeproj/project.pbxproj');
  const ids = new Set(list.match(/B0A7\w{20}/g));
  // Each is there once, and used.
  for (const id of ids) expect([count(list, `${id} = {`), count(list, id) > 1], id).toEqual([1, true]);
  for (const name of ['InfoPlist.xcstrings', 'PrivacyInfo.xcprivacy', 'FirebaseMessaging', 'BranchSDK'])
    expect(count(list, name), name).toBe(1);
  expect(count(list, 'CODE_SIGN_ENTITLEMENTS')).toBe(2);
  expect(valueOf('ios/App/App/PrivacyInfo.xcprivacy', 'NSPrivacyAccessedAPITypes')).toMatch(
    /FileTimestamp.*UserDefaults/,
  );
});

it('gives both phones the version that the web has', () => {
  const { version, buildnumber } = buildVersion;
  const android = read('android/app/build.gradle');
  expect(/versionName "(.*)"/.exec(android)?.[1]).toBe(version);
  expect(/versionCode (.*)/.exec(android)?.[1]).toBe(buildnumber);
  const ios = [...read('ios/App/App.xcodeproj/project.pbxproj').matchAll(/(?:MARKETING|PROJECT)_VERSION = (.*);/g)];
  expect(ios.map(([, found]) => found)).toEqual([buildnumber, version, buildnumber, version]);
});

it('keeps clock and battery dark on our light screens', () => {
  for (const file of ['android/app/src/main/assets', 'ios/App/App']) {
    const { StatusBar, SystemBars } = JSON.parse(read(`${file}/capacitor.config.json`)).plugins;
    expect([StatusBar.style, SystemBars.style]).toEqual(['LIGHT', 'LIGHT']);
  }
  expect(read('android/app/src/main/res/values/styles.xml')).not.toContain('DayNight');
  expect(valueOf('ios/App/App/Info.plist', 'UIUserInterfaceStyle')).toBe('Light');
});

it('comes to no iPhone whose browser is too old for it', () => {
  const [, oldest] = /iOS >= ([\d.]+)/.exec(readFileSync('.browserslistrc', 'utf8'))!;
  const targets = [...read('ios/App/App.xcodeproj/project.pbxproj').matchAll(/DEPLOYMENT_TARGET = (.*);/g)];
  expect(new Set(targets.map(([, target]) => target))).toEqual(new Set([oldest]));
});

it('runs on no Android that is too old for a plugin', () => {
  const needs = globSync(plugins().map((plugin) => `${plugin}/android/build.gradle`)).map((file) =>
    Number(/minSdkVersion.*: (\d+)/.exec(readFileSync(file, 'utf8'))?.[1]),
  );
  expect(needs.length).toBeGreaterThan(10);
  expect(Number(/minSdkVersion = (\d+)/.exec(read('android/variables.gradle'))?.[1])).toBe(Math.max(...needs));
});

it('finds a version of each Swift package that suits all plugins', () => {
  const asNumber = (version: string) => version.split('.').reduce((sum, part) => sum * 1000 + Number(part), 0);
  const wanted = /\.package\(url: "([^"]*)",([^"]*)"([\d.]+)"(?:\.\.<"([\d.]+)")?/g;
  const ranges = globSync(plugins().map((plugin) => `${plugin}/Package.swift`)).flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(wanted)].map(([, url, how, from, to]) => {
      const [major, minor] = from.split('.').map(Number);
      const next = how.includes('NextMinor') ? `${major}.${minor + 1}.0` : `${major + 1}.0.0`;
      return { url, from: asNumber(from), to: asNumber(to ?? next) };
    }),
  );
  expect(ranges.length).toBeGreaterThan(20);
  for (const { url, from } of ranges)
    for (const other of ranges) if (other.url === url) expect(from, url).toBeLessThan(other.to);
});
