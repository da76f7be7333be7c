import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CONTINUE_SUBTITLE } from '../../constants/appointments';
import { openAppSettings } from '../../platform/permissions';
import { colors } from '../../styles/colors';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Page } from '../page/Page';
import { Animation } from '../pictures/Animation';
import { Text } from '../text/Text';
import { useSessionPermissions } from './useSessionPermissions';

interface TelehealthPermissionComponentProps {
  backClicked: () => void;
  socketConnected: boolean;
  /** The member is about to leave the app for a moment. */
  navigatingToSettings: () => void;
  navigateToTelehealth: () => void;
}

const steps = {
  camera: {
    picture: 'camera',
    heading: 'Allow access to camera',
    text: 'Orvanta Telehealth uses video chat and requires access to your camera, so the other person can see you.',
    button: 'Enable Camera',
    testId: 'enable-camera',
  },
  microphone: {
    picture: 'microphone',
    heading: 'Allow access to microphone',
    text: 'Orvanta Telehealth also requires access to your microphone, so the other person can hear you speak.',
    button: 'Enable Microphone',
    testId: 'enable-microphone',
  },
  done: {
    picture: 'ready',
    heading: 'GREAT JOB ! YOU ARE ALL SET',
    text: CONTINUE_SUBTITLE.replace(/\s+/g, ' '),
    button: 'Continue',
    testId: 'continue',
  },
} as const;

/** Camera, then microphone, then into the session. */
export function TelehealthPermissionComponent(props: TelehealthPermissionComponentProps) {
  const { step, isBlocked, request } = useSessionPermissions();
  const isShort = useWindowDimensions().height < 640;
  if (!step) return <Page onBack={props.backClicked} status="loading" />;

  const { picture, heading, text, button, testId } = steps[step];
  const press = () => {
    if (step === 'done') return props.navigateToTelehealth();
    if (!isBlocked) return void request(step);
    props.navigatingToSettings();
    openAppSettings().catch(console.warn);
  };
  return (
    <Page
      onBack={props.backClicked}
      footer={
        <>
          <PrimaryButton
            text={isBlocked ? 'GO TO SETTINGS' : button}
            testId={testId}
            disabled={step === 'done' && !props.socketConnected}
            onPress={press}
          />
          <View aria-hidden style={styles.dots}>
            <View style={[styles.dot, step !== 'camera' && styles.faded]} />
            <View style={[styles.dot, step === 'camera' && styles.faded]} />
          </View>
        </>
      }
    >
      <View style={styles.telling}>
        <Text role="heading" face="serifProBold" size="TextH3" center>
          {'Welcome to\nOrvanta Telehealth'}
        </Text>
        <View style={styles.picture}>
          <Animation name={picture} size={isShort ? 120 : 176} />
        </View>
        <Text role="heading" aria-live="polite" face="manropeBold" center style={styles.capitals}>
          {heading}
        </Text>
        <Text size={step === 'done' ? 'note' : 'lead'} color="mediumContrast" center style={styles.text}>
          {text}
        </Text>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  telling: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 16 },
  picture: { marginVertical: 24 },
  capitals: { textTransform: 'uppercase' },
  text: { maxWidth: 330 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingTop: 20 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.mainBlue },
  faded: { opacity: 0.3 },
});
