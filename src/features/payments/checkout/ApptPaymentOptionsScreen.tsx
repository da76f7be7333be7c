import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { Opening } from '../Opening';
import type { CheckoutParams } from './params';

const OPTIONS = [
  {
    value: 'PAY_CASH',
    picture: 'bank-notes',
    title: 'Pay cash',
    text: 'A fast, affordable, and highly private way to pay. Access the same providers with transparent up-front pricing.',
  },
  {
    value: 'USE_INSURANCE',
    picture: 'insurance',
    title: 'Use insurance',
    text: 'Our services are fully covered or accessible with a co-pay for many of our insurance partners.',
  },
] as const;

export function ApptPaymentOptionsScreen({ route, navigation }: ScreenProps<CheckoutParams | undefined>) {
  const { params } = route;
  const [chosen, setChosen] = useState<(typeof OPTIONS)[number]['value']>('PAY_CASH');

  const goBack = () => {
    if (params?.profile?.patient?.passedFirstAppointmentFlow) navigation.goBack();
    else navigation.navigate(Screens.TAB_VIEW);
  };
  const navigateToRespectiveScreen = () => {
    if (chosen === 'PAY_CASH')
      navigation.navigate(Screens.APPOINTMENT_ACTUAL_PRICE_SCREEN, {
        ...params,
        selectedBillingProfile: null,
        payee: 'TRANSACTIONAL',
        paymentMethod: chosen,
      });
    else
      navigation.navigate(Screens.APPOINTMENT_INSURANCE_LIST_SCREEN, {
        ...params,
        payee: 'INSURANCE',
        paymentMethod: chosen,
      });
  };

  return (
    <Page onBack={goBack} footer={<PrimaryButton text="Continue" onPress={navigateToRespectiveScreen} />}>
      <Opening
        title="How would you like to pay?"
        text={'Quality care is only moments away.\nWe have options for all situations.'}
      />
      <View role="radiogroup" aria-label="How would you like to pay?" style={styles.options}>
        {OPTIONS.map(({ value, picture, title, text }) => (
          <Card key={value} tone="pink" isChosen={value === chosen} onPress={() => setChosen(value)}>
            <View style={styles.option}>
              <Picture name={picture} size={72} />
              <View style={styles.words}>
                <Text face="manropeBold" size="entryTitle">
                  {title}
                </Text>
                <Text size="note" color="mediumContrast">
                  {text}
                </Text>
              </View>
            </View>
          </Card>
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  options: { gap: 12 },
  option: { flexDirection: 'row', gap: 16, paddingVertical: 4 },
  words: { flex: 1, gap: 4 },
});
