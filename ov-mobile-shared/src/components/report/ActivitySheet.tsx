import { StyleSheet, View } from 'react-native';
import type { RecentActivity } from '../../api/records';
import { ACTIVITY_ACTION_TYPES } from '../../constants/activities';
import { formatTime, getDurationText } from '../../services/times';
import { Avatar } from '../avatar/Avatar';
import { Details } from '../rows/Details';
import { Entry } from '../rows/Entry';
import { BottomSheet } from '../sheet/BottomSheet';
import { Text } from '../text/Text';

interface ActivitySheetProps {
  /** Stays while the sheet closes. */
  activity?: RecentActivity;
  isOpen: boolean;
  onClosed: () => void;
}

const DATE = 'MMMM DD, YYYY';

/** What is known of one activity. */
export function ActivitySheet({ activity, isOpen, onClosed }: ActivitySheetProps) {
  if (!activity) return null;
  const { activityActionType, activityDetail, activityTime, activityType, referenceText } = activity;
  const { name, designation, profilePicture, serviceName, serviceDuration, startText, endText } = activityDetail ?? {};
  const time = (text: string) => formatTime(text, 'h:mm a');
  const rows: [string, string][] = [];
  if (serviceName && typeof serviceDuration === 'number')
    rows.push([serviceName, serviceDuration ? `${getDurationText(serviceDuration)} session` : ' ']);
  if (startText && endText) rows.push([formatTime(startText, DATE), `${time(startText)} -${time(endText)}`]);
  const person = activityType === 'LOGIN' ? '' : name || referenceText || '';

  return (
    <BottomSheet isOpen={isOpen} onClosed={onClosed} title={ACTIVITY_ACTION_TYPES[activityActionType] ?? 'Activity'}>
      <Text color="mediumContrast" center style={styles.time}>
        {formatTime(activityTime, `${DATE} hh:mm a`)}
      </Text>
      <View style={styles.content}>
        {rows.length > 0 && <Details rows={rows} />}
        {(person || name || profilePicture) && (
          <Entry
            start={(name || profilePicture) && <Avatar user={{ name, profilePicture }} size={48} />}
            title={person}
            text={activityType === 'LOGIN' ? undefined : designation}
          />
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ time: { marginBottom: 16 }, content: { gap: 16 } });
