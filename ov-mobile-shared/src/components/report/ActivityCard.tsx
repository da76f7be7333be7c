import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RecentActivity } from '../../api/records';
import { accents } from '../../styles/colors';
import { Card } from '../cards/Card';
import type { Glyph } from '../icon/glyphs';
import { Bubble } from '../marks/Bubble';
import { Entry } from '../rows/Entry';
import { Text } from '../text/Text';
import { getFormattedActivity } from './reportTexts';

const icons: Partial<Record<RecentActivity['activityType'], Glyph>> = {
  LOGIN: { name: 'log-in' },
  CONTENT: { name: 'book-open' },
  CONVERSATION: { name: 'message-circle' },
  DCT: { name: 'pie-chart' },
};

type ShownActivity = Pick<
  RecentActivity,
  'activityType' | 'activityDescription' | 'referenceText' | 'activityTimeDifference'
>;

/** Something that a member has done. */
export function ActivityCard({ activity, button }: { activity: ShownActivity; button?: ReactNode }) {
  return (
    <Card>
      <Entry
        start={<Bubble {...(icons[activity.activityType] ?? { name: 'activity' })} />}
        title={getFormattedActivity(activity)}
        small={activity.activityTimeDifference}
        lines={2}
        button={button}
      />
    </Card>
  );
}

export function RiskTag({ title }: { title: string }) {
  return (
    <Card flush>
      <View style={styles.tag}>
        <Text face="manropeBold" size="entryTitle" numberOfLines={2}>
          {title}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ tag: { padding: 16, borderLeftWidth: 4, borderColor: accents.riskTag } });
