import type { Id } from 'ov-mobile-shared/src/api/records';
import { LiveEducationCard } from 'ov-mobile-shared/src/components/library/LiveEducationCard';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { ListPage } from 'ov-mobile-shared/src/components/page/ListPage';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { isEntryId } from 'ov-mobile-shared/src/library/content';
import { useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectProfile } from '../../store/profile/connector';

const useRead = connectProfile(({ profile }) => ({
  markers: profile.markAsCompleted,
  hasFailed: profile.failed.markAsCompleted,
}));

/** Each card asks for its article, so they come in steps: more than can be seen at first, and then some more. */
const STEP = 12;

export function EducationReadDetailsScreen({ navigation }: ScreenProps) {
  const { markers, hasFailed, fetchEducationMarkers } = useRead();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [count, setCount] = useState(STEP);
  const ids = markers.map(({ slug }) => slug).filter(isEntryId);

  const openArticle = (contentSlug: Id) =>
    navigation.navigate(Screens.EDUCATIONAL_CONTENT_PIECE, {
      contentSlug,
      category: { categoryName: 'No Category' },
      topic: { name: 'No Topic' },
    });
  return (
    <ListPage
      onBack={navigation.goBack}
      intro={
        <View style={{ gap: 8, marginBottom: 24 }}>
          <Text role="heading" face="manropeBold" size="pageTitle">
            Read Education Articles
          </Text>
          {ids.length > 0 && <Text color="mediumContrast">{`${ids.length} read articles`}</Text>}
        </View>
      }
      rows={ids.slice(0, count)}
      keyExtractor={(id, index) => `${index} ${id}`}
      renderItem={({ item }) => <LiveEducationCard entryId={item} openArticle={openArticle} />}
      nextPage={count < ids.length ? 'there' : undefined}
      onNextPage={() => setCount(count + STEP)}
      status={hasFailed ? 'failed' : hasFailed === undefined ? 'loading' : undefined}
      isRefreshing={isRefreshing}
      onRefresh={() => {
        setIsRefreshing(true);
        fetchEducationMarkers(() => setIsRefreshing(false));
      }}
      skeleton={<ContentLoader type="chat" numItems={4} />}
      empty={
        <EmptyState
          picture="no-articles"
          title="No read articles"
          text="You haven't read any articles. Check some learning content in the learning library section"
          buttonText="Open Learning Library"
          onPress={() => navigation.navigate(Screens.SECTION_LIST_SCREEN)}
        />
      }
    />
  );
}
