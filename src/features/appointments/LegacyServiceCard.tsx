import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';
import type { LegacyService } from './legacyServices';

export function LegacyServiceCard({ service }: { service: LegacyService }) {
  const { name, cost, picture, color } = service;
  return (
    <Card buttons={<PrimaryButton inCard text="Book Appointment" bgColor={color} />}>
      <Picture name={picture} size={120} style={styles.picture} />
      <View style={styles.words}>
        <Text face="manropeBold" size="TextH3" color={color}>
          {cost}
        </Text>
        <Text face="manropeBold" size="entryTitle">
          {name}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 12, right: 12 },
  words: { minHeight: 116, justifyContent: 'flex-end', paddingRight: 124 },
});
