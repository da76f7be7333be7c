import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../styles/colors';
import { IconButton } from '../buttons/IconButton';
import type { ActionRowProps } from '../rows/IconTile';
import { TransactionSingleActionItem } from '../rows/TransactionSingleActionItem';
import { Overlay, unframed } from '../sheet/Overlay';
import { useChoice } from '../sheet/useChoice';
import { Text } from '../text/Text';

type ActionsPanelProps = {
  isOpen: boolean;
  onClosed: () => void;
  /** Each closes the panel first. One that is false is left out. */
  actions: readonly (ActionRowProps | false)[];
};

/** What can be done with a person, from the top of the screen. */
export function ActionsPanel({ isOpen, onClosed, actions }: ActionsPanelProps) {
  const { top } = useSafeAreaInsets();
  const { choose, onGone } = useChoice(isOpen, onClosed);
  return (
    <Overlay label="Actions" isOpen={isOpen} onClosed={onClosed} onGone={onGone}>
      {(open, title) => (
        <Animated.View style={[styles.panel, { paddingTop: top + 12, opacity: open }]}>
          <View style={styles.head}>
            <Text ref={title} tabIndex={-1} role="heading" face="manropeBold" size="TextH5" style={unframed}>
              Actions
            </Text>
            <IconButton name="x" label="Close actions" onPress={onClosed} />
          </View>
          {actions.map(
            (action) =>
              action && (
                <TransactionSingleActionItem key={action.title} {...action} onPress={() => choose(action.onPress)} />
              ),
          )}
        </Animated.View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    gap: 12,
    paddingHorizontal: 24,
    paddingBottom: 24,
    borderBottomLeftRadius: 32,
    borderBottomRightRadius: 32,
    backgroundColor: colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
