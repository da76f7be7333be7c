import { PageTitle } from 'ov-mobile-shared/src/components/headers/PageTitle';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { NotificationSettingsComponent } from 'ov-mobile-shared/src/components/settings/NotificationSettingsComponent';
import type { ScreenProps } from '../../services/routing';
import { useNotificationSettings } from './useNotificationSettings';

export function NotificationScreen({ navigation }: ScreenProps) {
  const { settings, status, load, change } = useNotificationSettings();
  return (
    <Page onBack={() => navigation.goBack()} status={status} onRetry={load}>
      <PageTitle tight title="Notifications" />
      {settings && <NotificationSettingsComponent notificationSettings={settings} type="MEMBER" onChange={change} />}
    </Page>
  );
}
