import { useFocusEffect } from '@react-navigation/native';
import type { GroupSummary } from 'ov-mobile-shared/src/api/records';
import { CommonSegmentHeader } from 'ov-mobile-shared/src/components/headers/CommonSegmentHeader';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { ListPage } from 'ov-mobile-shared/src/components/page/ListPage';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { useCallback, useRef, useState } from 'react';
import { useOpenLiveChat } from '../../flows/liveChat';
import { ask } from '../../services/ask';
import { ORVANTA_HELP_EMAIL } from '../../services/constants/contacts';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useScreenData } from '../../services/useScreenData';
import { useMember } from '../../store/auth/connector';
import { groupConnection } from '../../store/connections/groupConnection';
import { CommonGroupCard } from './CommonGroupCard';

export type AllGroupsParams = { fromOnboardFlow?: boolean } | undefined;

type Segment = 'allGroups' | 'myGroups';
const segments = [
  { title: 'All groups', segmentId: 'allGroups' },
  { title: 'My groups', segmentId: 'myGroups' },
] as const;

const empty = {
  allGroups: {
    title: 'No Groups Available',
    text: `We don’t have any groups available at the moment. If you’d like to learn more about future groups, reach out to your matchmaker or email ${ORVANTA_HELP_EMAIL}.`,
  },
  myGroups: {
    title: 'You haven’t joined any groups',
    text: `When you sign up for groups, they will be listed here. If your group is not listed here, reach out to your matchmaker or email ${ORVANTA_HELP_EMAIL}.`,
  },
};

/** All groups that anybody may join, and those of the member. */
export function AllGroupsScreen({ route, navigation }: ScreenProps<AllGroupsParams>) {
  const { userId } = useMember();
  const openLiveChat = useOpenLiveChat();
  const [segment, setSegment] = useState<Segment>('allGroups');
  const {
    data: groups = [],
    status,
    isRefreshing,
    loadAgain,
  } = useScreenData(() => ask(() => ProfileService.getAllGroup(userId, true)));

  // Whoever comes back begins with all groups again.
  const choose = useRef<(segment: Segment) => void>(undefined);
  useFocusEffect(useCallback(() => choose.current?.('allGroups'), []));

  const open = (group: GroupSummary) =>
    group.joinedGroup
      ? openLiveChat(groupConnection(group))
      : navigation.navigate(Screens.GROUP_DETAIL_SCREEN, { channelUrl: group.channelUrl });
  return (
    <ListPage
      title="Support groups"
      onBack={() => (route.params?.fromOnboardFlow ? navigation.replace(Screens.TAB_VIEW) : navigation.goBack())}
      top={
        <CommonSegmentHeader
          segments={segments}
          segmentChanged={setSegment}
          setTabControl={(setActiveTab) => {
            choose.current = setActiveTab;
          }}
        />
      }
      list={segment}
      rows={segment === 'allGroups' ? groups : groups.filter(({ joinedGroup }) => joinedGroup)}
      keyExtractor={({ channelUrl }) => channelUrl}
      renderItem={({ item }) => <CommonGroupCard totalMembers groupDetails={item} onPress={() => open(item)} />}
      status={status}
      skeleton={<ContentLoader type="picture" numItems={3} />}
      empty={<EmptyState picture="no-groups" {...empty[segment]} />}
      onRefresh={loadAgain}
      isRefreshing={isRefreshing}
    />
  );
}
