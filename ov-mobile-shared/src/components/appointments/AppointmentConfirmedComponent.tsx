import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Page } from '../page/Page';
import { Picture } from '../pictures/Picture';
import { Text } from '../text/Text';

type AppointmentConfirmedComponentProps = {
  /** The provider has still to answer. */
  isRequest: boolean;
  /** For what is booked. */
  addToCalender?: () => void;
  goToChat: () => void;
};

/** The end of a booking: it worked, and what happens next. */
export function AppointmentConfirmedComponent(props: AppointmentConfirmedComponentProps) {
  const { isRequest, addToCalender, goToChat } = props;
  return (
    <Page
      style={styles.page}
      footer={
        <View style={styles.buttons}>
          {!isRequest && addToCalender && (
            <PrimaryButton look="second" text="Add to Calendar" onPress={addToCalender} />
          )}
          <PrimaryButton text="Go to chat" onPress={goToChat} />
        </View>
      }
    >
      <View style={styles.picture}>
        <Picture name={isRequest ? 'requested' : 'booked'} size={[342, 228]} />
      </View>
      <Text role="heading" face="serifProBold" size="TextH2" center>
        {isRequest ? 'Appointment \nrequest sent' : 'You are booked!'}
      </Text>
      <Text size="lead" color="mediumContrast" center style={styles.text}>
        {isRequest
          ? 'We’ve notified your provider of your appointment request. They’ll get back to you with a response within 24 hours.'
          : 'You have confirmed this appointment!'}
      </Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center' },
  buttons: { gap: 12 },
  picture: { alignItems: 'center', marginBottom: 24 },
  text: { alignSelf: 'center', maxWidth: 330, marginTop: 8 },
});
