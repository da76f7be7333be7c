import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { FeedbackBox } from 'ov-mobile-shared/src/components/session/FeedbackBox';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { Public_TextArea_Label } from 'ov-mobile-shared/src/constants/formLabels';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { quietly } from '../../services/ask';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { FeedbackParams } from './review';
import { goOnAfterFeedback, useSendFeedback } from './useSendFeedback';

/** A few words for the provider's page, if the member likes. */
export function PrivateFeedbackScreen(props: ScreenProps<FeedbackParams>) {
  const { route, navigation } = props;
  const { publicFeedback, isAnswered } = route.params;
  const [comment, setComment] = useState(publicFeedback ?? '');
  const sendRating = useSendFeedback({ ...route.params, publicFeedback: null });

  /** The next screen is there by then: one failure is not worth a word. */
  const sendTwice = async () => (await sendRating(quietly)) ?? (await sendRating());
  const skip = () => {
    if (isAnswered) void sendTwice();
    goOnAfterFeedback(props);
  };
  return (
    <Page onBack={() => navigation.goBack()} steps={[1, 4]}>
      <View style={styles.head}>
        <Text role="heading" face="serifProBold" size="TextH3" center>
          Share your Feedback
        </Text>
        <Text size="lead" color="mediumContrast" center>
          Add your public feedback, this will be displayed on your provider’s profile.
        </Text>
      </View>
      <View style={styles.labels}>
        <Text face="manropeBold">Public feedback</Text>
        <Text size="note" color="mediumContrast">
          Optional
        </Text>
      </View>
      <FeedbackBox
        label="Public feedback, optional"
        placeholder={Public_TextArea_Label}
        autoFocus
        value={comment}
        onChange={setComment}
      />
      <View style={styles.buttons}>
        <PrimaryButton
          text="Add Feedback"
          arrowIcon
          disabled={!comment}
          onPress={() =>
            navigation.navigate(Screens.SEND_FEEDBACK_SCREEN, { ...route.params, publicFeedback: comment })
          }
        />
        {!comment && <TextLink text="Skip For Now" onPress={skip} />}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { gap: 8 },
  labels: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginTop: 20, marginBottom: 8 },
  buttons: { gap: 4, marginTop: 16 },
});
