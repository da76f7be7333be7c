import { TextLink } from '../buttons/TextLink';
import { Text } from '../text/Text';

/** In place of one part of a page, or of what a list lacks. */
export function NotLoaded({ text = 'That didn’t load', onRetry }: { text?: string; onRetry: () => void }) {
  return (
    <>
      <Text color="mediumContrast" center>
        {text}
      </Text>
      <TextLink text="Retry" onPress={onRetry} />
    </>
  );
}
