import { TransactionSingleActionItem } from '../rows/TransactionSingleActionItem';
import { BottomSheet } from '../sheet/BottomSheet';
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
  const closing = (act: () => void) => () => {
    onClosed();
    act();
  };
  return (
    <BottomSheet label="Article" isOpen={isOpen} onClosed={onClosed} maxShare={0.6}>
      <TransactionSingleActionItem title="Share article" tone="blue" iconName="upload" onPress={closing(onShare)} />
      <TransactionSingleActionItem title="Add to favorites" tone="pink" {...heart(isFavourite)} onPress={onFavourite} />
      {onComplete && (
        <TransactionSingleActionItem
          title="Mark as complete"
          tone="good"
          iconName="check"
          onPress={closing(onComplete)}
        />
      )}
    </BottomSheet>
  );
}
