import { memo } from 'react';
import type { Key } from '../../api/records';
import { getAvatar } from '../../services/avatars';
import { Avatar } from '../avatar/Avatar';
import { Card } from '../cards/Card';
import { Entry } from '../rows/Entry';

interface CommonMemberCardProps {
  member: { name?: string; profilePicture?: Key | null; userType?: string };
  /** Leads to their profile, where there is one to see. */
  onPress?: () => void;
}

const ROLES: Record<string, string> = { PRACTITIONER: 'Provider', MATCH_MAKER: 'Match Maker' };

/** Somebody of a group. */
export const CommonMemberCard = memo(function MemberCard({ member, onPress }: CommonMemberCardProps) {
  const { name = '', profilePicture, userType = '' } = member;
  return (
    <Card onPress={onPress}>
      <Entry
        start={<Avatar user={{ name, profilePicture: getAvatar({ profilePicture }) }} size={48} />}
        title={name}
        text={ROLES[userType] ?? 'Member'}
        chevron={!!onPress}
      />
    </Card>
  );
});
