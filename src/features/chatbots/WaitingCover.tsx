import { Covered } from 'ov-mobile-shared/src/components/page/Covered';
import { column } from 'ov-mobile-shared/src/components/page/column';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';
import { AppContentLoader } from '../../components/AppContentLoader';

interface WaitingPageProps {
  isOnline?: boolean;
  /** Given when the wait has become too long to have no way out. */
  onBack?: () => void;
}

/** The next question, in grey. */
export const WaitingPage = ({ isOnline = true, onBack }: WaitingPageProps) => (
  <Page onBack={onBack} header={onBack ? undefined : <View style={styles.header} />} background="white" scroll={false}>
    {!isOnline && <Reconnecting />}
    <View style={[column, styles.skeleton]}>
      <AppContentLoader type="chat-bot-loader" numItems={1} />
    </View>
  </Page>
);

/** Lies over the conversation while the member waits for the chatbot, and under the panel that then comes. */
export const WaitingCover = ({ isCovered, ...page }: WaitingPageProps & { isCovered: boolean }) => (
  <View style={StyleSheet.absoluteFill}>
    <Covered covered={isCovered}>
      <WaitingPage {...page} />
    </Covered>
  </View>
);

export const Reconnecting = () => (
  <View role="status" style={styles.band}>
    <Text color="mediumContrast">Reconnecting...</Text>
  </View>
);

const styles = StyleSheet.create({
  header: { height: 56 },
  skeleton: { flex: 1, overflow: 'hidden' },
  band: { minHeight: 40, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.highContrastBG },
});
