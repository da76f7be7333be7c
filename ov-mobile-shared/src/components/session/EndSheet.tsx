import { View } from 'react-native';
import { IconButton } from '../buttons/IconButton';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { BottomSheet } from '../sheet/BottomSheet';

interface EndSheetProps {
  isOpen: boolean;
  onClosed: () => void;
  onBeBack: () => void;
  onEnd: () => void;
  /** It is ending already. */
  isEnding?: boolean;
}

/** What the red button of a session asks: for a moment, or for good? */
export function EndSheet({ isOpen, onClosed, onBeBack, onEnd, isEnding }: EndSheetProps) {
  return (
    <BottomSheet label="Leave the session" isOpen={isOpen} onClosed={onClosed}>
      <View style={{ alignSelf: 'center', marginTop: -16 }}>
        <IconButton name="chevron-down" label="Stay in the session" onPress={onClosed} />
      </View>
      <PrimaryButton isFinal text="I will be Back" testId="wil-be-back" onPress={onBeBack} />
      <PrimaryButton look="bad" text="End Session" testId="end-session" disabled={isEnding} onPress={onEnd} />
    </BottomSheet>
  );
}
