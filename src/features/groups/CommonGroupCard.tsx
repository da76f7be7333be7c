import type { GroupSummary } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { GroupFacts, GroupSize } from 'ov-mobile-shared/src/components/groups/GroupFacts';
import { groupPicture } from 'ov-mobile-shared/src/components/groups/groupPicture';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { RenderTextChipComponent } from 'ov-mobile-shared/src/components/marks/RenderTextChipComponent';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useLines } from 'ov-mobile-shared/src/components/text/useLines';
import { valueExists } from 'ov-mobile-shared/src/services/lists';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

interface CommonGroupCardProps {
  groupDetails: Partial<GroupSummary>;
  onPress?: () => void;
  /** Shows how many have joined. */
  totalMembers?: boolean;
}

export const CommonGroupCard = memo(function GroupCard({ groupDetails, onPress, totalMembers }: CommonGroupCardProps) {
  const { name, groupImage, joinedGroup, groupTags, groupDescription, joinedMembersCount } = groupDetails;
  const lines = useLines();
  return (
    <Card flush onPress={onPress}>
      <PlatformImage source={groupPicture(groupImage)} style={styles.picture} />
      {joinedGroup && (
        <View style={styles.joined}>
          <Icon name="check" size={16} color="successText" />
          <Text face="manropeBold" size="small" color="successText">
            Joined
          </Text>
        </View>
      )}
      <View style={styles.text}>
        <Text face="manropeBold" size="entryTitle">
          {name}
        </Text>
        <GroupFacts meetings={groupDetails.meetings} isAnonymous={groupDetails.isGroupAnonymous} />
        {!!groupTags?.length && <RenderTextChipComponent renderList={groupTags} edge={16} />}
        {valueExists(groupDescription) && (
          <Text size="note" color="mediumContrast" numberOfLines={lines(3)} style={styles.description}>
            {groupDescription}
          </Text>
        )}
        {totalMembers && <GroupSize count={joinedMembersCount} />}
      </View>
    </Card>
  );
});

const styles = StyleSheet.create({
  picture: { width: '100%', height: 160, backgroundColor: colors.highContrastBG },
  joined: {
    position: 'absolute',
    top: 12,
    left: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingLeft: 8,
    paddingRight: 12,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  text: { gap: 4, padding: 16 },
  description: { marginTop: 6 },
});
