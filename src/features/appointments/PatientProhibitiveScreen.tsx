import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { LinkText } from 'ov-mobile-shared/src/components/text/LinkText';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { openLink } from 'ov-mobile-shared/src/services/openLink';
import { StyleSheet, View } from 'react-native';
import { goHome, leave } from '../../flows/places';
import { ORVANTA_HELP_EMAIL } from '../../services/constants/contacts';
import type { ScreenProps } from '../../services/routing';

/** For members whom the back end has barred from booking: how to get it back. */
export function PatientProhibitiveScreen({ navigation }: ScreenProps) {
  return (
    <Page
      onBack={() => leave(navigation)}
      style={styles.page}
      footer={
        <PrimaryButton
          testId="back-to-home"
          text="Back to Home"
          bgColor="highContrast"
          onPress={() => goHome(navigation)}
        />
      }
    >
      <View style={styles.picture}>
        <Picture name="booking-off" size={[342, 228]} />
      </View>
      <Text role="heading" face="serifProBold" size="TextH4" center style={styles.text}>
        Right now, your ability to book appointments in the app is turned off.
      </Text>
      <Text size="lead" color="mediumContrast" center style={styles.text}>
        {'Please contact your matchmaker or email us at '}
        <LinkText face="manropeBold" onPress={() => openLink(`mailto:${ORVANTA_HELP_EMAIL}`)}>
          {ORVANTA_HELP_EMAIL}
        </LinkText>
        {' to get this turned back on.'}
      </Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', alignItems: 'center' },
  picture: { marginBottom: 24 },
  text: { maxWidth: 330, marginTop: 8 },
});
