import { cpSync, globSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildVersion, shortLinkDomain } from '#core/settings/build-settings';
import { add, colour, edit, folders, linkKeyOf, picture, read, replace, scheme } from './project';

export function completeAndroid(): void {
  const folder = folders.android;
  // The scanner of codes needs Android 8.
  edit(join(folder, 'variables.gradle'), (text) =>
    replace(text, /(minSdkVersion = )(\d+)/, (_, name, least) => name + Math.max(26, Number(least))),
  );
  edit(join(folder, 'app/build.gradle'), (text) => {
    const numbered = replace(text, /versionCode .*/, () => `versionCode ${buildVersion.buildnumber}`);
    return replace(numbered, /versionName .*/, () => `versionName "${buildVersion.version}"`);
  });
  const main = join(folder, 'app/src/main');
  edit(join(main, 'AndroidManifest.xml'), completeManifest);
  // Our screens are light, and so is what the phone shows around them.
  edit(join(main, 'res/values/styles.xml'), (text) => text.replaceAll('DayNight', 'Light'));
  draw(join(main, 'res'));
}

function completeManifest(manifest: string): string {
  const linkKey = linkKeyOf(manifest, /io\.branch\.sdk\.BranchKey" android:value="([^"]*)/);
  const opens = (data: string, verify = '') => `
            <intent-filter${verify}>
                <action android:name="android.intent.action.VIEW" />
                <category android:name="android.intent.category.DEFAULT" />
                <category android:name="android.intent.category.BROWSABLE" />
                <data ${data} />
            </intent-filter>`;
  const shortLinks = opens(`android:scheme="https" android:host="${shortLinkDomain}"`, ' android:autoVerify="true"');
  const key = `
        <meta-data android:name="io.branch.sdk.BranchKey" android:value="${linkKey}" />`;

  const [begin, end] = ['<!-- By scripts/phones -->', '<!-- / -->'];
  const own = (indent: string, lines: string) => `\n${indent}${begin}${lines}\n${indent}${end}`;
  const bare = manifest
    .replace(new RegExp(`\\s*${begin}[^]*?${end}`, 'g'), '')
    // Else invoices and the session go to the cloud.
    .replace('android:allowBackup="true"', 'android:allowBackup="false"');
  return add(
    bare,
    [/<manifest xmlns:android="[^"]*"/, ' xmlns:tools="http://schemas.android.com/tools"'],
    // The manifest of a plugin may want it otherwise.
    [/android:allowBackup="false"/, '\n        tools:replace="android:allowBackup"'],
    // The service behind short links has to see each screen of the phone start and stop.
    [/<application/, '\n        android:name="co.boundstate.BranchMultiDexApp"'],
    [
      /<activity[^]*?<\/intent-filter>/,
      own('            ', opens(`android:scheme="${scheme}"`) + (linkKey && shortLinks)),
    ],
    [/<\/activity>/, own('        ', ofPlugins + (linkKey && key))],
  );
}

/** How notifications look, and the newer picker of pictures for older phones. */
const ofPlugins = `
        <meta-data
            android:name="com.google.firebase.messaging.default_notification_icon"
            android:resource="@drawable/notification" />
        <meta-data
            android:name="com.google.firebase.messaging.default_notification_color"
            android:resource="@color/ic_launcher_background" />
        <service
            android:name="com.google.android.gms.metadata.ModuleDependencies"
            android:enabled="false"
            android:exported="false"
            tools:ignore="MissingClass">
            <intent-filter>
                <action android:name="com.google.android.gms.metadata.MODULE_DEPENDENCIES" />
            </intent-filter>
            <meta-data android:name="photopicker_activity:0:required" android:value="" />
        </service>`;

function draw(res: string): void {
  for (const old of globSync(['drawable*/splash.png', '{drawable,mipmap}*/ic_launcher*.png', 'drawable-v24/*.xml'], {
    cwd: res,
  }))
    rmSync(join(res, old));
  const write = (file: string, text: string) => writeFileSync(join(res, file), text);
  write('drawable/ic_launcher_foreground.xml', read(picture('icon.xml')).replaceAll('COLOUR', colour));
  write('drawable/notification.xml', read(picture('notification.xml')));
  write('drawable/splash.xml', splash);
  for (const name of ['ic_launcher', 'ic_launcher_round']) {
    cpSync(picture('BRAND-192.png'), join(res, `mipmap-xxxhdpi/${name}.png`));
    write(`mipmap-anydpi-v26/${name}.xml`, adaptive);
  }
  write(
    'values/ic_launcher_background.xml',
    `<?xml version="1.0" encoding="utf-8"?>
<resources>
    <color name="ic_launcher_background">${colour}</color>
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

const splash = `<?xml version="1.0" encoding="utf-8"?>
<layer-list xmlns:android="http://schemas.android.com/apk/res/android">
    <item android:drawable="@color/ic_launcher_background" />
    <item android:drawable="@drawable/ic_launcher_foreground" android:gravity="center" />
</layer-list>
`;
