import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import type { useSheets } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { connectKelvo } from '../../../store/kelvo/connector';
import { PrizeSheet } from '../prize/PrizeSheet';

type RewardSheetsProps = {
  sheets: ReturnType<typeof useSheets<'token' | 'prize'>>;
  onLeave: () => void;
};

const useTokens = connectKelvo(({ kelvo }) => ({ tokens: kelvo.kelvoContext?.tokens ?? 0 }));
const SPIN = 5;

/** Praises the member for a token; five of them turn the prize wheel. */
export function RewardSheets({ sheets, onLeave }: RewardSheetsProps) {
  const { tokens } = useTokens();
  const [hasSpun, setHasSpun] = useState(false);
  const spin = () => {
    setHasSpun(true);
    sheets.show('prize');
  };
  return (
    <>
      <BottomSheet
        {...sheets.of('token')}
        label="You have earned 1 token for checking in!"
        footer={
          tokens >= SPIN ? (
            <>
              <PrimaryButton look="second" text="Save for later" onPress={onLeave} />
              <PrimaryButton text="Spin the wheel (5 tokens)" onPress={spin} />
            </>
          ) : (
            <PrimaryButton text="Continue" onPress={onLeave} />
          )
        }
      >
        <View style={styles.content}>
          <Picture name="token" size={136} />
          <Text role="heading" face="serifProBold" size="TextH4" center>
            You have earned 1 token for checking in!
          </Text>
          {tokens >= SPIN ? (
            <Text size="note" color="mediumContrast" center>
              Now you have<Strong> {tokens} tokens.</Strong> You can save them for later or spin the wheel now and use
              your 5 tokens to earn reward.
            </Text>
          ) : (
            <Text size="note" color="mediumContrast" center>
              You have
              <Strong>
                {' '}
                {tokens} token{tokens !== 1 && 's'}
              </Strong>
              . Earn<Strong> {SPIN - tokens} more </Strong>and you can spin the prize wheel.
            </Text>
          )}
        </View>
      </BottomSheet>
      {hasSpun && <PrizeSheet {...sheets.of('prize')} onClosed={() => sheets.show('token')} onContinue={onLeave} />}
    </>
  );
}

const Strong = ({ children }: { children: ReactNode }) => (
  <Text face="manropeBold" color="successText">
    {children}
  </Text>
);

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 8, paddingBottom: 12 } });
