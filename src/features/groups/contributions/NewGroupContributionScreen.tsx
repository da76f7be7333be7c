/*
 * Lets an amount be chosen for a group and leads on to a page of thanks. The amount lives in this
 * screen's state alone: the next screen gets no params, and the card is given a fixed joinedGroup
 * instead of loaded details.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { AmountChooser } from 'ov-mobile-shared/src/components/choices/AmountChooser';
import { PageTitle } from 'ov-mobile-shared/src/components/headers/PageTitle';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { CommonGroupCard } from '../CommonGroupCard';

/** A gift to a group as it may become: so far it goes nowhere. */
export function NewGroupContributionScreen({ navigation }: ScreenProps) {
  // Starts at '10', the amount that the chooser also marks as popular. Continue pushes, so this
  // screen stays in the stack and coming back finds the amount as it was.
  const [amount, setAmount] = useState('10');
  return (
    <Page
      onBack={navigation.goBack}
      footer={<PrimaryButton text="Continue" onPress={() => navigation.push(Screens.NEW_CONTRIBUTION_DONE_SCREEN)} />}
    >
      <PageTitle
        title="Contribute to the group"
        text="100% of the money you pay for the group goes to clinical care for people who can't currently afford it."
      />
      <View style={{ gap: 24 }}>
        <CommonGroupCard groupDetails={{ joinedGroup: true }} />
        <AmountChooser
          withField
          tone="pink"
          amounts={[2, 5, 10, 20, 50]}
          popular={10}
          amount={amount}
          onChange={setAmount}
        />
      </View>
    </Page>
  );
}
