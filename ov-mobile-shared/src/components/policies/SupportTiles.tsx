import { Platform, StyleSheet, View } from 'react-native';
import { environmentConfig } from '../../constants/environment';
import { openLink } from '../../services/openLink';
import { colors } from '../../styles/colors';
import { Icon, type IconProps } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

const { helpNumber, helpEmail } = environmentConfig;

/** The two ways to reach the service's support. */
export function SupportTiles() {
  return (
    <View style={styles.row}>
      <Tile
        label="Call us"
        icon={{ name: 'phone', color: 'primaryIcon' }}
        address={`${Platform.OS === 'android' ? 'tel:' : 'tel://'}${helpNumber}`}
      />
      <Tile
        label="Write email"
        icon={{ name: 'mail', color: 'informationIcon' }}
        address={`mailto:${helpEmail}?subject=Need%20help`}
      />
    </View>
  );
}

function Tile({ label, icon, address }: { label: string; icon: IconProps; address: string }) {
  return (
    <Press onPress={() => openLink(address)} style={styles.tile}>
      <Icon {...icon} size={28} />
      <Text face="manropeBold" size="bodyTextS" center>
        {label}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  tile: {
    width: 155,
    minHeight: 156,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.primaryColorBG,
  },
});
