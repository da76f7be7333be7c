import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Animation } from 'ov-mobile-shared/src/components/pictures/Animation';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import { endSession } from './leaveRating';

/** The end of what follows a session. */
export function QuiblyQuestionScreen({ navigation }: ScreenProps) {
  const size = useWindowDimensions().height < 640 ? 160 : 240;
  return (
    <Page steps={[3, 4]} footer={<PrimaryButton text="Continue" arrowIcon onPress={() => endSession(navigation)} />}>
      <View style={styles.page}>
        <View style={[styles.round, { width: size, height: size, borderRadius: size / 2 }]}>
          <Animation name="quibly-greeting" size={size * 0.73} />
        </View>
        <Text role="heading" face="serifProBold" size="TextH3" center>
          Keep up the great work!
        </Text>
        <Text size="lead" color="mediumContrast" center style={styles.text}>
          That's all for now. Check your home screen to see if you have new chatbots, or scroll through the library to
          learn more about a topic.
        </Text>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 16 },
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 24,
    overflow: 'hidden',
    backgroundColor: colors.primaryColorBG,
  },
  text: { maxWidth: 330 },
});
