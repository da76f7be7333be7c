/*
 * Lets the member choose an amount for a group once useDonationCheck has opened the page, and
 * hands it to the payment screen. useCallPartner first completes the route's connection from the
 * contacts. The payment itself is left to the other screen, which is given an onSuccess to lead on
 * to the thanks.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { AmountChooser } from 'ov-mobile-shared/src/components/choices/AmountChooser';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { isPayable } from '../../../components/payment/amounts';
import { leave } from '../../../flows/places';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { type CallParams, useCallPartner } from '../callPartner';
import { Appeal } from './Appeal';
import { useDonationCheck } from './useDonationCheck';

const AMOUNTS = [2, 5, 10, 20, 50];

/** After a call with a group, the member may give something to it. */
export function GroupDonationScreen(props: ScreenProps<CallParams>) {
  const { route, navigation } = props;
  const connection = useCallPartner(route.params);
  const { channelUrl, groupDonationSettings } = connection;
  // A suggestion of 25 starts at '25', which need not be one of AMOUNTS; none, or 0, starts at
  // '10'. It is read at the first render only, so a later change does not overwrite the member's
  // choice.
  const [amount, setAmount] = useState(String(groupDonationSettings?.suggestedAmount || 10));
  const { isOpen, name = connection.name } = useDonationCheck(channelUrl, () => leave(navigation));
  if (!isOpen) return <Page status="loading" onBack={navigation.goBack} />;

  const pay = () =>
    navigation.navigate(Screens.ADD_PAYMENT_METHOD_AND_PAY_SCREEN, {
      amount,
      type: 'GROUP_DONATIONS',
      reference: channelUrl,
      // The name found by the check is laid over the connection, so the screens that follow get
      // the one shown here.
      onSuccess: () => navigation.replace(Screens.GROUP_CONTRIBUTION_SCREEN, { groupInfo: { ...connection, name } }),
    });
  return (
    <Page
      onBack={navigation.goBack}
      footer={<PrimaryButton text="Continue" disabled={!isPayable(amount)} onPress={pay} />}
    >
      <Appeal
        picture="onBoarding-5"
        title={`Thanks for participating in the ${name}`}
        text="Everyone in Orvanta contributes to help other members of the community."
      />
      <AmountChooser withField amounts={AMOUNTS} popular={10} amount={amount} onChange={setAmount} />
      <Text size="note" color="mediumContrast" center style={{ marginTop: 20 }}>
        100% of the money you pay for the group goes to clinical care for people they can't currently afford it.
      </Text>
    </Page>
  );
}
