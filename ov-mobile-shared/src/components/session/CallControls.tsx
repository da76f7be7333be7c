import { StyleSheet, View } from 'react-native';
import { accents, colors } from '../../styles/colors';
import type { Glyph } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';

interface CallControlsProps {
  isCameraOn: boolean;
  isMicrophoneOn: boolean;
  onCamera: () => void;
  onMicrophone: () => void;
  onEnd: () => void;
}

/** Over the lower edge of a video call. */
export function CallControls({ isCameraOn, isMicrophoneOn, onCamera, onMicrophone, onEnd }: CallControlsProps) {
  return (
    <View style={styles.row}>
      <Control
        name={isCameraOn ? 'video' : 'video-off'}
        label="Camera"
        isOn={isCameraOn}
        onPress={onCamera}
        testId="vd-no-cam-png"
      />
      <Control
        name={isMicrophoneOn ? 'mic' : 'mic-off'}
        label="Microphone"
        isOn={isMicrophoneOn}
        onPress={onMicrophone}
        testId="vd-mic-png"
      />
      <Press aria-label="End call" testId="vd-call-png" onPress={onEnd} style={[styles.control, styles.end]}>
        <View style={styles.hungUp}>
          <Icon name="phone" size={26} color="white" />
        </View>
      </Press>
    </View>
  );
}

type ControlProps = Glyph & { label: string; isOn: boolean; onPress: () => void; testId: string };

function Control({ label, isOn, onPress, testId, ...icon }: ControlProps) {
  return (
    <Press
      aria-label={label}
      role="switch"
      aria-checked={isOn}
      testId={testId}
      onPress={onPress}
      style={[styles.control, !isOn && styles.off]}
    >
      <Icon {...icon} size={26} color={isOn ? 'highContrast' : 'white'} />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    right: 0,
    bottom: 50,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 24,
    pointerEvents: 'box-none',
  },
  control: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 32,
    borderColor: colors.white,
    backgroundColor: colors.white,
    boxShadow: `0 4px 16px ${accents.thumbShadow}`,
  },
  off: { backgroundColor: colors.highContrast },
  end: { backgroundColor: colors.errorText },
  hungUp: { transform: [{ rotate: '135deg' }] },
});
