import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '../../services/routing';

/** Stands for a screen that is not there yet. */
export function Placeholder({ route, navigation }: ScreenProps<object | undefined>) {
  return (
    <Page onBack={navigation.canGoBack() ? () => navigation.goBack() : undefined} style={styles.page}>
      <Text role="heading" face="serifProBold" size="TextH3" center>
        {route.name}
      </Text>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { justifyContent: 'center' } });
