import { Platform, StyleSheet, View } from 'react-native';
import { environmentConfig } from '../../constants/environment';
import { openLink } from '../../services/openLink';
import { colors } from '../../styles/colors';
import { styles as common } from '../../styles/common';
import { Icon, type IconProps } from '../icon/Icon';
import { Bubble } from '../marks/Bubble';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

const { helpNumber, helpEmail } = environmentConfig;

/** The two ways to reach the service's support. Among other cards they are cards too. */
export function SupportTiles({ asCards = false }: { asCards?: boolean }) {
  return (
    <View style={styles.row}>
      <Tile
        asCard={asCards}
        label="Call us"
        icon={{ name: 'phone', color: 'primaryIcon' }}
        address={`${Platform.OS === 'android' ? 'tel:' : 'tel://'}${helpNumber}`}
      />
      <Tile
        asCard={asCards}
        label="Write email"
        icon={{ name: 'mail', color: 'informationIcon' }}
        address={`mailto:${helpEmail}?subject=Need%20help`}
      />
    </View>
  );
}

type TileProps = { label: string; icon: IconProps; address: string; asCard: boolean };

function Tile({ label, icon, address, asCard }: TileProps) {
  return (
    <Press onPress={() => openLink(address)} style={[styles.tile, asCard && styles.card]}>
      {asCard ? <Bubble {...icon} /> : <Icon {...icon} size={28} />}
      <Text face="manropeBold" size="bodyTextS" center>
        {label}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  tile: {
    flex: 1,
    minHeight: 156,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.primaryColorBG,
  },
  card: { ...common.card, minHeight: 120, gap: 10 },
});
