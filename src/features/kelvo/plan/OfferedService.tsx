import type { EligibleProvider, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { GroupAvatarsComponent } from 'ov-mobile-shared/src/components/avatar/GroupAvatarsComponent';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Facts } from 'ov-mobile-shared/src/components/rows/Facts';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useLines } from 'ov-mobile-shared/src/components/text/useLines';
import { StyleSheet, View } from 'react-native';

type OfferedServiceProps = {
  service: ServiceOffering;
  providers: readonly EligibleProvider[];
  onPress: () => void;
};

const FACES = 4;

/** A service among others to browse. */
export function OfferedService({ service, providers, onPress }: OfferedServiceProps) {
  const { name, duration, cost } = service;
  const lines = useLines()(1);
  const count = providers.length;
  return (
    <Card onPress={onPress}>
      <View style={styles.words}>
        <Text face="manropeBold" size="entryTitle" numberOfLines={lines}>
          {name}
        </Text>
        <Facts facts={[`${duration} minute session`, `$${cost} paid usually`]} />
      </View>
      <View style={styles.people}>
        <GroupAvatarsComponent avatars={providers.slice(0, FACES)} size={52} />
        <Text size="small" color="lowContrast">
          {count > FACES ? `+ ${count - FACES}` : count} Providers
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  words: { flexGrow: 1 },
  people: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
});
