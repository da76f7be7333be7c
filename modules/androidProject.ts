import { appendFileSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withDangerousMod,
  withGradleProperties,
  withProjectBuildGradle,
} from 'expo/config-plugins';

/**
 * A release build renames and drops what no Java code names. These libraries' native halves look classes up by name, and
 * the libraries don't say so themselves.
 */
const lookedUpByName = [
  ...['com.opentok', 'com.vonage', 'org.webrtc', 'org.otwebrtc', 'org.jni_zero'], // video sessions
  'com.yalantis.ucrop', // cutting pictures
];
const rules = [...lookedUpByName.map((name) => `-keep class ${name}.** { *; }`), '-keeppackagenames'];

const withKeptClasses: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const file = join(project.modRequest.platformProjectRoot, 'app/proguard-rules.pro');
      const present = readFileSync(file, 'utf8');
      const missing = rules.filter((rule) => !present.includes(rule));
      appendFileSync(file, missing.map((rule) => `${rule}\n`).join(''));
      return project;
    },
  ]);

/**
 * Pushes are the push service's alone: this library would show each of them a second time. It is there for the
 * notifications that the app itself shows, and these don't pass through here.
 */
const secondTaker = 'expo.modules.notifications.service.ExpoFirebaseMessagingService';

const withOnePushService: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const others = application.service?.filter(({ $ }) => $['android:name'] !== secondTaker) ?? [];
    application.service = [...others, { $: { 'android:name': secondTaker, 'tools:node': 'remove' } }];
    return project;
  });

/**
 * What libraries' builds count on, and Gradle 9 and its Android plugin don't have any more: the bug reporter's build calls
 * the first two, that of the share links gives fields to a class that is only made for those who ask for it.
 */
const standIns = `
allprojects { each ->
  repositories.ext.jcenter = { -> each.repositories.mavenCentral() }
  ext.exec = { spec -> each.providers.exec(spec).result.get() }
  plugins.withId('com.android.library') { each.android.buildFeatures.buildConfig = true }
}
`;

const withStandIns: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (project) => {
    const { modResults } = project;
    if (!modResults.contents.includes(standIns)) modResults.contents += standIns;
    return project;
  });

/** The push service would bring a part that asks where members are. */
const withoutLocation: ConfigPlugin = (config) =>
  withGradleProperties(config, (project) => {
    const key = 'onesignal.disableLocation';
    const others = project.modResults.filter((item) => item.type !== 'property' || item.key !== key);
    project.modResults = [...others, { type: 'property', key, value: 'true' }];
    return project;
  });

/** What the Android project needs beside what the libraries' own plugins write into it. */
export const withAndroidProject: ConfigPlugin = (config) =>
  withoutLocation(withStandIns(withOnePushService(withKeptClasses(config))));
