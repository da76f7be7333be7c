import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useSystemBack } from 'ov-mobile-shared/src/components/page/useSystemBack';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { openLink } from 'ov-mobile-shared/src/services/openLink';
import type { Color } from 'ov-mobile-shared/src/styles/colors';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthService } from '../../../services/AuthService';
import { AuthStore } from '../../../services/AuthStore';
import { inSession } from '../../../services/ask';
import { EMERGENCY_CALL_NUMBER, NATIONAL_SUICIDE_PREVENTION_HELP_LINE } from '../../../services/constants/contacts';
import { connectAuth } from '../../../store/auth/connector';

const useAuth = connectAuth(() => ({}));

/** For somebody who needs other help than ours, now. It tells the service, signs the phone out, and can't be left. */
export function EmergencyServiceScreen() {
  const { logout } = useAuth();

  useSystemBack(() => {});

  useEffect(() => {
    // The report carries the token, so the sign-out waits for it, however it ends.
    void inSession(report()).then(() => logout());
  }, [logout]);

  return (
    <Page style={styles.page}>
      <Text role="heading" face="serifProExtraBold" size="TextH1" maxFontSizeMultiplier={1}>
        {'Orvanta is not an\nemergency service.'}
      </Text>
      <Text size="bodyTextM" color="mediumContrast">
        {
          'Your response indicates that you could be having an emergency.\nOrvanta is not equipped to support what you’re going through right now'
        }
      </Text>
      <Call
        text="You should call 911 or seek immediate medical attention."
        number={EMERGENCY_CALL_NUMBER}
        color="mainPink"
      />
      <Text size="bodyTextM" color="mediumContrast">
        We know this can be scary but by calling 911 you’ll get connected to care that is better suited to help you
        right now
      </Text>
      <View>
        <Text size="bodyTextM" color="mediumContrast">
          If you’re thinking about hurting yourself you can also call the National Suicide Prevention Help Line at
        </Text>
        <Call text="1-800-273-8255." number={NATIONAL_SUICIDE_PREVENTION_HELP_LINE} color="primaryText" />
      </View>
    </Page>
  );
}

/** What a bad line has swallowed is sent again: somebody may be in danger. */
async function report() {
  const token = await AuthStore.getAuthToken(); // another member may sign in before the last try
  for (let tries = 0; tries < 3; tries++) {
    const reply = await AuthService.suicidalCriteria(token).catch(() => undefined);
    if (reply && !isErrorReply(reply)) return;
  }
}

function Call({ text, number, color }: { text: string; number: string; color: Color }) {
  return (
    <Press role="link" onPress={() => openLink(`tel:${number}`)} style={styles.call}>
      <Text face="manropeBold" size="bodyTextM" color={color}>
        {text}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 48 },
  call: { minHeight: 48, justifyContent: 'center' },
});
