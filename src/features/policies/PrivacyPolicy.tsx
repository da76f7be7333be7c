import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import { PolicyWebView } from './PolicyWebView';

export function PrivacyPolicy({ navigation }: ScreenProps) {
  return (
    <Page onBack={() => navigation.goBack()} title="Privacy Policy" style={styles.page}>
      <PolicyWebView />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { maxWidth: undefined, paddingHorizontal: 0, paddingBottom: 0 } });
