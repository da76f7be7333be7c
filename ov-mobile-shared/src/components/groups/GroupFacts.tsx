import type { Meeting } from '../../api/records';
import { getTimeFromMilitaryStamp } from '../../services/times';
import { Facts } from '../rows/Facts';

interface GroupFactsProps {
  meetings?: readonly Meeting[];
  isAnonymous?: boolean;
}

/** When a group meets first in the week, and whether its members know each other's names. */
export function GroupFacts({ meetings = [], isAnonymous = false }: GroupFactsProps) {
  const [first] = meetings;
  return <Facts facts={[first && timeOf(first), isAnonymous && 'Anonymous group']} />;
}

const timeOf = ({ day, meetingStartTime, meetingEndTime }: Meeting) =>
  `${day} ${getTimeFromMilitaryStamp(meetingStartTime).desc}-${getTimeFromMilitaryStamp(meetingEndTime).desc}`;
