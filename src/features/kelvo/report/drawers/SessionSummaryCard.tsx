/*
 * Draws a session as a card with its name on one line and, if a time is given, a colored band
 * below it. The time arrives as finished text, so formatting is up to the caller.
 */
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';

/**
 * The name must be passed but may be undefined, which leaves the title blank. Without onPress, the
 * card is handed no action.
 */
type SessionSummaryCardProps = { mainTitle: string | undefined; scheduleTime?: string; onPress?: () => void };

/** A session by its name, and when it is to be. */
export const SessionSummaryCard = ({ mainTitle, scheduleTime, onPress }: SessionSummaryCardProps) => (
  <Card flush onPress={onPress}>
    <Text face="manropeBold" size="cardName" numberOfLines={1} style={styles.title}>
      {mainTitle}
    </Text>
    {scheduleTime && (
      <View style={styles.time}>
        <Text face="manropeMedium" size="small" color="white">
          {scheduleTime}
        </Text>
      </View>
    )}
  </Card>
);

/**
 * Title and band each carry their own padding, so the band's color can fill its full width.
 */
const styles = StyleSheet.create({
  title: { padding: 16 },
  time: {
    minHeight: 52,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.mainPink,
  },
});
