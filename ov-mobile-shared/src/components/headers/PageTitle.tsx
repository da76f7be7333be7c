import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';

interface PageTitleProps {
  title: string;
  /** The line below it. */
  text?: string;
  /** What follows has room of its own above: a heading. */
  tight?: boolean;
}

/** The name of a place or a thing, on the left below the back control. */
export function PageTitle({ title, text, tight = false }: PageTitleProps) {
  return (
    <View style={[styles.title, tight && styles.tight]}>
      <Text role="heading" face="manropeBold" size="pageTitle">
        {title}
      </Text>
      {text && (
        <Text size="lead" color="mediumContrast">
          {text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ title: { gap: 8, marginBottom: 24 }, tight: { marginBottom: 0 } });
