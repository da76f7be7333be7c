import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { EducationalPieceComponent } from 'ov-mobile-shared/src/components/library/EducationalPieceComponent';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { useState } from 'react';
import { share } from '../../../flows/sharing';
import { shareLinks } from '../../../links/shareLinks';
import { ask } from '../../../services/ask';
import { ProfileService } from '../../../services/ProfileService';
import { connectChat } from '../../../store/chat/connector';

interface ArticleSheetProps {
  entryId: string;
  isOpen: boolean;
  onClosed: () => void;
  buttonText: string;
  onRead: () => void;
}

const useLibrary = connectChat(({ profile }) => ({
  completed: profile.markAsCompleted,
  bookmarked: profile.bookmarked,
}));

/** An article to read in the middle of a conversation. */
export function ArticleSheet({ entryId, isOpen, onClosed, buttonText, onRead }: ArticleSheetProps) {
  const { completed, bookmarked, bookmarkContent } = useLibrary();
  /** What has not come can't be read. */
  const [hasCome, setCome] = useState(false);
  return (
    <BottomSheet
      isOpen={isOpen}
      onClosed={onClosed}
      label="Article"
      fills
      footer={hasCome && <PrimaryButton text={buttonText} onPress={onRead} />}
    >
      <EducationalPieceComponent
        insideChatbot
        goBack={onClosed}
        entryId={entryId}
        completedArticles={completed}
        bookmarkedArticles={bookmarked}
        bookmarkContent={(wasFavourite, slug) => bookmarkContent({ slug, shouldMark: !wasFavourite })}
        shareToSocialNetworks={(channel, article) => share(shareLinks.shareEducationalContentPiece(channel, article))}
        educationViewed={(article) => {
          setCome(true);
          void ask(
            () => ProfileService.educationViewed(article),
            () => {}, // it matters to nobody who reads
          );
        }}
      />
    </BottomSheet>
  );
}
