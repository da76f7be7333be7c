import { NotLoaded } from 'ov-mobile-shared/src/components/marks/NotLoaded';

/** Beside the other ways to pay, or in place of the saved cards. */
export const CardsNotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <NotLoaded text="Your saved cards didn’t load" onRetry={onRetry} />
);
