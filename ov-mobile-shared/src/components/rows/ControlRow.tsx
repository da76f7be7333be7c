import { StyleSheet, View } from 'react-native';
import { CheckMark } from '../choices/CheckMark';
import { SwitchTrack } from '../fields/ToggleSwitch';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type ControlRowProps = {
  title: string;
  text?: string;
  kind: 'switch' | 'checkbox' | 'radio';
  isOn: boolean;
  onPress: () => void;
  /** In a sheet: no room at the sides. */
  flat?: boolean;
  disabled?: boolean;
  testId?: string;
};

/** A name and its switch or check box: one control. Several stand in `Lines`, or `flat` in a sheet. */
export function ControlRow({ title, text, kind, isOn, onPress, flat = false, disabled, testId }: ControlRowProps) {
  return (
    <Press
      role={kind}
      aria-checked={isOn}
      disabled={disabled}
      testId={testId}
      onPress={onPress}
      style={[styles.row, !flat && styles.padded]}
    >
      <View style={styles.words}>
        <Text face="manropeMedium" size="note" color={disabled ? 'lowContrast' : undefined}>
          {title}
        </Text>
        {text && (
          <Text size="small" color="lowContrast">
            {text}
          </Text>
        )}
      </View>
      {kind === 'switch' ? (
        <SwitchTrack isOn={isOn} colorOn="mainPink" colorOff="neutral100Icon" />
      ) : (
        <CheckMark isOn={isOn} round={kind === 'radio'} />
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 52, paddingVertical: 6 },
  padded: { paddingHorizontal: 16 },
  words: { flex: 1 },
});
