/*
 * Lists the notification switches for one kind of user, group by group, from the table in
 * `NOTIFICATION_SETTINGS`. Groups and rows are both filtered by `type`, and a row with a parent
 * shows just while that parent is on. No state is kept here: a press goes out through `onChange`,
 * and the switch moves when new settings come in.
 */
import { View } from 'react-native';
import type { NotificationSetting, NotificationSettings } from '../../api/records';
import { NOTIFICATION_SETTINGS } from '../../constants/notifications';
import { GroupTitle } from '../headers/GroupTitle';
import { ControlRow } from '../rows/ControlRow';
import { Lines } from '../rows/Lines';

interface NotificationSettingsComponentProps {
  notificationSettings: Partial<NotificationSettings>;
  /** Whose settings these are: providers are told of other things. */
  type: 'MEMBER' | 'PROVIDER';
  /**
   * `isOn` is the value wanted from now on, not the one shown at the press.
   */
  onChange: (key: NotificationSetting, isOn: boolean) => void;
}

/** What somebody is notified of. A setting without effect hides: its value stays. */
export function NotificationSettingsComponent({
  notificationSettings,
  type,
  onChange,
}: NotificationSettingsComponentProps) {
  return NOTIFICATION_SETTINGS.filter(({ applicableFor }) => applicableFor.includes(type)).map(
    ({ title, settings }) => (
      <View key={title}>
        <GroupTitle text={title} />
        <Lines>
          {settings
            .filter((row) => row.applicableFor.includes(type) && (!row.parent || notificationSettings[row.parent]))
            .map((row) => {
              // A setting that is missing counts as off, so the first press on it asks for true.
              const isOn = notificationSettings[row.key] ?? false;
              return (
                <ControlRow
                  key={row.key}
                  title={row.title}
                  kind="switch"
                  isOn={isOn}
                  onPress={() => onChange(row.key, !isOn)}
                />
              );
            })}
        </Lines>
      </View>
    ),
  );
}
