/*
 * Stacks an animation over two centred paragraphs of fixed text, without props or state, so the
 * caller alone decides when it appears.
 */
import { StyleSheet, View } from 'react-native';
import { Animation } from '../pictures/Animation';
import { Text } from '../text/Text';

/** Encourages where there is nothing to tell of yet. */
export function ProgressReportEmptyView() {
  return (
    <View style={styles.view}>
      <Animation name="quibly-loading" size={200} />
      <Text center>
        We think you’ve already made progress by taking the step to start working with Orvanta, but if you want to see
        more detailed information on your progress, then just start chatting with the Orvanta Chat Bot.
      </Text>
      <Text center>
        All you have to do is chat and we’ll make sure you get the information you need when you need it.
      </Text>
    </View>
  );
}

/**
 * The gap parts the three children from one another, and the top margin sets them off from
 * whatever stands above.
 */
const styles = StyleSheet.create({ view: { alignItems: 'center', gap: 12, marginTop: 15 } });
