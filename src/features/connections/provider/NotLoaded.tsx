import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Text } from 'ov-mobile-shared/src/components/text/Text';

/** In place of one part of a page. */
export function NotLoaded({ onRetry }: { onRetry: () => void }) {
  return (
    <>
      <Text color="mediumContrast">That didn’t load</Text>
      <TextLink text="Retry" onPress={onRetry} />
    </>
  );
}
