import { StyleSheet, View } from 'react-native';
import type { PendingConnection } from '../../api/records';
import { AVATAR_COLOR_ARRAY } from '../../constants/pictures';
import { Avatar } from '../avatar/Avatar';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Card } from '../cards/Card';
import { CheckMark } from '../choices/CheckMark';
import { Page } from '../page/Page';
import { Entry } from '../rows/Entry';
import { Text } from '../text/Text';
import { roleOf } from './contacts';

/** Somebody who waits for an answer. */
export type PendingEntry = PendingConnection & {
  /** The answer will be yes. */
  isConnected: boolean;
};

interface PendingConnectionsComponentProps {
  connections: PendingEntry[];
  isLoading: boolean;
  /** The answer is on its way. */
  isSending?: boolean;
  stayConnected: (entry: PendingEntry) => void;
  navigateToChatList: () => void;
}

export function PendingConnectionsComponent({
  connections,
  isLoading,
  isSending = false,
  stayConnected,
  navigateToChatList,
}: PendingConnectionsComponentProps) {
  if (isLoading) return <Page isLoading />;
  return (
    <Page
      footer={<PrimaryButton testId="continue" text="Continue" disabled={isSending} onPress={navigateToChatList} />}
      style={styles.page}
    >
      <Text testID="New-pending-connection-header" role="heading" face="serifProBold" size="TextH3" center>
        You Have New Pending Connections
      </Text>
      <View testID="list-item" style={styles.list}>
        {connections.map((entry, index) => (
          <Card
            key={entry.connectionId}
            role="checkbox"
            aria-checked={entry.isConnected}
            testId={`stay-connection - ${index + 1}`}
            disabled={isSending}
            onPress={() => stayConnected(entry)}
          >
            <Entry
              start={<Avatar user={entry} color={AVATAR_COLOR_ARRAY[index % AVATAR_COLOR_ARRAY.length]} size={48} />}
              title={entry.name || roleOf(entry.type)}
              small={describe(entry)}
              end={<CheckMark round isOn={entry.isConnected} />}
            />
          </Card>
        ))}
      </View>
    </Page>
  );
}

function describe({ type, joinedDate }: PendingEntry): string {
  const role = roleOf(type);
  if (!joinedDate) return role;
  const date = new Date(joinedDate).toLocaleDateString('en-US', { month: 'long', day: 'numeric', year: 'numeric' });
  return `${role} since ${date.replaceAll(' ', '\u00a0')}`;
}

const styles = StyleSheet.create({
  page: { gap: 24, paddingTop: 32 },
  list: { gap: 12 },
});
