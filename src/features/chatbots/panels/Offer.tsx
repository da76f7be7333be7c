import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import type { PictureName } from 'ov-mobile-shared/src/components/pictures/pictures';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullPage } from './panel';
import { useFirstRead } from './useFirstRead';

export interface Way {
  text: string;
  onPress: () => void;
}

interface OfferProps {
  onBack: () => void;
  picture: PictureName;
  title: string;
  text?: string;
  /** Below the words. */
  children?: ReactNode;
  /** Above the main button. */
  second?: Way;
  main: Way;
  /** Below it, as a link. */
  other?: Way;
  /** What the main button or the link began is under way. */
  isLoading?: boolean;
}

/** A page that says one thing and offers the ways on: offers on the way, and what ends a conversation. */
export function Offer({ onBack, picture, title, text, children, second, main, other, isLoading }: OfferProps) {
  return (
    <FullPage
      onBack={onBack}
      background="screenBG"
      isLoading={isLoading}
      footer={
        <View style={styles.ways}>
          {second && <PrimaryButton {...second} look="second" />}
          <PrimaryButton {...main} />
          {other && <TextLink {...other} />}
        </View>
      }
    >
      <Telling picture={picture} title={title} titleRef={useFirstRead()} text={text}>
        {children}
      </Telling>
    </FullPage>
  );
}

const styles = StyleSheet.create({ ways: { gap: 12 } });
