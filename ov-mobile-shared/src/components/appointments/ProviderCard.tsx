/*
 * Draws a provider as a selectable card with avatar, name, designation, specialities, approach and
 * rating. The frame, the press and the mark for a chosen card come from `ChoiceCard`, which the
 * service card uses too. Whether it is chosen is decided by the parent, which gets the whole
 * provider back on a press.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EligibleProvider } from '../../api/records';
import { Avatar } from '../avatar/Avatar';
import { Chip } from '../marks/Chip';
import { StarRow } from '../marks/StarRow';
import { Text } from '../text/Text';
import { ChoiceCard } from './ServiceCard';

type ProviderCardProps<Provider extends EligibleProvider> = {
  provider: Provider;
  /** Behind the initial, where there is no picture. */
  colorCode?: string;
  /**
   * Both this flag and a non-empty list are needed for the chips, so a parent can switch them off
   * for all its cards.
   */
  hasSpecialities: boolean;
  isChosen: boolean;
  onPress: (provider: Provider) => void;
};

/** One provider among others to choose from. */
function OneProvider<Provider extends EligibleProvider>(props: ProviderCardProps<Provider>) {
  const { provider, colorCode, hasSpecialities, isChosen, onPress } = props;
  const { name, designation, approach, specialities, combinedRating } = provider;
  // A missing count is treated as 0, so the text never shows "undefined". A count of 1 gives "1
  // review" and 12 gives "12 reviews".
  const totalReviews = provider.totalReviews ?? 0;
  return (
    <ChoiceCard isChosen={isChosen} onPress={() => onPress(provider)}>
      <View style={styles.who}>
        <Avatar user={{ ...provider, colorCode }} size={64} />
        <View style={[styles.words, isChosen && styles.besideMark]}>
          <Text face="manropeBold" size="entryTitle">
            {name}
          </Text>
          <Text size="note" color="mediumContrast" numberOfLines={1}>
            {designation}
          </Text>
        </View>
      </View>
      {hasSpecialities && !!specialities?.length && (
        <View style={styles.chips}>
          {specialities.map((speciality) => (
            <Chip key={speciality} text={speciality} maxWidth={150} onTint={isChosen} />
          ))}
        </View>
      )}
      {approach && (
        <Text size="note" numberOfLines={3}>
          {approach}
        </Text>
      )}
      <View style={styles.rating}>
        <StarRow value={combinedRating ?? 0} />
        <Text size="small" color="mediumContrast">
          {`${totalReviews} ${totalReviews > 1 ? 'reviews' : 'review'}`}
        </Text>
      </View>
    </ChoiceCard>
  );
}

/**
 * The memo compares props by reference, so `onPress` and `provider` should stay the same objects
 * between renders. The cast restores the type parameter that `memo` drops.
 */
export const ProviderCard = memo(OneProvider) as typeof OneProvider;

/**
 * `besideMark` keeps the words clear of the mark, which is positioned absolutely and takes up no
 * room of its own.
 */
const styles = StyleSheet.create({
  who: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  besideMark: { paddingRight: 36 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
