import { StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { Text } from '../text/Text';
import { ROW, Wheel } from './Wheel';

/** As it is read: "10", "30", "am". */
export type ClockTime = { hour: string; minute: string; midday: string };

type TimeWheelsProps = { value: ClockTime; onChange: (value: ClockTime) => void };

const numbers = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, place) => String(first + place).padStart(2, '0'));
const hours = numbers(1, 12);
const minutes = numbers(0, 59);

export function TimeWheels({ value, onChange }: TimeWheelsProps) {
  return (
    <View style={styles.wheels}>
      <View style={styles.chosen} />
      <View style={styles.wheel}>
        <Wheel label="Hour" entries={hours} value={value.hour} onChange={(hour) => onChange({ ...value, hour })} />
      </View>
      <Text aria-hidden face="manropeBold">
        :
      </Text>
      <View style={styles.wheel}>
        <Wheel
          label="Minute"
          entries={minutes}
          value={value.minute}
          onChange={(minute) => onChange({ ...value, minute })}
        />
      </View>
      <View style={styles.wheel}>
        <Wheel
          label="AM or PM"
          entries={['am', 'pm']}
          value={value.midday}
          onChange={(midday) => onChange({ ...value, midday })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', width: '100%', maxWidth: 320 },
  chosen: {
    position: 'absolute',
    top: 2 * ROW,
    left: 0,
    right: 0,
    height: ROW,
    borderRadius: 12,
    backgroundColor: colors.primaryColorBG,
  },
  wheel: { flex: 1 },
});
