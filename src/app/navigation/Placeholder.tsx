import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';

/** Stands for a screen that is not there yet. */
export function Placeholder({ route, navigation }: ScreenProps<object | undefined>) {
  // It stands on the way from a session back home, which must not end here.
  const isOnTheWay = route.name === Screens.COMMUNITY_PAYMENT_SCREEN;
  useEffect(() => {
    if (isOnTheWay) navigation.replace(Screens.QUIBLY_QUESTION_SCREEN);
  }, [isOnTheWay, navigation]);
  return (
    <Page onBack={navigation.canGoBack() ? () => navigation.goBack() : undefined} style={styles.page}>
      <Text role="heading" face="serifProBold" size="TextH3" center>
        {route.name}
      </Text>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { justifyContent: 'center' } });
