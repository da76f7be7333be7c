import type { ExpoConfig } from 'expo/config';
import { withAndroidProject } from './modules/androidProject.ts';
import { withIosProject } from './modules/iosProject.ts';
import { settings } from './ov-mobile-shared/src/constants/settings.ts'; // a missing setting ends the build here

const icons = '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts';
const fonts = [
  './ov-mobile-shared/src/assets/fonts',
  ...['AntDesign', 'Entypo', 'Feather', 'SimpleLineIcons'].map((name) => `${icons}/${name}.ttf`),
];

/** White on nothing, as Android wants it. The push service looks for this very name. */
const notificationIcon = './assets/ic_stat_onesignal_default.png';

/** Which of Apple's push services knows the phones that have this build. */
const mode = settings?.environment.startsWith('prod') ? 'production' : 'development';

/** The oldest iOS that the app runs on, as React Native's template has it. */
const iPhoneDeploymentTarget = '16.4';

/** Sign-in links in mails open the app. Each of these hosts has to name the app in its association files. */
const linkHosts = settings?.signInLinkHosts.split(/[\s,]+/);

const config: ExpoConfig = {
  name: 'Orvanta',
  slug: 'orvanta-health-mobile',
  version: '1.0.0',
  scheme: 'orvanta',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'com.orvanta.health',
    // What members tell us stays on their phone.
    allowBackup: false,
    // Asked for by React Native's template; only the developer's menu needs it, which has it in its own builds.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: {
      foregroundImage: './assets/icon-foreground.png',
      monochromeImage: './assets/icon-monochrome.png',
      backgroundColor: '#EBF4FC',
    },
    intentFilters: linkHosts?.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      data: { scheme: 'https', host, path: '/accessToken' },
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  ios: {
    bundleIdentifier: 'com.orvanta.health',
    appleTeamId: process.env.APPLE_TEAM_ID,
    associatedDomains: linkHosts?.map((host) => `applinks:${host}`),
    infoPlist: {
      NSPhotoLibraryUsageDescription: 'To pick pictures for your profile and chats.',
      UIBackgroundModes: ['audio'], // a session is heard on when the phone is locked
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon-web.png' },
  plugins: [
    'expo-asset',
    [
      'expo-calendar',
      {
        writeOnlyAccess: true,
        writeOnlyCalendarPermission: 'To put your appointments into your calendar.',
        calendarPermission: 'To put your appointments into your calendar.',
        remindersPermission: false,
      },
    ],
    ['expo-font', { fonts }],
    'expo-image',
    ['expo-notifications', { icon: notificationIcon, color: '#0374DD', mode }],
    ['expo-secure-store', { faceIDPermission: false }],
    // As large as the loader that follows it, so that Quibly stays where he is.
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 150, backgroundColor: '#FFFFFF' }],
    'expo-status-bar',
    '@react-native-community/datetimepicker',
    'react-native-email-link',
    ['react-native-permissions', { iosPermissions: ['Camera', 'Microphone', 'Notifications', 'PhotoLibrary'] }],
    [
      'onesignal-expo-plugin',
      { mode, iPhoneDeploymentTarget, smallIcons: [notificationIcon], smallIconAccentColor: '#0374DD' },
    ],
    [
      './node_modules/opentok-react-native/app.plugin.js', // by its name alone it brings a warning
      {
        cameraPermission: 'For video sessions, and to take pictures for your profile and chats.',
        microphonePermission: 'So that you can be heard in video sessions.',
      },
    ],
    ...(settings ? [['@config-plugins/react-native-branch', { apiKey: settings.branchKey }] as [string, object]] : []),
  ],
  // What screens share does not load with the start of the browser's app (see metro.config.js).
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
};

export default withIosProject(withAndroidProject(config));
