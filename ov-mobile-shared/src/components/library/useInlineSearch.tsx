import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import type { Article, Id, Linked } from '../../api/records';
import { type ArticleMarker, isMarked } from '../../library/content';
import { accents, type Color, colors } from '../../styles/colors';
import { TextLink } from '../buttons/TextLink';
import { SliderSearch } from '../headers/SliderSearch';
import { column } from '../page/column';
import { useNextPage } from '../page/useNextPage';
import { ContentLoader } from '../skeletons/ContentLoader';
import { ReadOut } from '../text/ReadOut';
import { Text } from '../text/Text';
import { useTold } from '../text/useTold';
import { ArticleRow, type ArticleRowProps } from './ArticleRow';
import { type ArticleSearch, useArticleSearch } from './useArticleSearch';

export type InlineSearchOptions = {
  screenTitle: string;
  /** Searches these only; else the whole library. */
  educationOrder?: readonly Linked<Article>[];
  markedAsCompleted: readonly ArticleMarker[];
  bookmarked?: readonly ArticleMarker[];
  openSelectedEducation: (entryId: Id) => void;
  /** Shows the back control. */
  backClicked?: () => void;
  /** Of the controls while nothing is searched. */
  iconColor?: Color;
  Row?: ComponentType<ArticleRowProps>;
};

interface InlineSearch {
  isSearching: boolean;
  /** The header of the page: its title, or the field. */
  header: ReactNode;
  /** Lies over the page. */
  results: ReactNode;
  cancelSearch: () => void;
}

const nothing: { query?: string } = {};

/** The header of the library's pages, which turns into a field to search for articles. */
export function useInlineSearch(options: InlineSearchOptions): InlineSearch {
  const { screenTitle, educationOrder, backClicked, iconColor } = options;
  const [isSearching, setIsSearching] = useState(false);
  const [{ query }, setQuery] = useState(nothing);
  const [cancelled, setCancelled] = useState(0);
  const found = useArticleSearch(query, educationOrder);
  return {
    isSearching,
    header: (
      <View style={isSearching && styles.white}>
        <SliderSearch
          key={cancelled}
          options={{
            screenTitle,
            searchFieldPlaceholder: 'Search Learning Library',
            listItems: nothing,
            filter: (_, text) => ({ query: text }),
            showBack: !!backClicked,
            backClicked,
          }}
          color={iconColor}
          propagate={setQuery}
          onSearch={setIsSearching}
        />
        <Count query={query} total={found.total} />
        {found.status === 'nothing' && <Message text="No Search Results Found" />}
        {found.status === 'failed' && (
          <Message text="That didn’t load.">
            <TextLink text="Retry" onPress={() => found.loadMore?.()} />
          </Message>
        )}
      </View>
    ),
    cancelSearch() {
      if (isSearching) setCancelled(cancelled + 1);
      setIsSearching(false);
      setQuery(nothing);
    },
    results: (found.items.length > 0 || found.status === 'loading') && (
      <Results key={query} options={options} {...found} />
    ),
  };
}

function Message({ text, children }: { text: string; children?: ReactNode }) {
  useTold(text);
  return (
    <View role="status" aria-live="polite" style={styles.message}>
      <Text color="mediumContrast" center>
        {text}
      </Text>
      {children}
    </View>
  );
}

/** So long nobody types who wants to hear what was found. */
const REST = 1000;

/** Says once for each search how much it found. */
function Count({ query, total }: { query?: string; total?: number }) {
  const [said, say] = useState<{ query?: string; total?: number }>(nothing);
  useEffect(() => {
    if (!total) return;
    const timer = setTimeout(() => say({ query, total }), REST);
    return () => clearTimeout(timer);
  }, [query, total]);
  return <ReadOut id={said.query} text={`${said.total} article${said.total === 1 ? '' : 's'} found`} />;
}

type ResultsProps = ArticleSearch & { options: InlineSearchOptions };

function Results({ options, items, nextPage, loadMore }: ResultsProps) {
  const { markedAsCompleted, bookmarked = [], openSelectedEducation, Row = ArticleRow } = options;
  const seeRows = useNextPage(items.length, nextPage, loadMore);
  return (
    <View style={styles.veil}>
      {items.length ? (
        <FlatList
          data={items}
          keyExtractor={({ sys }) => sys.id}
          renderItem={({ item, index }) => (
            <View style={index > 0 && styles.line}>
              <Row
                flat
                article={item}
                isCompleted={isMarked(markedAsCompleted, item.sys.id)}
                isBookmarked={isMarked(bookmarked, item.sys.id)}
                onOpen={openSelectedEducation}
                testId={`education-content-${item.sys.id}`}
              />
            </View>
          )}
          onViewableItemsChanged={seeRows}
          keyboardShouldPersistTaps="handled"
          ListFooterComponent={
            nextPage && (
              <View style={styles.more}>
                <TextLink text="Load More" onPress={() => loadMore?.()} />
                {nextPage === 'loading' && <ActivityIndicator size="small" color={colors.lowContrast} />}
              </View>
            )
          }
          style={styles.list}
          contentContainerStyle={column}
        />
      ) : (
        <View style={styles.waiting}>
          <ContentLoader type="chat" numItems={4} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  message: { alignItems: 'center', padding: 32, backgroundColor: colors.white },
  veil: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: accents.searchVeil },
  list: {
    flexGrow: 0,
    maxHeight: 450,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: colors.white,
  },
  line: { borderTopWidth: 1, borderTopColor: colors.borderColor },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 56 },
  waiting: { paddingTop: 16, paddingHorizontal: column.paddingHorizontal, backgroundColor: colors.white },
});
