import type { Id } from 'ov-mobile-shared/src/api/records';
import type { ArticleOrder } from 'ov-mobile-shared/src/components/library/articleOrder';
import { EducationalPieceComponent } from 'ov-mobile-shared/src/components/library/EducationalPieceComponent';
import { useState } from 'react';
import { share } from '../../flows/sharing';
import { shareLinks } from '../../links/shareLinks';
import { ask } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { connectEducationalContent } from '../../store/educational/connector';

export type ArticleParams = ArticleOrder & {
  /** The article's entry id. */
  contentSlug?: Id;
  /** Where it stands in the library, as far as that is known. */
  category?: { categorySlug?: string; categoryName?: string } | '';
  topic?: { topicSlug?: string; name?: string } | '';
};

const useArticles = connectEducationalContent(({ educational, profile }) => ({
  isLoading: educational.isLoading,
  completedArticles: profile.markAsCompleted,
  bookmarkedArticles: profile.bookmarked,
}));

export function EducationalContentPiece({ route, navigation }: ScreenProps<ArticleParams | undefined>) {
  const { contentSlug, category, topic, ...order } = route.params ?? {};
  // Opened once more, it begins anew: the member may have gone on to another article.
  const [opened, setOpened] = useState({ params: route.params, times: 0 });
  if (opened.params !== route.params) setOpened({ params: route.params, times: opened.times + 1 });
  const { isLoading, completedArticles, bookmarkedArticles, bookmarkContent, markAsCompletedContent } = useArticles();
  return (
    <EducationalPieceComponent
      key={opened.times}
      {...order}
      entryId={contentSlug}
      isLoading={isLoading}
      completedArticles={completedArticles}
      bookmarkedArticles={bookmarkedArticles}
      bookmarkContent={(wasFavourite, slug) => bookmarkContent({ slug, shouldMark: !wasFavourite })}
      markContentAsComplete={(slug) => markAsCompletedContent({ slug })}
      shareToSocialNetworks={(channel, entry) =>
        share(
          shareLinks.shareEducationalContentPiece(channel, { ...entry, category: category || {}, topic: topic || {} }),
        )
      }
      educationViewed={(entryId) =>
        void ask(
          () => ProfileService.educationViewed(entryId),
          () => {}, // it matters to nobody who reads
        )
      }
      goBack={navigation.goBack}
    />
  );
}
