/*
 * Draws one check-in as a card: the activity's name, date and picture on top, then a pleasure
 * score and an answer on alignment. The score picks one pair of colors that its badge and label
 * share. The alignment is first reduced to true, false or undefined, and that one value drives the
 * sign, the words and their color.
 */
import type { WeekEntry } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { colorOf } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';
import { AnswerSign } from '../../parts/AnswerSign';
import { mediaPicture } from '../../parts/pictures';

/**
 * Taken from the week's entry, so it follows changes there. NonNullable strips the optional steps
 * before the element type of the list can be read.
 */
type CheckIn = NonNullable<NonNullable<WeekEntry['activity']>['activityCheckIns']>[number];

/** How an activity felt. */
export function ActivityCheckInCard({ checkIn }: { checkIn: CheckIn }) {
  const { activity, checkInDate, aligned } = checkIn;
  // A missing score becomes 0, which takes the lower color pair and leaves the badge empty instead
  // of printing a zero.
  const pleasure = checkIn.pleasure ?? 0;
  // Without a picture the end of the entry stays empty.
  const picture = mediaPicture(activity.icon);
  // The limit is above 5: a 5 still gets the secondary pair, a 6 the success pair. The const
  // tuples keep the color names as literal types, which a plain string array would lose.
  const [color, ground] =
    pleasure > 5 ? (['successText', 'successBG'] as const) : (['secondaryText', 'secondaryColorBG'] as const);
  const answer = aligned === 'POSITIVE' ? true : aligned === 'NEGATIVE' ? false : undefined;
  return (
    <Card>
      <Entry
        title={activity.name}
        text={`Checked in ${formatTime(checkInDate, 'MMMM D')}`}
        end={picture && <PlatformImage source={picture} fit="contain" style={styles.picture} />}
      />
      <View style={styles.felt}>
        <View style={styles.pair}>
          <View style={[styles.badge, { backgroundColor: colorOf(ground) }]}>
            <Text face="manropeBold" size="note" color={color} maxFontSizeMultiplier={1.3}>
              {pleasure || ''}
            </Text>
          </View>
          <Text size="note" color={color}>
            Pleasure
          </Text>
        </View>
        <View style={styles.pair}>
          <AnswerSign answer={answer} />
          <Text size="note" color={answer ? 'successText' : 'mediumContrast'}>
            {answer ? 'Aligned' : answer === false ? 'Not aligned' : "I'm not sure"}
          </Text>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { width: 64, height: 64 },
  felt: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  pair: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: { minWidth: 32, minHeight: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
});
