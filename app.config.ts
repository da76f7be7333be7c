import type { ExpoConfig } from 'expo/config';
import './ov-mobile-shared/src/constants/settings.ts'; // a missing setting ends the build here

const icons = '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts';
const fonts = [
  './ov-mobile-shared/src/assets/fonts',
  ...['AntDesign', 'Entypo', 'Feather', 'SimpleLineIcons'].map((name) => `${icons}/${name}.ttf`),
];

const config: ExpoConfig = {
  name: 'Orvanta',
  slug: 'orvanta-health-mobile',
  version: '1.0.0',
  scheme: 'orvanta',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'com.orvanta.health' },
  ios: {
    bundleIdentifier: 'com.orvanta.health',
    infoPlist: { NSPhotoLibraryUsageDescription: 'To pick pictures for your profile and chats.' },
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    'expo-asset',
    'expo-calendar',
    ['expo-font', { fonts }],
    'expo-image',
    'expo-notifications',
    'expo-secure-store',
    'expo-splash-screen',
    'expo-status-bar',
    '@react-native-community/datetimepicker',
    'react-native-email-link',
    ['react-native-permissions', { iosPermissions: ['Camera', 'Microphone', 'Notifications', 'PhotoLibrary'] }],
    ['onesignal-expo-plugin', { mode: 'development' }],
    [
      'opentok-react-native',
      {
        cameraPermission: 'For video sessions, and to take pictures for your profile and chats.',
        microphonePermission: 'So that you can be heard in video sessions.',
      },
    ],
  ],
  experiments: { reactCompiler: true },
};

export default config;
