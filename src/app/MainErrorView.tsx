/*
 * Draws the page that replaces a failed screen or the whole app, and offers ways on from there:
 * reload, send a report by mail, or go back if the caller gave `onBack`. The error's message and
 * stack feed both the details that unfold on the page and the body of the mail. The name of the
 * current route joins them where there is one. The page reads no store and no context of the app's
 * own, so it can also stand outside the store's provider, as it does when the whole app has
 * failed.
 */
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { Animation } from 'ov-mobile-shared/src/components/pictures/Animation';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';
import { restartApp } from 'ov-mobile-shared/src/platform/restart';
import { splashScreen } from 'ov-mobile-shared/src/platform/splashScreen';
import { HttpClient } from 'ov-mobile-shared/src/services/HttpClient';
import { openLink } from 'ov-mobile-shared/src/services/openLink';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useEffect, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '../services/NavigationService';

interface MainErrorViewProps {
  error: Error;
  /** Away from the one screen that failed. */
  onBack?: () => void;
}

/** Stands in place of what a fault in the program has ended: a screen, or the whole app. */
export function MainErrorView({ error: { stack = '', message }, onBack }: MainErrorViewProps) {
  const [descShown, setDescShown] = useState(false);
  // Taken once, at the first drawing, so the details and the report keep naming the same screen
  // even if the route changes while this page stands. Without a route it is undefined, and both
  // leave the sentence out.
  const [screen] = useState(() => NavigationService.getCurrentRouteParams()?.routeName);
  const { top } = useSafeAreaInsets();
  // The picture is two thirds as high as it is wide: 390 by 260 on a window 390 wide, and never
  // more than 480 by 320.
  const width = Math.min(useWindowDimensions().width, 480);
  // A fault during startup can come while the splash screen still covers everything, which would
  // hide this page too. The function is itself the effect, so it has to work without `this` and
  // return nothing but, at most, a cleanup function.
  useEffect(splashScreen.hide, []);

  const sendReport = () => {
    const route = screen ? `The error appeared on screen ${screen}\n\n\n` : '';
    const body = `Here are the crash details: \n${route}Error Message: ${message}\n\n\nStackTrace: \n${stack}\n\n`;
    // The result is put straight behind the mail address, so it must bring its own question mark
    // and encode the line breaks of the body.
    const query = HttpClient.generateQueryParams({ subject: 'Member App Crashed', body });
    openLink(`mailto:${environmentConfig.crashReportEmail}${query}`);
  };

  // The safe area leaves out the top edge so that the picture reaches under the status bar. The
  // back button therefore adds the inset itself: with one of 47 it sits at 53. The footer stays
  // outside the scroll view, which keeps its links in reach however long the stack is.
  return (
    <>
      <StatusBar barStyle="dark-content" />
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <Picture name="sign-up-bg" size={[width, width / 1.5]} />
          <View style={styles.frame}>
            <Animation name="quibly-talking" size={120} />
          </View>
          <Text role="heading" face="manropeMedium" size="bodyTextM" center>
            Something went wrong. We're unable to proceed you further.
          </Text>
          <Link text={descShown ? 'Hide Details' : 'View Details'} onPress={() => setDescShown(!descShown)} />
          {descShown && (
            <View style={styles.details}>
              <Text size="bodyTextExtraS">{screen && `The error corresponding screen is ${screen}`}</Text>
              <Text size="bodyTextExtraS">{message}</Text>
              <Text size="bodyTextExtraS" color="mediumContrast">
                {stack}
              </Text>
            </View>
          )}
        </ScrollView>
        {onBack && (
          <View style={[styles.back, { top: top + 6 }]}>
            <IconButton onPicture name="chevron-left" label="Back" onPress={onBack} />
          </View>
        )}
        <View style={styles.footer}>
          <Link text="Reload App" onPress={restartApp} />
          <Link text="Send Crash Report" onPress={sendReport} />
        </View>
      </SafeAreaView>
    </>
  );
}

function Link({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.link}>
      <Text face="manropeBold" size="linkTextM" color="primaryText">
        {text}
      </Text>
    </Press>
  );
}

/**
 * The frame is a circle: 120 for the animation and 12 of padding on either side make 144, twice
 * the radius of 72. Its negative margin pulls it up over the picture.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundImage: `linear-gradient(${colors.white}, ${colors.primaryColorBG})` },
  content: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 24, paddingBottom: 24, gap: 16 },
  frame: {
    marginTop: -104,
    marginBottom: 24,
    padding: 12,
    borderRadius: 72,
    backgroundColor: colors.white,
    boxShadow: `0 4px 24px ${colors.shadowColor2}`,
  },
  back: { position: 'absolute', left: 16 },
  details: { alignSelf: 'stretch', gap: 8, padding: 16, borderRadius: 8, backgroundColor: colors.white },
  footer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', padding: 8 },
  link: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16 },
});
