import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Animation } from 'ov-mobile-shared/src/components/pictures/Animation';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';

interface ChatStatusProps {
  text?: string;
  onBack: () => void;
  /** The chat could not be opened. */
  onRetry?: () => void;
}

/** Lies over the chat while nothing can be done in it. */
export function ChatStatus({ text, onBack, onRetry }: ChatStatusProps) {
  return (
    <View style={StyleSheet.absoluteFill}>
      <Page onBack={onBack} background="loaderVeil" style={styles.page}>
        {text && (
          <Text role="heading" aria-live="polite" face="serifProBold" size="TextH4" center>
            {text}
          </Text>
        )}
        <Animation name={onRetry ? 'something-wrong' : 'quibly-loading'} size={150} />
        {onRetry && <PrimaryButton text="Retry" onPress={onRetry} />}
      </Page>
    </View>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', justifyContent: 'center', gap: 24 } });
