import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { type Color, colorOf } from '../../styles/colors';
import { responsive } from '../../styles/responsive';
import { mediaTexts } from '../../styles/text';
import { type Glyph, glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type Look = { ground: Color; ink: Color; edge?: Color };

/** `second` stands beside the main button, `light` in a card, `bad` ends or deletes something. */
const looks = {
  main: { ground: 'mainBlue', ink: 'white' },
  second: { ground: 'primaryColorBG', ink: 'primaryText', edge: 'mainBlue40' },
  light: { ground: 'primaryColorBG', ink: 'primaryText' },
  bad: { ground: 'white', ink: 'errorText', edge: 'errorText' },
} satisfies Record<string, Look>;

export type PrimaryButtonProps = {
  text: string;
  /** Begins with the text, and tells the button from others of the same words. */
  label?: string;
  /** Named, its icon stands beside the words. */
  look?: keyof typeof looks;
  /** Lower, as one of several on a page. */
  inCard?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  /** It takes money, agrees to something, or is `bad`: see `Press`. */
  isFinal?: boolean;
  /** Whether what it switches is on. */
  isOn?: boolean;
  bgColor?: Color;
  textColor?: Color;
  size?: number;
  color?: Color;
  arrowIcon?: boolean;
  capitals?: boolean;
  testId?: string;
} & (Glyph<'iconName'> | { iconName?: undefined; type?: undefined });

export function PrimaryButton(props: PrimaryButtonProps) {
  const {
    text,
    label = text,
    look,
    inCard = false,
    onPress,
    disabled = false,
    isLoading = false,
    isOn,
    isFinal = look === 'bad',
    testId,
  } = props;
  const { bgColor, textColor, iconName, type, size, color, arrowIcon = false, capitals } = props;
  const { ground, ink: inkOfLook, edge }: Look = looks[look ?? 'main'];
  const ink = disabled ? 'primaryText' : (textColor ?? inkOfLook);
  const isInRow = !!look || inCard;
  return (
    <Press
      testId={testId}
      disabled={disabled}
      onPress={() => onPress?.()}
      aria-label={label}
      aria-busy={isLoading}
      isOn={isOn}
      isFinal={isFinal}
      style={[
        disabled ? buttonStyles.startButtonDisable : buttonStyles.startButton,
        inCard && { minHeight: 48 },
        edge && !disabled && { borderWidth: 1, borderColor: colorOf(edge) },
        { backgroundColor: colorOf(bgColor ?? (disabled ? 'mainBlue20' : ground)) },
      ]}
    >
      {isLoading ? (
        <ActivityIndicator aria-hidden color={colorOf(disabled ? ink : inkOfLook)} style={buttonStyles.spinner} />
      ) : (
        <View
          style={[
            buttonStyles.contentWrap,
            isInRow ? styles.inRow : (iconName || arrowIcon) && { paddingHorizontal: 56 },
            inCard && styles.inCard,
          ]}
        >
          {iconName && (
            <View style={!isInRow && [buttonStyles.btnIcon, { left: 24 }]}>
              <Icon {...glyph(iconName, type)} size={size ?? (isInRow ? 22 : 24)} color={color ?? ink} />
            </View>
          )}
          <Text
            style={[
              buttonStyles.buttonText,
              isInRow && styles.besideIcon,
              inCard && styles.close,
              capitals && styles.capitals,
            ]}
            color={ink}
          >
            {text}
          </Text>
          {arrowIcon && (
            <View style={!isInRow && [buttonStyles.btnIcon, { right: 24 }]}>
              {isInRow ? (
                <Icon name="arrow-right" size={22} color={ink} />
              ) : (
                <Icon type="AntDesign" name="arrowright" color={ink} />
              )}
            </View>
          )}
        </View>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  inRow: { paddingHorizontal: 10 },
  besideIcon: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' },
  // Two of them fit beside each other.
  inCard: { gap: 6, paddingHorizontal: 6 },
  close: { letterSpacing: 0.1 },
  capitals: { textTransform: 'uppercase' },
});

export const buttonStyles = responsive(
  {
    startButton: { width: '100%', minHeight: 64, borderRadius: 8, justifyContent: 'center' },
    startButtonDisable: { width: '100%', minHeight: 64, borderRadius: 8, justifyContent: 'center' },
    contentWrap: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      paddingHorizontal: 16,
      paddingVertical: 8,
    },
    btnIcon: { position: 'absolute' },
    spinner: { alignSelf: 'center' },
    buttonText: { ...mediaTexts.manropeBold, ...mediaTexts.buttonTextL, flex: 1, textAlign: 'center' },
  },
  [414, { buttonText: mediaTexts.buttonTextM }],
  [375, { startButton: { minHeight: 60 }, startButtonDisable: { minHeight: 60 } }],
  [320, { startButton: { minHeight: 54 }, startButtonDisable: { minHeight: 54 }, buttonText: mediaTexts.buttonTextS }],
);
