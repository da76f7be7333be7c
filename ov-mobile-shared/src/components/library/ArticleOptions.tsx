import { OptionsSheet } from '../sheet/OptionsSheet';
import { heart } from './ArticleHead';

type ArticleOptionsProps = {
  isOpen: boolean;
  onClosed: () => void;
  isFavourite: boolean;
  onFavourite: () => void;
  onShare: () => void;
  /** Missing once the article is completed. */
  onComplete?: () => void;
};

export function ArticleOptions({
  isOpen,
  onClosed,
  isFavourite,
  onFavourite,
  onShare,
  onComplete,
}: ArticleOptionsProps) {
  return (
    <OptionsSheet
      isOpen={isOpen}
      onClosed={onClosed}
      options={[
        { title: 'Share article', tone: 'blue', iconName: 'upload', onPress: onShare },
        { title: 'Add to favorites', tone: 'pink', ...heart(isFavourite), onPress: onFavourite, stays: true },
        onComplete && { title: 'Mark as complete', tone: 'good', iconName: 'check', onPress: onComplete },
      ]}
    />
  );
}
