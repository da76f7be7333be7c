import { pick } from 'ov-mobile-shared/src/components/choices/pick';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { accents, colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';

interface WayRowProps {
  name: string;
  note?: string;
  isChosen: boolean;
  onPress: () => void;
}

/** A way to pay on a line of its own. The list has the role `radiogroup`. */
export function WayRow({ name, note, isChosen, onPress }: WayRowProps) {
  return (
    <Press role="radio" aria-checked={isChosen} onPress={onPress} style={[pick.row, isChosen && pick.blue]}>
      <View style={[styles.radio, isChosen && styles.on]} />
      <View style={styles.texts}>
        <Text face="manropeBold" color={isChosen ? 'primaryText' : 'highContrast'} style={styles.name}>
          {name}
        </Text>
        {note && <Text color="mediumContrast">{note}</Text>}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  radio: { width: 24, height: 24, borderWidth: 1, borderRadius: 12, borderColor: accents.controlEdge },
  on: { borderWidth: 7, borderColor: colors.mainBlue, backgroundColor: colors.white },
  // Where both don't fit beside each other, the note stands below.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  name: { flexGrow: 1 },
});
