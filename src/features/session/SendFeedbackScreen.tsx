import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import type { FeedbackParams } from './review';
import { goOnAfterFeedback, useSendFeedback } from './useSendFeedback';

/** The member reads once more what everybody will read. */
export function SendFeedbackScreen(props: ScreenProps<FeedbackParams>) {
  const { route, navigation } = props;
  const { publicFeedback } = route.params;
  const [isLoading, setIsLoading] = useState(false);
  const send = useSendFeedback(route.params);

  const shareFeedback = async () => {
    setIsLoading(true);
    const thanks = await send();
    setIsLoading(false);
    if (!thanks) return;
    AlertUtil.showSuccessMessage(thanks);
    goOnAfterFeedback(props);
  };
  return (
    <Page
      onBack={() => navigation.goBack()}
      steps={[1, 4]}
      isLoading={isLoading}
      footer={
        <>
          <PrimaryButton
            text="Send Feedback"
            arrowIcon
            testId="share-feedback"
            disabled={!publicFeedback}
            onPress={() => void shareFeedback()}
          />
          <TextLink text="Edit Feedback" onPress={() => navigation.goBack()} />
        </>
      }
    >
      <Text role="heading" face="serifProBold" size="TextH3" center style={styles.title}>
        Check Your Feedback
      </Text>
      <Card>
        <Text face="manropeBold">Public Feedback</Text>
        <Text face="serifProBold" size="TextH4">
          {publicFeedback}
        </Text>
      </Card>
    </Page>
  );
}

const styles = StyleSheet.create({ title: { paddingBottom: 24 } });
