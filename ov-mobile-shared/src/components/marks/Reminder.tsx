import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { type Glyph, glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type ReminderProps = Glyph<'icon'> & {
  /** May hold a `Countdown`. */
  title: ReactNode;
  text?: string;
  /** Pink, not blue. */
  isWarning?: boolean;
  onPress?: () => void;
  testId?: string;
};

/** What matters now, above everything else on the page: a session that is about to start. */
export function Reminder({ icon, type, title, text, isWarning = false, onPress, testId }: ReminderProps) {
  const content = (
    <>
      <View style={styles.tile}>
        <Icon {...glyph(icon, type)} size={24} color={isWarning ? 'mainPink' : 'primaryIcon'} />
      </View>
      <View style={styles.words}>
        <Text face="manropeBold" size="cardName" color="white">
          {title}
        </Text>
        {text && (
          <Text size="small" color="white">
            {text}
          </Text>
        )}
      </View>
      {onPress && <Icon name="chevron-right" size={26} color="white" />}
    </>
  );
  const style = [styles.reminder, isWarning && { backgroundColor: colors.mainPink }];
  return onPress ? (
    <Press testId={testId} onPress={onPress} style={style}>
      {content}
    </Press>
  ) : (
    <View testID={testId} style={style}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  reminder: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.mainBlue,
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
