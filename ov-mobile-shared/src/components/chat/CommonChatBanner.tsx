import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Color, colorOf, colors } from '../../styles/colors';
import { type Glyph, glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type CommonChatBannerProps = Glyph<'iconName', 'iconType'> & {
  /** From the lower left to the upper right. */
  gredientColor1: Color;
  gredientColor2: Color;
  iconColor: Color;
  mainText: ReactNode;
  subText?: string;
  /** Something lies behind it. */
  nextIcon?: boolean;
  onPress?: () => void;
};

/** What matters now, above the messages of a chat. */
export function CommonChatBanner(props: CommonChatBannerProps) {
  const { gredientColor1, gredientColor2, iconColor, iconName, iconType, mainText, subText, nextIcon, onPress } = props;
  const [from, to] = [colorOf(gredientColor1), colorOf(gredientColor2)];
  const look = [styles.banner, { backgroundImage: `linear-gradient(to top right, ${from}, ${to})` }];
  const content = (
    <>
      <View style={styles.tile}>
        <Icon {...glyph(iconName, iconType)} size={24} color={iconColor} />
      </View>
      <View style={styles.words}>
        <Text face="manropeBold" size="cardName" color="white">
          {mainText}
        </Text>
        {subText && (
          <Text size="small" color="white">
            {subText}
          </Text>
        )}
      </View>
      {nextIcon && <Icon name="chevron-right" size={26} color="white" />}
    </>
  );
  return onPress ? (
    <Press onPress={onPress} style={look}>
      {content}
    </Press>
  ) : (
    <View style={look}>{content}</View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    marginHorizontal: 16,
    marginVertical: 8,
    padding: 12,
    borderRadius: 12,
  },
  tile: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  words: { flex: 1 },
});
