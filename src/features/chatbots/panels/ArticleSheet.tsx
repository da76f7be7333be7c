import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { EducationalPieceComponent } from 'ov-mobile-shared/src/components/library/EducationalPieceComponent';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { StyleSheet, View } from 'react-native';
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

const useLibrary = connectChat(({ educational, profile }) => ({
  isLoading: educational.isLoading,
  completed: profile.markAsCompleted,
  bookmarked: profile.bookmarked,
}));

/** An article to read in the middle of a conversation. */
export function ArticleSheet({ entryId, isOpen, onClosed, buttonText, onRead }: ArticleSheetProps) {
  const { isLoading, completed, bookmarked, bookmarkContent } = useLibrary();
  return (
    <BottomSheet
      isOpen={isOpen}
      onClosed={onClosed}
      label="Article"
      fills
      footer={!isLoading && <PrimaryButton text={buttonText} onPress={onRead} />}
    >
      <EducationalPieceComponent
        insideChatbot
        entryId={entryId}
        isLoading={isLoading}
        completedArticles={completed}
        bookmarkedArticles={bookmarked}
        bookmarkContent={(wasFavourite, slug) => bookmarkContent({ slug, shouldMark: !wasFavourite })}
        shareToSocialNetworks={(channel, article) => share(shareLinks.shareEducationalContentPiece(channel, article))}
        educationViewed={(article) =>
          void ask(
            () => ProfileService.educationViewed(article),
            () => {}, // it matters to nobody who reads
          )
        }
      />
      <View style={styles.back}>
        <IconButton name="chevron-left" label="Back" onPicture onPress={onClosed} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ back: { position: 'absolute', top: 20, left: 16 } });
