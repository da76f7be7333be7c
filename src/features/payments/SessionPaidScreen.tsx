import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import { connectPayment } from '../../store/payment/connector';

const useWallet = connectPayment(({ payment }) => ({ balance: payment.wallet.balance }));

export function SessionPaidScreen({ navigation }: ScreenProps) {
  const { balance, fetchWalletSilently } = useWallet();
  useEffect(() => void fetchWalletSilently({ isQuiet: true }), [fetchWalletSilently]);
  return (
    <Page
      onBack={navigation.goBack}
      footer={<PrimaryButton text="back to chat" testId="back-to-chat" capitals onPress={navigation.goBack} />}
    >
      <Telling picture="ready" title="Congrats, your Telehealth Session is paid">
        <Text face="manropeBold" color="successText" style={styles.amount}>
          ${balance}
        </Text>
        <Text color="mediumContrast">Account balance</Text>
      </Telling>
    </Page>
  );
}

const styles = StyleSheet.create({ amount: { fontSize: 40, lineHeight: 52, letterSpacing: 0 } });
