import { Animated, ScrollView, StyleSheet } from 'react-native';
import { colors } from '../../styles/colors';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Text } from '../text/Text';
import { Overlay, unframed } from './Overlay';

type ConfirmDialogProps = {
  isOpen: boolean;
  title: string;
  text?: string;
  /** The button that does it, named by what it does. */
  confirmText: string;
  cancelText?: string;
  onConfirm: () => void;
  /** Without it there is only the one way on. */
  onCancel?: () => void;
  /** It ends or deletes something: the safe way is the main button. */
  isBad?: boolean;
  /** The action is under way: neither button can be pressed. */
  isLoading?: boolean;
};

/** Asks before something that can't be undone. */
export function ConfirmDialog(props: ConfirmDialogProps) {
  const { isOpen, title, text, confirmText, cancelText = 'Cancel', onConfirm, onCancel } = props;
  const { isBad = false, isLoading = false } = props;
  const cancel = () => {
    if (!isLoading) onCancel?.();
  };
  return (
    <Overlay label={title} isOpen={isOpen} onClosed={cancel} style={styles.middle}>
      {(open, first) => (
        <Animated.View style={[styles.card, { opacity: open }]}>
          <ScrollView contentContainerStyle={styles.content}>
            <Text ref={first} tabIndex={-1} role="heading" face="serifProBold" size="TextH4" center style={unframed}>
              {title}
            </Text>
            {text && (
              <Text color="mediumContrast" center>
                {text}
              </Text>
            )}
            <PrimaryButton
              text={confirmText}
              look={isBad ? 'bad' : undefined}
              isFinal
              isLoading={isLoading}
              onPress={() => {
                if (isOpen && !isLoading) onConfirm();
              }}
            />
            {onCancel && <PrimaryButton look={isBad ? 'main' : 'second'} text={cancelText} onPress={cancel} />}
          </ScrollView>
        </Animated.View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: { width: '100%', maxWidth: 400, flexShrink: 1, borderRadius: 16, backgroundColor: colors.white },
  content: { gap: 16, padding: 24 },
});
