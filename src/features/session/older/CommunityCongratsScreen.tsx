import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { ContributionParams } from './contribution';

export function CommunityCongratsScreen({ route, navigation }: ScreenProps<ContributionParams>) {
  return (
    <Page
      footer={
        <PrimaryButton
          text="Continue"
          testId="continue"
          onPress={() => navigation.replace(Screens.REWARD_POINTS_SCREEN, route.params)}
        />
      }
    >
      <View style={styles.page}>
        <Text role="heading" face="serifProBold" size="TextH3" center>
          Congrats! You've sent <Text color="successText">${route.params.amount}</Text> to the Orvanta Community.
        </Text>
        <Text size="lead" color="mediumContrast" center style={styles.text}>
          100% of the money is used for clinical care.
        </Text>
        <Picture name="Appt-sent" size={176} style={styles.picture} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { maxWidth: 240 },
  picture: { marginTop: 24 },
});
