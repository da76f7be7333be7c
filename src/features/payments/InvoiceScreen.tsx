import type { Money } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Details } from 'ov-mobile-shared/src/components/rows/Details';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { Secured } from './Secured';

/** What a session cost, and who paid for what of it. */
export function InvoiceScreen({ route, navigation }: ScreenProps<{ serviceCost?: Money } | undefined>) {
  const cost = `$${route.params?.serviceCost ?? 0}`;
  return (
    <Page
      onBack={navigation.goBack}
      title="Cost Breakdown"
      style={styles.page}
      footer={
        <View style={styles.buttons}>
          <PrimaryButton
            text="Add Funds"
            testId="add-funds"
            onPress={() => navigation.navigate(Screens.MY_WALLET_SCREEN)}
          />
          <Secured />
        </View>
      }
    >
      <Details
        rows={[
          ['Average Billed Cost', '$0'],
          ['Orvanta Savings', '$0'],
          ['Your Cost', cost],
        ]}
      />
      <Details
        rows={[
          ['Insurance', '-$0'],
          ['From Balance', '-$0'],
          ['Final Cost', cost],
        ]}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: 20 }, buttons: { gap: 12 } });
