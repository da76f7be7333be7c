/*
 * Draws a service as a selectable card, and holds the `ChoiceCard` frame that provider cards
 * share. The service card fills that frame with name, length, price, description and, where given,
 * the people who offer it. The frame adds the press and the mark, while the parent decides what is
 * chosen.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ServiceOffering } from '../../api/records';
import { OVERLAP_IMAGES_COUNT } from '../../constants/pictures';
import { durationText } from '../../services/times';
import { GroupAvatarsComponent } from '../avatar/GroupAvatarsComponent';
import { Card } from '../cards/Card';
import { CheckMark } from '../choices/CheckMark';
import { Facts } from '../rows/Facts';
import { Text } from '../text/Text';

/**
 * The only two fields the row of avatars needs; a null picture is allowed.
 */
type Face = { name: string; profilePicture: string | null };

type ServiceCardProps<Service extends ServiceOffering> = {
  service: Service;
  /** Dollars; nothing is said of 0. */
  price: number;
  isChosen: boolean;
  onPress: (service: Service) => void;
  /** Those who offer it and may be shown, and how many there are in all. */
  faces?: readonly Face[];
  /**
   * Counted apart from `faces`, since only the first `OVERLAP_IMAGES_COUNT` of those are drawn.
   * With 12 offering it the text says "12 providers" however few pictures appear. Left out, it is
   * 0 and the whole row is omitted.
   */
  count?: number;
};

/** One service among others to choose from. */
function OneService<Service extends ServiceOffering>(props: ServiceCardProps<Service>) {
  // A price of 0 puts `false` in the list of facts instead of a text, while 80 gives "Users
  // typically pay $80". An empty description reads "N/A".
  const { service, price, isChosen, onPress, faces, count = 0 } = props;
  return (
    <ChoiceCard isChosen={isChosen} onPress={() => onPress(service)}>
      <Text face="manropeBold" size="entryTitle" style={isChosen && styles.besideMark}>
        {service.name}
      </Text>
      <Facts facts={[`${durationText(service.duration)} session`, price > 0 && `Users typically pay $${price}`]} />
      <Text size="note" color="mediumContrast" numberOfLines={3}>
        {service.description || 'N/A'}
      </Text>
      {count > 0 && faces && (
        <View style={styles.people}>
          <GroupAvatarsComponent avatars={faces.slice(0, OVERLAP_IMAGES_COUNT)} />
          <Text size="small" color="mediumContrast">
            {`${count} ${count > 1 ? 'providers' : 'provider'}`}
          </Text>
        </View>
      )}
    </ChoiceCard>
  );
}

/**
 * The cast keeps the type parameter, so `onPress` still receives the caller's own service type.
 */
export const ServiceCard = memo(OneService) as typeof OneService;

/**
 * The mark is laid over the content, so children that reach the upper right corner must leave room
 * for it while chosen, as `besideMark` does with its 36.
 */
type ChoiceCardProps = { isChosen: boolean; onPress: () => void; children: ReactNode };

/** A card to choose, with its mark in the upper corner. */
export function ChoiceCard({ isChosen, onPress, children }: ChoiceCardProps) {
  return (
    <Card isChosen={isChosen} onPress={onPress}>
      {children}
      {isChosen && (
        <View style={styles.mark}>
          <CheckMark isOn round />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  besideMark: { paddingRight: 36 },
  people: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: { position: 'absolute', top: 16, right: 16 },
});
