import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { type Color, colors } from 'ov-mobile-shared/src/styles/colors';
import { faces, sizes } from 'ov-mobile-shared/src/styles/text';
import { View } from 'react-native';
import { Sample } from './parts';

const names = <T extends object>(table: T) => Object.keys(table) as (keyof T)[];

export function TextPage() {
  return (
    <>
      <Sample name="Faces">
        {names(faces).map((face) => (
          <Text key={face} face={face} size="TextH4">
            {face}
          </Text>
        ))}
      </Sample>
      <Sample name="Sizes">
        {names(sizes).map((size) => (
          <Text key={size} size={size}>
            {size} {sizes[size].fontSize}
          </Text>
        ))}
      </Sample>
      <Sample name="Colours">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {names(colors).map((color: Color & keyof typeof colors) => (
            <View key={color} style={{ width: 96 }}>
              <View
                style={{
                  height: 40,
                  borderRadius: 8,
                  borderWidth: 1,
                  borderColor: colors.borderColor,
                  backgroundColor: colors[color],
                }}
              />
              <Text size="overlineTextS" color="mediumContrast" style={{ letterSpacing: 0 }}>
                {color}
              </Text>
            </View>
          ))}
        </View>
      </Sample>
    </>
  );
}
