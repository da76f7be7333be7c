import { StyleSheet, View } from 'react-native';
import { Picture } from '../pictures/Picture';
import type { PictureName } from '../pictures/pictures';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type CardViewItemProps = {
  /** As the payment service names it. */
  brand: string;
  lastDigits: string;
  holderName: string;
  expiryDate: string;
  touchable?: boolean;
  showCardDetails?: () => void;
};

const PICTURES: Record<string, PictureName> = {
  Visa: 'card-visa',
  Mastercard: 'card-mastercard',
  MasterCard: 'card-mastercard',
  'American Express': 'card-american-express',
  Discover: 'card-discover',
};

/** The picture for cards of this brand, and a neutral one for any other. */
export const cardPicture = (brand: string): PictureName => PICTURES[brand] ?? 'card-other';

export function CardViewItem(props: CardViewItemProps) {
  const { brand, lastDigits, holderName, expiryDate, touchable = false, showCardDetails } = props;
  const label = `${brand} ending in ${lastDigits}, ${holderName}, expires ${expiryDate}`;
  const card = (
    <View style={styles.card}>
      <Picture name={cardPicture(brand)} size={[327, 210]} style={StyleSheet.absoluteFill} />
      <Text face="manropeBold" size="bodyTextS" color="white" style={styles.brand}>
        {brand}
      </Text>
      <View style={styles.number}>
        {['****', '****', '****', lastDigits].map((digits, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a group of digits is its place
          <Text key={place} face="manropeBold" size="TextH4" color="white" style={styles.digits}>
            {digits}
          </Text>
        ))}
      </View>
      <View style={styles.info}>
        <Detail name="cardholder" value={holderName} />
        <Detail name="Expiration" value={expiryDate} />
      </View>
    </View>
  );
  if (!touchable)
    return (
      <View accessible role="img" aria-label={label}>
        {card}
      </View>
    );
  return (
    <Press aria-label={label} onPress={showCardDetails}>
      {card}
    </Press>
  );
}

function Detail({ name, value }: { name: string; value: string }) {
  return (
    <View style={styles.detail}>
      <Text face="manropeBold" size="overlineTextS" color="white" style={styles.name}>
        {name}
      </Text>
      <Text face="manropeMedium" color="white" numberOfLines={1}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 327, height: 210, paddingLeft: 24 },
  brand: { position: 'absolute', top: 30, left: 82 },
  number: { flexDirection: 'row', marginTop: 90, marginBottom: 24 },
  digits: { marginRight: 16 },
  info: { flexDirection: 'row' },
  detail: { maxWidth: 130, marginRight: 24 },
  name: { opacity: 0.6, textTransform: 'uppercase' },
});
