import { Page } from 'ov-mobile-shared/src/components/page/Page';
import type { ScreenProps } from '../../services/routing';
import { PolicyWebView } from './PolicyWebView';

export function PrivacyPolicy({ navigation }: ScreenProps) {
  return (
    <Page onBack={() => navigation.goBack()} title="Privacy Policy" scroll={false}>
      <PolicyWebView />
    </Page>
  );
}
