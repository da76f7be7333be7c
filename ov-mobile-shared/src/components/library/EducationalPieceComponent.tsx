import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '../../api/records';
import { assetUrl } from '../../clients/ContentfulClient';
import { type ArticleMarker, isMarked } from '../../library/content';
import { IconButton } from '../buttons/IconButton';
import { QuiblyLoader } from '../loading/QuiblyLoader';
import { EmptyState } from '../marks/EmptyState';
import { FailedState } from '../marks/FailedState';
import { column } from '../page/column';
import { Page } from '../page/Page';
import { SoundPlayer } from '../player/SoundPlayer';
import { ArticleBody } from './ArticleBody';
import { ArticleBanner, Completion, Steps } from './ArticleEnd';
import { ArticleHead } from './ArticleHead';
import { ArticleOptions } from './ArticleOptions';
import { type ArticleOrder, articleIds } from './articleOrder';
import { CompletionCheer } from './CompletionCheer';
import { useArticle } from './useArticle';

type EducationalPieceProps = ArticleOrder & {
  /** The article to begin with. */
  entryId?: Id;
  /** The owner is busy. */
  isLoading?: boolean;
  completedArticles: readonly ArticleMarker[];
  bookmarkedArticles: readonly ArticleMarker[];
  bookmarkContent: (wasFavourite: boolean, entryId: Id, title: string) => void;
  markContentAsComplete?: (entryId: Id, title: string) => void;
  shareToSocialNetworks: (channel: string, entry: { id: Id; slug: string; title: string }) => void;
  /** Told of each article that shows. */
  educationViewed: (entryId: Id) => void;
  goBack?: () => void;
  /** It fills a sheet of a conversation, which has the main button. The way back lies on the article's picture. */
  insideChatbot?: boolean;
};

/** Shows an article, and leads through the list that it is from. */
export const EducationalPieceComponent = (props: EducationalPieceProps) => <Reader key={props.entryId} {...props} />;

const CHEER = 2000;

function Reader(props: EducationalPieceProps) {
  const { completedArticles, bookmarkedArticles, insideChatbot = false, goBack } = props;
  const ids = articleIds(props);
  const [shown, setShown] = useState(() => ({
    entryId: props.entryId,
    index: Math.max(0, ids.indexOf(props.entryId ?? '')),
  }));
  const { article, isLoading, retry } = useArticle(shown.entryId, props.educationViewed);
  const [isCheering, setIsCheering] = useState(false);
  const [hasOptions, setHasOptions] = useState(false);
  useEffect(() => {
    if (!isCheering) return;
    const end = setTimeout(() => setIsCheering(false), CHEER);
    return () => clearTimeout(end);
  }, [isCheering]);

  const { id = '', title = '', slug = '' } = article ? { id: article.sys.id, ...article.fields } : {};
  const isCompleted = isMarked(completedArticles, id);
  const isFavourite = isMarked(bookmarkedArticles, id);
  const complete = () => {
    setIsCheering(true);
    props.markContentAsComplete?.(id, title);
  };
  const actions = {
    isFavourite,
    onFavourite: () => props.bookmarkContent(isFavourite, id, title),
    onShare: () => props.shareToSocialNetworks('facebook', { id, slug, title }),
  };
  const getArticle = (next: boolean) => {
    const index = (shown.index + (next ? 1 : -1) + ids.length) % ids.length;
    if (next && article && !isCompleted) complete();
    setShown({ entryId: ids[index], index });
  };
  const hasSteps = ids.length > 1;
  const sound = assetUrl(article?.fields.contentAudio);

  const back = insideChatbot && (
    <View style={styles.back}>
      <IconButton name="chevron-left" label="Back" onPicture onPress={goBack} />
    </View>
  );

  const content =
    props.isLoading || isLoading ? (
      <>
        <QuiblyLoader />
        {back}
      </>
    ) : !article ? (
      <ScrollView style={styles.whole} contentContainerStyle={[styles.column, styles.nothing]}>
        {back}
        {retry ? (
          <FailedState onRetry={retry} />
        ) : (
          <EmptyState picture="no-articles" title="No Education Content Found" />
        )}
        {hasSteps && (
          <View style={styles.end}>
            <Steps getArticle={getArticle} />
          </View>
        )}
      </ScrollView>
    ) : (
      <>
        <ScrollView key={shown.index} style={styles.whole} contentContainerStyle={styles.column}>
          <ArticleHead article={article.fields} {...actions} />
          {back}
          <ArticleBody body={article.fields.content} />
          <ArticleBanner {...article.fields} />
          <View style={styles.end}>
            <Completion isCompleted={isCompleted} onComplete={insideChatbot ? undefined : complete} />
            {hasSteps && <Steps getArticle={getArticle} />}
          </View>
        </ScrollView>
        {sound && !sound.includes('video') && (
          <SoundPlayer
            uri={sound}
            label="Listen to the article"
            onPrevious={hasSteps ? () => getArticle(false) : undefined}
            onNext={hasSteps ? () => getArticle(true) : undefined}
          />
        )}
      </>
    );
  if (insideChatbot) return <View style={styles.whole}>{content}</View>;
  const options = article && (
    <IconButton testId="show-more" name="more-horizontal" label="More" onPress={() => setHasOptions(true)} />
  );
  return (
    <View style={styles.whole}>
      <Page background="white" scroll={false} onBack={goBack} right={options}>
        {content}
      </Page>
      {isCheering && <CompletionCheer />}
      <ArticleOptions
        isOpen={hasOptions}
        onClosed={() => setHasOptions(false)}
        onComplete={isCompleted ? undefined : complete}
        {...actions}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  column: { width: '100%', maxWidth: column.maxWidth, alignSelf: 'center' },
  nothing: { flexGrow: 1 },
  back: { position: 'absolute', top: 20, left: 16 },
  end: { gap: 16, paddingVertical: 32, paddingHorizontal: column.paddingHorizontal },
});
