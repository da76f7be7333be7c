import { View } from 'react-native';
import { Animation } from '../pictures/Animation';
import { Text } from '../text/Text';

export function QuiblyGreeting() {
  return (
    <View style={{ alignItems: 'center' }}>
      <Animation name="quibly-greeting" size={115} />
      <Text face="robotoItalic" color="greeting" center style={{ fontSize: 18, lineHeight: 27, letterSpacing: 0.79 }}>
        Great to see you again!
      </Text>
    </View>
  );
}
