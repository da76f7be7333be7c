import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { SOMETHING_WENT_WRONG } from '../../../services/ask';
import { PaymentService } from '../../../services/PaymentService';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { SignupPage } from '../parts/SignupPage';
import type { OnboardingParams } from './params';

/** Would the member like to contribute every month? Going on without it is told to the back end. */
export function ContributionGateScreen({ route, navigation }: ScreenProps<OnboardingParams | undefined>) {
  const [isLoading, setIsLoading] = useState(false);

  const skip = async () => {
    setIsLoading(true);
    const reply = await PaymentService.updateSubscriptionStatus().catch(() => undefined);
    setIsLoading(false);
    if (reply && !isErrorReply(reply)) navigation.replace(Screens.PENDING_CONNECTIONS_SCREEN, route.params);
    else AlertUtil.showErrorMessage(reply ? reply.errors[0]?.endUserMessage : SOMETHING_WENT_WRONG);
  };

  return (
    <SignupPage
      isLoading={isLoading}
      picture="onBoarding-2"
      pictureSize={[342, 269]}
      title="Our community is here to support each other."
      text="By making an ongoing contribution, you could change someone’s life.  100% of contributions go to clinical care for those who can’t afford to pay full price."
      footer={
        <>
          <PrimaryButton text="Continue" onPress={skip} />
          <TextLink
            text="I want to contribute"
            onPress={() => navigation.push(Screens.SUBSCRIPTION_REQUIRED_SCREEN, route.params)}
          />
        </>
      }
    />
  );
}
