import type { Count, WeekEntry } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import type { PictureName } from 'ov-mobile-shared/src/components/pictures/pictures';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { StyleSheet, View } from 'react-native';

/** What stands behind a figure of the week. */
export type Drawer =
  'planDrawer' | 'bodyMindDrawer' | 'activitiesDrawer' | 'appointmentDrawer' | 'groupsDrawer' | 'chatbotDrawer';

export const drawerPictures: Record<Drawer, PictureName> = {
  planDrawer: 'PlanSundayCheckIn',
  bodyMindDrawer: 'BrainMindandBody',
  activitiesDrawer: 'activities',
  appointmentDrawer: 'appointments',
  groupsDrawer: 'group-sessions',
  chatbotDrawer: 'chatbots',
};

const completed = ({ completedCount, totalCount }: Count) => `${completedCount} of ${totalCount} completed`;

/** A week in figures. Each leads to what stands behind it. */
export function Summaries({ week, onOpen }: { week: WeekEntry; onOpen: (drawer: Drawer) => void }) {
  const rows: [title: string, text: string, drawer: Drawer, isThere?: boolean][] = [
    ['Plan', completed(week.planCount), 'planDrawer'],
    ['Mind & body', `${week.mindAndBodyCount}% positive`, 'bodyMindDrawer', !!week.mindAndBody],
    ['Activities', `${week.activityCount} check-ins`, 'activitiesDrawer', !!week.activity],
    ['Appointments', completed(week.appointmentCount), 'appointmentDrawer'],
    ['Group sessions', `${week.groupSessionCount} attended`, 'groupsDrawer'],
    ['Chatbots', completed(week.chatBotCount), 'chatbotDrawer'],
  ];
  return (
    <View style={styles.rows}>
      {rows.map(
        ([title, text, drawer, isThere = true]) =>
          isThere && (
            <Card key={drawer} onPress={() => onOpen(drawer)}>
              <View style={styles.row}>
                <Entry title={title} text={text} end={<Picture name={drawerPictures[drawer]} size={64} />} />
              </View>
            </Card>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 12, marginTop: 24 }, row: { marginVertical: -4 } });
