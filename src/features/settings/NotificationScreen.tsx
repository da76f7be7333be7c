import { PageTitle } from 'ov-mobile-shared/src/components/headers/PageTitle';
import { FailedState } from 'ov-mobile-shared/src/components/marks/FailedState';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { NotificationSettingsComponent } from 'ov-mobile-shared/src/components/settings/NotificationSettingsComponent';
import type { ScreenProps } from '../../services/routing';
import { useNotificationSettings } from './useNotificationSettings';

export function NotificationScreen({ navigation }: ScreenProps) {
  const { settings, retry, change } = useNotificationSettings();
  return (
    <Page onBack={() => navigation.goBack()} isLoading={!settings && !retry}>
      <PageTitle tight title="Notifications" />
      {retry && <FailedState onRetry={retry} />}
      {settings && <NotificationSettingsComponent notificationSettings={settings} type="MEMBER" onChange={change} />}
    </Page>
  );
}
