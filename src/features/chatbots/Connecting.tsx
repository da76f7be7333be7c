import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Animation } from 'ov-mobile-shared/src/components/pictures/Animation';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet } from 'react-native';

export const Connecting = ({ onBack }: { onBack: () => void }) => (
  <Page onBack={onBack} background="white" style={styles.middle}>
    <Text role="status" size="bodyTextM" color="mediumContrast">
      Connecting...
    </Text>
    <Animation name="quibly-loading" size={150} />
  </Page>
);

export const FailedToConnect = ({ onBack, onRetry }: { onBack: () => void; onRetry: () => void }) => (
  <Page onBack={onBack} background="white">
    <EmptyState picture="something-wrong" title="Failed to connect" buttonText="Retry" onPress={onRetry} />
  </Page>
);

const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center', gap: 16 } });
