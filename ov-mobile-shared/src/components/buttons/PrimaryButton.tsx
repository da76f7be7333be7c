import { ActivityIndicator, View } from 'react-native';
import { type Color, colorOf } from '../../styles/colors';
import { responsive } from '../../styles/responsive';
import { mediaTexts } from '../../styles/text';
import { type Glyph, glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

export type PrimaryButtonProps = {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  bgColor?: Color;
  textColor?: Color;
  size?: number;
  color?: Color;
  arrowIcon?: boolean;
  testId?: string;
} & (Glyph<'iconName'> | { iconName?: undefined; type?: undefined });

export function PrimaryButton({
  text,
  onPress,
  disabled = false,
  isLoading = false,
  bgColor,
  textColor = 'white',
  size,
  color,
  arrowIcon = false,
  testId,
  iconName,
  type,
}: PrimaryButtonProps) {
  const ink = disabled ? 'primaryText' : textColor;
  const ground = colorOf(bgColor ?? (disabled ? 'mainBlue20' : 'mainBlue'));
  return (
    <Press
      testId={testId}
      disabled={disabled}
      onPress={() => onPress?.()}
      aria-label={text}
      aria-busy={isLoading}
      style={[disabled ? buttonStyles.startButtonDisable : buttonStyles.startButton, { backgroundColor: ground }]}
    >
      {isLoading ? (
        <ActivityIndicator color={colorOf(disabled ? ink : 'white')} style={buttonStyles.spinner} />
      ) : (
        <View style={[buttonStyles.contentWrap, (iconName || arrowIcon) && { paddingHorizontal: 56 }]}>
          {iconName && (
            <View style={[buttonStyles.btnIcon, { left: 24 }]}>
              <Icon {...glyph(iconName, type)} size={size} color={disabled ? ink : (color ?? 'white')} />
            </View>
          )}
          <Text style={buttonStyles.buttonText} color={ink}>
            {text}
          </Text>
          {arrowIcon && (
            <View style={[buttonStyles.btnIcon, { right: 24 }]}>
              <Icon type="AntDesign" name="arrowright" color={disabled ? ink : 'white'} />
            </View>
          )}
        </View>
      )}
    </Press>
  );
}

export const buttonStyles = responsive(
  {
    startButton: { width: '100%', minHeight: 64, borderRadius: 8, justifyContent: 'center' },
    startButtonDisable: { width: '100%', minHeight: 64, borderRadius: 8, justifyContent: 'center' },
    contentWrap: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8 },
    btnIcon: { position: 'absolute' },
    spinner: { alignSelf: 'center' },
    buttonText: { ...mediaTexts.manropeBold, ...mediaTexts.buttonTextL, flex: 1, textAlign: 'center' },
  },
  [414, { buttonText: mediaTexts.buttonTextM }],
  [375, { startButton: { minHeight: 60 }, startButtonDisable: { minHeight: 60 } }],
  [320, { startButton: { minHeight: 54 }, startButtonDisable: { minHeight: 54 }, buttonText: mediaTexts.buttonTextS }],
);
