import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import type { PictureName } from 'ov-mobile-shared/src/components/pictures/pictures';
import type { ReactNode } from 'react';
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
  /** What a press began is under way. Whoever doesn't want to wait can leave. */
  isLoading?: boolean;
}

/** A page that says one thing and offers the ways on: offers on the way, and what ends a conversation. */
export function Offer({ onBack, picture, title, text, children, second, main, other, isLoading }: OfferProps) {
  const titleRef = useFirstRead();
  return (
    <FullPage
      onBack={onBack}
      background="screenBG"
      status={isLoading ? 'loading' : undefined}
      footer={
        <>
          {second && <PrimaryButton {...second} look="second" />}
          <PrimaryButton {...main} />
          {other && <TextLink {...other} />}
        </>
      }
    >
      <Telling picture={picture} title={title} titleRef={titleRef} text={text}>
        {children}
      </Telling>
    </FullPage>
  );
}
