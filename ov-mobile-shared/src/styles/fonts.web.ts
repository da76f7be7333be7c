import { Asset } from 'expo-asset';

const files = {
  'Manrope-ExtraBold': require('../assets/fonts/Manrope-ExtraBold.ttf'),
  'Manrope-Bold': require('../assets/fonts/Manrope-Bold.ttf'),
  'Manrope-Medium': require('../assets/fonts/Manrope-Medium.ttf'),
  'Manrope-Regular': require('../assets/fonts/Manrope-Regular.ttf'),
  'Manrope-Light': require('../assets/fonts/Manrope-Light.ttf'),
  'SourceSerifPro-Black': require('../assets/fonts/SourceSerifPro-Black.ttf'),
  'SourceSerifPro-Bold': require('../assets/fonts/SourceSerifPro-Bold.ttf'),
  'SourceSerifPro-SemiBold': require('../assets/fonts/SourceSerifPro-SemiBold.ttf'),
  'SourceSerifPro-Regular': require('../assets/fonts/SourceSerifPro-Regular.ttf'),
  'Roboto-Regular': require('../assets/fonts/Roboto-Regular.ttf'),
  'Roboto-Bold': require('../assets/fonts/Roboto-Bold.ttf'),
  'Roboto-Italic': require('../assets/fonts/Roboto-Italic.ttf'),
  'Roboto-BoldItalic': require('../assets/fonts/Roboto-BoldItalic.ttf'),
  'OpenSans-Regular': require('../assets/fonts/OpenSans-Regular.ttf'),
  AntDesign: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/AntDesign.ttf'),
  Entypo: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Entypo.ttf'),
  Feather: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Feather.ttf'),
  SimpleLineIcons: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/SimpleLineIcons.ttf'),
};

/** The faces of the first screens. The browser fetches any other one when a text first needs it. */
const START = ['Manrope-Regular', 'Manrope-Medium', 'Manrope-Bold', 'SourceSerifPro-Bold'];

const sheet = document.createElement('style');
sheet.textContent = Object.entries(files)
  .map(([name, file]) => `@font-face { font-family: "${name}"; src: url("${Asset.fromModule(file).uri}"); }`)
  .join('\n');
document.head.append(sheet);
for (const name of START) document.fonts.load(`1em "${name}"`).catch(() => {}); // the text then shows in another face
