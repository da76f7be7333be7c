import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { useState } from 'react';
import { ask } from '../../../services/ask';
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
    const isTold = await ask(() => PaymentService.updateSubscriptionStatus());
    setIsLoading(false);
    if (isTold) navigation.replace(Screens.PENDING_CONNECTIONS_SCREEN, route.params);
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
