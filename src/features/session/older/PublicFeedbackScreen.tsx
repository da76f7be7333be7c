import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { FeedbackBox } from 'ov-mobile-shared/src/components/session/FeedbackBox';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { FeedbackParams } from '../review';
import { StepSegments } from './StepSegments';

export function PublicFeedbackScreen({ route, navigation }: ScreenProps<FeedbackParams>) {
  const [comment, setComment] = useState(route.params.publicFeedback ?? '');
  return (
    <Page
      header={<StepSegments filled={3.75} />}
      footer={
        <View style={styles.buttons}>
          {!comment && (
            <TextLink text="Skip For Now" onPress={() => navigation.replace(Screens.QUIBLY_QUESTION_SCREEN)} />
          )}
          <PrimaryButton
            text="Add Public Feedback"
            disabled={!comment}
            onPress={() =>
              navigation.navigate(Screens.SEND_FEEDBACK_SCREEN, { ...route.params, publicFeedback: comment })
            }
          />
        </View>
      }
    >
      <Text role="heading" face="serifProBold" size="TextH3" center style={styles.title}>
        Add Public Feedback
      </Text>
      <FeedbackBox
        label="Public feedback"
        placeholder="Enter your public comment. It will appear on the provider’s profile."
        testId="Enter-public-comment"
        value={comment}
        onChange={setComment}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ title: { paddingBottom: 24 }, buttons: { gap: 4 } });
