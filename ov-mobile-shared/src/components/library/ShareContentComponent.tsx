import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { Id } from '../../api/records';
import { accents, type Color } from '../../styles/colors';
import { Avatar } from '../avatar/Avatar';
import { GradientButton } from '../buttons/GradientButton';
import { Card } from '../cards/Card';
import { SliderSearch } from '../headers/SliderSearch';
import { Icon } from '../icon/Icon';
import { EmptyState } from '../marks/EmptyState';
import { column } from '../page/column';
import { Page } from '../page/Page';
import { Entry } from '../rows/Entry';
import { Text } from '../text/Text';

/** An article or a connection. */
export interface ShareListItem {
  title: string;
  subtitle?: string | null;
  slug: Id;
  avatar?: string;
  colorCode?: Color;
  contentShared: boolean;
}

type ShareContentProps = {
  data: readonly ShareListItem[];
  isLoading: boolean;
  /** Members choose articles for themselves. */
  assigningSelf: boolean;
  /** An article is chosen, and `data` are connections to share it with. */
  educationSelected: boolean;
  /** What was chosen before: an article with its duration, or a person. */
  selection?: { title: string; subtitle?: string; duration?: string; avatar?: string; colorCode?: Color };
  shareContent: (item: ShareListItem) => void;
  goBack: () => void;
};

const all: { query?: string } = {};

/** Shares articles: with oneself, one article with several people, or several articles with one. */
export function ShareContentComponent(props: ShareContentProps) {
  const { data, isLoading, assigningSelf, educationSelected, selection, shareContent, goBack } = props;
  const [{ query = '' }, setQuery] = useState(all);
  const wanted = query.trim().toLowerCase();
  const label = assigningSelf ? (['ASSIGN', 'ASSIGNED'] as const) : (['SHARE', 'SHARED'] as const);
  return (
    <Page
      isLoading={isLoading}
      scroll={false}
      header={
        <SliderSearch
          options={{
            screenTitle: assigningSelf ? 'Assign Content' : 'Share Content',
            searchFieldPlaceholder: educationSelected ? 'Search Connections' : 'Search Education Content',
            listItems: all,
            filter: (_, text) => ({ query: text }),
            showBack: true,
            backClicked: goBack,
          }}
          propagate={setQuery}
        />
      }
    >
      <FlatList
        data={data.filter(({ title }) => title.toLowerCase().includes(wanted))}
        keyExtractor={({ slug }) => slug}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[column, styles.list]}
        ListEmptyComponent={
          isLoading ? undefined : (
            <EmptyState
              picture="no-articles"
              title={educationSelected ? 'No Active Connection Found' : 'No Content to be shared'}
            />
          )
        }
        renderItem={({ item }) => (
          <Card testId="education-selected">
            <Entry
              start={educationSelected && <Face {...item} />}
              title={item.title}
              text={item.subtitle}
              lines={2}
              button={
                <View style={styles.button}>
                  <GradientButton
                    text={label[item.contentShared ? 1 : 0]}
                    disabled={item.contentShared}
                    onPress={() => shareContent(item)}
                  />
                </View>
              }
            />
          </Card>
        )}
      />
      {selection && !assigningSelf && (
        <View style={styles.selection}>
          <Text size="overlineTextS" color="white">
            {educationSelected ? 'CONTENT TO BE SHARED' : 'MEMBER TO SHARE WITH'}
          </Text>
          <View style={styles.selected}>
            <Face {...selection} />
            <View style={styles.words}>
              <Text face="manropeBold" color="white" numberOfLines={2}>
                {selection.title}
              </Text>
              <Text size="small" color="white" numberOfLines={2}>
                {[selection.subtitle, selection.duration].filter(Boolean).join(' · ')}
              </Text>
            </View>
            <Icon name="check-circle" color="white" />
          </View>
        </View>
      )}
    </Page>
  );
}

const Face = ({ title, avatar, colorCode }: { title: string; avatar?: string; colorCode?: Color }) => (
  <Avatar size={50} user={{ name: title, profilePicture: avatar, colorCode }} />
);

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 12, paddingTop: 4, paddingBottom: 24 },
  // The button keeps a distance above, for forms.
  button: { width: 104, marginTop: -10, marginLeft: 12 },
  selection: {
    gap: 8,
    padding: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundImage: `linear-gradient(to top right, ${accents.gradientStart}, ${accents.gradientEnd})`,
  },
  selected: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
