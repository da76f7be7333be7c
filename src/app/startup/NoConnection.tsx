import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet } from 'react-native';

export function NoConnection({ onBack, onRetry }: { onBack?: () => void; onRetry: () => void }) {
  return (
    <Page onBack={onBack} style={styles.page}>
      <Text size="bodyTextM" center>
        Failed to connect to internet.
      </Text>
      <Press onPress={onRetry} style={styles.retry}>
        <Text face="manropeMedium" size="linkTextL" color="primaryText">
          Retry
        </Text>
      </Press>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', alignItems: 'center' },
  retry: { minHeight: 44, marginTop: 20, paddingHorizontal: 24, justifyContent: 'center' },
});
