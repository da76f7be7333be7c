/*
 * Thanks the member for the monthly contribution and tells what it makes possible. Continue passes
 * the route params on as they came, since they may carry the data that the connections screen
 * takes, and replaces this screen, so that going back from there does not show the thanks again.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { OfferParams } from './offer';

/**
 * Each sentence becomes a paragraph and serves as its React key, so no two may be the same.
 */
const MORE = [
  'Monthly app subscriptions make it possible for us to provide care to everyone, regardless of their ability to pay.',
  'You can adjust your monthly contribution at any time.',
];

/** After a monthly contribution was turned on during sign-up. */
export const OnBoardingContributionScreen = ({ route, navigation }: ScreenProps<OfferParams>) => (
  <Page
    onBack={navigation.goBack}
    footer={
      <PrimaryButton
        text="Continue"
        onPress={() => navigation.replace(Screens.PENDING_CONNECTIONS_SCREEN, route.params)}
      />
    }
  >
    <Telling
      picture="flower"
      title="Thank you for paying it forward!"
      text="Cost should never be a barrier to getting help."
    >
      {MORE.map((text) => (
        <Text key={text} size="lead" color="mediumContrast" center style={{ maxWidth: 330, marginTop: 8 }}>
          {text}
        </Text>
      ))}
    </Telling>
  </Page>
);
