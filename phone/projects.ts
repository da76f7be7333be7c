// Makes the Android and iOS projects as a build for a real environment has them, in a folder aside, and reads what is in
// them that members, stores and phones' systems look at.
import { deepStrictEqual } from 'node:assert';
import { copyFileSync, globSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import process from 'node:process';
import { root, run } from '../scripts/tools.ts';
import { serviceSettings } from './settings.ts';

const folder = mkdtempSync(join(tmpdir(), 'projects-'));
process.on('exit', () => rmSync(folder, { recursive: true }));
copyFileSync(join(root, 'package.json'), join(folder, 'package.json'));
for (const name of ['app.config.ts', 'assets', 'modules', 'node_modules', 'ov-mobile-shared'])
  symlinkSync(join(root, name), join(folder, name));
const settings = { ...serviceSettings(), EXPO_PUBLIC_ENVIRONMENT: 'production', APPLE_TEAM_ID: 'TEAM', CI: '1' };
if (run('expo', ['prebuild', '--no-install'], settings, true, folder)) process.exit(1);

const read = (file: string) => readFileSync(join(folder, file), 'utf8');
/** What the pattern's group holds at each place, once and in order. */
const all = (text: string, pattern: RegExp) => [...new Set(Array.from(text.matchAll(pattern), ([, it]) => it))].sort();
/** The texts of a list in one of Apple's property files. */
const list = (text: string, key: string) =>
  all(new RegExp(`<key>${key}</key>\\s*<array>(.*?)</array>`, 's').exec(text)?.[1] ?? '', /<string>(.*?)</g);

const manifest = read('android/app/src/main/AndroidManifest.xml');
const leftOut = all(manifest, /<service android:name="\S+\.(\w+)" tools:node="remove"/g);
const libraries = globSync('node_modules/{*,@*/*}/android/src/main/AndroidManifest*.xml', { cwd: root })
  .map((file) => readFileSync(join(root, file), 'utf8'))
  .join('\n');
const info = read('ios/Orvanta/Info.plist');
const entitlements = read('ios/Orvanta/Orvanta.entitlements');

const gradle = read('android/build.gradle');
/** How libraries' builds count on what Gradle 9 and its Android plugin have dropped, and what the project has in its place. */
const dropped: [use: RegExp, standIn?: string][] = [
  [/^\s*jcenter\(/m, 'repositories.ext.jcenter ='],
  [/^\s*exec\s*[({]/m, ' ext.exec ='],
  [
    /^(?!.*(buildConfig\s*=?\s*true|com\.facebook\.react['"])).*buildConfigField/s,
    'android.buildFeatures.buildConfig =',
  ],
  [/^\s*javaexec\s*[({]/m],
  [/archivesBaseName|forUseAtConfigurationTime/],
  [/['"]proguard-android\.txt/],
];
const notReplaced = dropped.filter(([, standIn]) => !standIn || !gradle.includes(standIn)).map(([use]) => use);
const builds = globSync('node_modules/{*,@*/*}/android/*.gradle{,.kts}', { cwd: root });
const needed = builds.flatMap((file) => {
  const build = readFileSync(join(root, file), 'utf8');
  return notReplaced.flatMap((use) => use.exec(build)?.[0].split('\n').at(-1) ?? []).map((use) => `${file}: ${use}`);
});

const xcode = read('ios/Orvanta.xcodeproj/project.pbxproj');
const podfile = read('ios/Podfile');

const found = {
  android: {
    droppedByGradle: needed,
    permissions: all(manifest, /<uses-permission android:name="android\.permission\.(\w+)"(?!.*"remove")/g),
    linkHosts: all(manifest, /android:host="(.*?)"/g),
    backup: all(manifest, /android:(?:allowBackup|fullBackupContent|dataExtractionRules)="(.*?)"/g),
    kept: all(read('android/app/proguard-rules.pro'), /^-keep class ((?:com|org)\.(?!facebook|swmansion)\S+)/gm),
    // Beside the push service's own, which would make two of each push.
    pushServices: all(libraries, /<service\s+android:name="\S*\.(\w+)"(?:(?!<\/service>).)*MESSAGING_EVENT/gs).filter(
      (name) => !leftOut.includes(name),
    ),
    pushesWithLocation: !read('android/gradle.properties').includes('onesignal.disableLocation=true'),
    shareLinks: /BranchKey" android:value="x"/.test(manifest),
  },
  ios: {
    permissions: all(info, /<key>NS(\w+)UsageDescription</g),
    backgroundModes: list(info, 'UIBackgroundModes'),
    linkHosts: list(entitlements, 'com.apple.developer.associated-domains'),
    pushes: all(entitlements, /<key>aps-environment<\/key>\s*<string>(\w+)/g),
    pushesWithLocation:
      !podfile.startsWith("ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'") || /XCFramework', '/.test(podfile),
    systems: all(`${podfile}${xcode}`, /(?:IPHONEOS_DEPLOYMENT_TARGET = |deploymentTarget'\] \|\| ')([\d.]+)/g),
    teams: all(xcode, /(?:DEVELOPMENT_TEAM|DevelopmentTeam) = "?(\w+)/g),
    shareLinks: /<key>branch_key<\/key>\s*<dict>\s*<key>live</.test(info),
  },
};

const expected: typeof found = {
  android: {
    droppedByGradle: [],
    permissions: [
      'ACCESS_NETWORK_STATE',
      'BLUETOOTH',
      'BLUETOOTH_CONNECT',
      'BROADCAST_STICKY',
      'CAMERA',
      'INTERNET',
      'MODIFY_AUDIO_SETTINGS',
      'READ_CALENDAR',
      'READ_EXTERNAL_STORAGE',
      'READ_PHONE_STATE',
      'RECORD_AUDIO',
      'REQUEST_IGNORE_BATTERY_OPTIMIZATIONS',
      'VIBRATE',
      'WRITE_CALENDAR',
      'WRITE_EXTERNAL_STORAGE',
    ],
    linkHosts: ['sandbox.example'],
    backup: ['@xml/secure_store_backup_rules', '@xml/secure_store_data_extraction_rules', 'false'],
    kept: [
      'com.opentok.**',
      'com.vonage.**',
      'com.yalantis.ucrop.**',
      'org.jni_zero.**',
      'org.otwebrtc.**',
      'org.webrtc.**',
    ],
    pushServices: [],
    pushesWithLocation: false,
    shareLinks: true,
  },
  ios: {
    permissions: ['Calendars', 'CalendarsWriteOnlyAccess', 'Camera', 'Microphone', 'PhotoLibrary'],
    backgroundModes: ['audio', 'remote-notification'],
    linkHosts: ['applinks:sandbox.example'],
    pushes: ['production'],
    pushesWithLocation: false,
    systems: ['16.4'],
    teams: ['TEAM'],
    shareLinks: true,
  },
};

try {
  deepStrictEqual(found, expected);
  console.log('native projects: as they have to be');
} catch (error) {
  console.error(`native projects: ${(error as Error).message}`);
  process.exitCode = 1;
}
