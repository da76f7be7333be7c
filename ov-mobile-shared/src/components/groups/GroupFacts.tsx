import { View } from 'react-native';
import type { GroupMeeting } from '../../api/records';
import { getTimeFromMilitaryStamp } from '../../services/times';
import { Facts, SignedText } from '../rows/Facts';

interface GroupFactsProps {
  meetings?: readonly GroupMeeting[] | null;
  isAnonymous?: boolean;
}

/** When a group meets first in the week, and whether its members know each other's names. */
export function GroupFacts({ meetings, isAnonymous = false }: GroupFactsProps) {
  const first = meetings?.[0];
  return <Facts facts={[first && timeOf(first), isAnonymous && 'Anonymous group']} />;
}

/** How many belong to a group, under what else there is to say of it. */
export const GroupSize = ({ count }: { count?: number }) => (
  <View style={{ marginTop: 8 }}>
    <SignedText name="users" text={`${count} group members`} />
  </View>
);

const timeOf = ({ day, meetingStartTime, meetingEndTime }: GroupMeeting) =>
  `${day} ${hourOf(meetingStartTime)}-${hourOf(meetingEndTime)}`;

const hourOf = (stamp: GroupMeeting['meetingStartTime']) => getTimeFromMilitaryStamp(stamp).desc.replace(' ', '\u00a0');
