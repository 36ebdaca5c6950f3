import { execFileSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const project = mkdtempSync(join(tmpdir(), 'phones-'));
const read = (file: string) => readFileSync(join(project, file), 'utf8');

beforeAll(() => {
  for (const name of [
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
  const env = { ...process.env, BRAND: 'ferrowa', STAGE: 'staging', LINK_KEY: 'key_live_1' };
  const cap = (...words: string[]) =>
    execFileSync('node_modules/.bin/cap', words, { cwd: project, env, stdio: 'pipe' });
  for (const phone of ['android', 'ios']) {
    cap('add', phone);
    // The second time changes nothing.
    cap('sync', phone);
  }
}, 300_000);
afterAll(() => rmSync(project, { recursive: true, force: true }));

const count = (text: string, words: string) => text.split(words).length - 1;

it('lets Android open the app after the login and by links, and keep its data on the phone', () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  expect(count(manifest, 'android:scheme="ferrowa-interim-staging"')).toBe(1);
  expect(count(manifest, 'android:host="go.brellix.example"')).toBe(1);
  expect(count(manifest, 'android:value="key_live_1"')).toBe(1);
  expect(manifest).toContain('android:allowBackup="false"');
  expect(new DOMParser().parseFromString(manifest, 'text/xml').querySelectorAll('intent-filter')).toHaveLength(3);
});

it('tells iOS the same, and why the app asks for the camera, pictures and tracking', () => {
  const { children } = new DOMParser()
    .parseFromString(read('ios/App/App/Info.plist'), 'text/xml')
    .querySelector('dict')!;
  const valueOf = (key: string) => {
    const found = [...children].filter(({ localName, textContent }) => localName === 'key' && textContent === key);
    expect(found, key).toHaveLength(1);
    return found[0].nextElementSibling!.textContent;
  };
  expect(valueOf('CFBundleURLTypes')).toContain('ferrowa-interim-staging');
  expect(valueOf('branch_key')).toBe('key_live_1');
  const { strings } = JSON.parse(read('ios/App/App/InfoPlist.xcstrings'));
  for (const key of ['NSCameraUsageDescription', 'NSPhotoLibraryUsageDescription', 'NSUserTrackingUsageDescription']) {
    expect(valueOf(key)).toMatch(/\w/);
    expect(Object.keys(strings[key].localizations)).toEqual(['en', 'nl', 'fr', 'de']);
  }
  const files = read('ios/App/App.xcodeproj/project.pbxproj');
  expect(count(files, 'path = InfoPlist.xcstrings')).toBe(1);
  expect(count(files, 'CODE_SIGN_ENTITLEMENTS')).toBe(2);
  expect(count(read('ios/App/App/AppDelegate.swift'), '.capacitorDidRegisterForRemoteNotifications')).toBe(1);
});
