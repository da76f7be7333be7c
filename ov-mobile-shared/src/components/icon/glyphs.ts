import AntDesign from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/AntDesign.json';
import Entypo from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/Entypo.json';
import Feather from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/Feather.json';
import SimpleLineIcons from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/SimpleLineIcons.json';

/** Each set's glyphs by name. A new set also needs its font: in `styles/fonts.web.ts` and in app.config.ts. */
export const glyphs = {
  AntDesign: {
    ...AntDesign,
    // The set has renamed these.
    arrowright: AntDesign['arrow-right'],
    closecircleo: AntDesign['close-circle'],
    minuscircle: AntDesign['minus-circle'],
    pluscircle: AntDesign['plus-circle'],
    rightcircle: AntDesign['right-circle'],
  },
  Entypo,
  Feather,
  SimpleLineIcons,
};

export type IconType = keyof typeof glyphs;

/** A glyph's name and its set, under the property names that a component gives them. Feather is the set to fall back on. */
export type Glyph<Name extends string = 'name', Type extends string = 'type'> = {
  [Set in IconType]: Record<Name, keyof (typeof glyphs)[Set]> &
    (Set extends 'Feather' ? Partial<Record<Type, Set>> : Record<Type, Set>);
}[IconType];

/** The same under the names that an icon takes. */
export const glyph = (name: string, type?: IconType) => ({ name, type }) as Glyph;
