import { TextLink } from '../buttons/TextLink';
import { Text } from '../text/Text';

/** In place of one part of a page, or of what a list lacks. */
export function NotLoaded({ onRetry }: { onRetry: () => void }) {
  return (
    <>
      <Text color="mediumContrast" center>
        That didn’t load
      </Text>
      <TextLink text="Retry" onPress={onRetry} />
    </>
  );
}
