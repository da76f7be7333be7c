import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { View } from 'react-native';

type AskSheetProps = {
  isOpen: boolean;
  title?: string;
  text?: string;
  /** The way that the app does not advise. */
  secondText: string;
  onSecond: () => void;
  mainText: string;
  onMain: () => void;
  onClosed: () => void;
  onGone?: () => void;
  /** The second way is taken, and takes a while. */
  isBusy?: boolean;
};

/** Asks something short, with two ways on. */
export function AskSheet(props: AskSheetProps) {
  const { title, text, secondText, onSecond, mainText, onMain, isBusy, ...place } = props;
  return (
    <BottomSheet
      {...place}
      label={title ?? text ?? mainText}
      footer={
        <>
          <PrimaryButton look="second" text={secondText} isLoading={isBusy} onPress={onSecond} />
          <PrimaryButton text={mainText} disabled={isBusy} onPress={onMain} />
        </>
      }
    >
      <View style={{ gap: 8, paddingBottom: 12 }}>
        {title && (
          <Text role="heading" face="serifProBold" size="TextH4" center>
            {title}
          </Text>
        )}
        {text && (
          <Text size={title ? 'note' : 'lead'} color={title ? 'mediumContrast' : 'highContrast'} center>
            {text}
          </Text>
        )}
      </View>
    </BottomSheet>
  );
}

/** Before somebody leaves a part that is not finished. */
export const ExitSheet = (props: { isOpen: boolean; onExit: () => void; onClosed: () => void }) => (
  <AskSheet
    isOpen={props.isOpen}
    text="Are you sure you want to exit? You’ll lose your progress in this section and you only have a few more to go."
    secondText="Yes, I’d like to exit"
    onSecond={props.onExit}
    mainText="I’ll keep going"
    onMain={props.onClosed}
    onClosed={props.onClosed}
  />
);
