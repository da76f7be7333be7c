/*
 * Draws a payment card as a picture chosen by brand, with the brand, masked number, holder and
 * expiry laid over it. The same drawing becomes either a plain image or a button, and both carry
 * one label that says everything in words. All texts on the card go through CardText, which limits
 * how far they grow with the reader's text size.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { responsive } from '../../styles/responsive';
import { Picture } from '../pictures/Picture';
import type { PictureName } from '../pictures/pictures';
import { Press } from '../press/Press';
import { Text, type TextProps } from '../text/Text';

type CardViewItemProps = {
  /** As the payment service names it. */
  brand: string | null;
  /**
   * Shown as it comes after three masked groups. Nothing here shortens it, so it must hold the
   * last digits alone.
   */
  lastDigits: string;
  holderName: string;
  /**
   * Ready to show: it is neither parsed nor formatted here.
   */
  expiryDate: string;
  touchable?: boolean;
  /**
   * Has an effect only together with touchable.
   */
  showCardDetails?: () => void;
};

/**
 * The keys are in lower case because cardPicture lowers the brand first: "Visa" finds visa, while
 * null or an unlisted brand ends at card-other.
 */
const PICTURES: Record<string, PictureName> = {
  visa: 'card-visa',
  mastercard: 'card-mastercard',
  'american express': 'card-american-express',
  discover: 'card-discover',
};

/** The picture for cards of this brand, and a neutral one for any other. */
export const cardPicture = (brand: string | null): PictureName => PICTURES[brand?.toLowerCase() ?? ''] ?? 'card-other';

export function CardViewItem(props: CardViewItemProps) {
  const { brand, lastDigits, holderName, expiryDate, touchable = false, showCardDetails } = props;
  // Without a brand the label says "Card ending in 1234", whereas the card itself leaves that
  // place blank.
  const label = `${brand || 'Card'} ending in ${lastDigits}, ${holderName}, expires ${expiryDate}`;
  // The picture comes first, so the texts after it are painted on top.
  const card = (
    <View style={styles.card}>
      <Picture name={cardPicture(brand)} size={[327, 210]} style={styles.picture} />
      <CardText face="manropeBold" size="captionText" style={styles.brand}>
        {brand}
      </CardText>
      <View style={styles.number}>
        {['****', '****', '****', lastDigits].map((digits, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a group of digits is its place
          <CardText key={place} face="manropeBold" size="TextH4">
            {digits}
          </CardText>
        ))}
      </View>
      <View style={styles.info}>
        <Detail name="cardholder" value={holderName} />
        <Detail name="Expiration" value={expiryDate} />
      </View>
    </View>
  );
  // accessible joins the card into one element for a screen reader, which then reads the label and
  // not the groups of asterisks.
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

/** The card keeps its size, so its texts grow only a little, and on a narrow phone not at all; what it says is read out whole. */
function CardText(props: TextProps) {
  // Texts grow by 15% at most, and not at all below a width of 360. The hook renders them again
  // when the window changes, as on turning the phone.
  const most = useWindowDimensions().width < 360 ? 1 : 1.15;
  return <Text color="white" numberOfLines={1} maxFontSizeMultiplier={most} {...props} />;
}

/**
 * On one line and at most 130 wide, a long name is cut off on screen; the label still has it in
 * full.
 */
function Detail({ name, value }: { name: string; value: string }) {
  return (
    <View style={styles.detail}>
      <CardText face="manropeBold" size="overlineTextS" style={styles.name}>
        {name}
      </CardText>
      <CardText face="manropeMedium">{value}</CardText>
    </View>
  );
}

/**
 * The height follows from the width: a card 280 wide is about 180 high. The brand is placed in
 * percent, so it keeps its spot on the picture as the card shrinks.
 */
const styles = responsive(
  {
    card: {
      width: '100%',
      maxWidth: 327,
      aspectRatio: 327 / 210,
      justifyContent: 'flex-end',
      paddingLeft: 24,
      paddingBottom: 22,
    },
    picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
    brand: { position: 'absolute', top: '14%', left: '25%', letterSpacing: 0 },
    number: { flexDirection: 'row', gap: 16, marginBottom: 24 },
    info: { flexDirection: 'row' },
    detail: { maxWidth: 130, marginRight: 24 },
    name: { opacity: 0.6, textTransform: 'uppercase' },
  },
  [360, { card: { paddingBottom: 16 }, number: { marginBottom: 12 } }],
);
