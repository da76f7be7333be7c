import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { S3_BUCKET_LINK } from 'ov-mobile-shared/src/constants/services';
import { type ComponentProps, useState } from 'react';
import { DeepLinkOverlay } from '../../links/DeepLinkOverlay';
import { CONTENT_TYPE } from '../../services/constants/links';

type Offer = Pick<
  ComponentProps<typeof DeepLinkOverlay>,
  'branchLink' | 'branchOverlySubTitle' | 'branchOverlyDescription' | 'branchOverlyImage'
>;

const long =
  'Sleep comes more easily when the evening has a shape. This article helps you to find yours: when to put the phone away, what to do with thoughts that keep turning, and why a walk before dinner may do more than an hour in bed. It takes seven minutes to read.';

const offers: Record<string, Offer> = {
  'A provider': {
    branchLink: CONTENT_TYPE.RECOMMEND_PROVIDER_PROFILE,
    branchOverlySubTitle: 'Maya Okafor',
    branchOverlyDescription: 'Listens first. Works with people who worry a lot and sleep too little.',
    branchOverlyImage: 'people/maya-okafor_thumbnail.png',
  },
  'A provider without a picture': {
    branchLink: CONTENT_TYPE.RECOMMEND_PROVIDER_PROFILE,
    branchOverlySubTitle: 'Leo Brandt',
    branchOverlyDescription: 'Coach.',
  },
  'An article': {
    branchLink: CONTENT_TYPE.EDUCATION_CONTENT,
    branchOverlySubTitle: 'An evening that leads to sleep',
    branchOverlyDescription: long,
    branchOverlyImage: `${S3_BUCKET_LINK}covers/reading-by-the-window.png`,
  },
  'An article without a picture': {
    branchLink: CONTENT_TYPE.EDUCATION_CONTENT,
    branchOverlySubTitle: 'How sleep and worry feed each other',
    branchOverlyDescription: long,
  },
  'A group': {
    branchLink: CONTENT_TYPE.GROUP_RECOMMENDATION,
    branchOverlySubTitle: 'New Parents',
    branchOverlyDescription: 'Tuesday evenings, cameras optional.',
  },
  'Something to note': {
    branchLink: CONTENT_TYPE.PROFILE_ELEMENT,
    branchOverlySubTitle: 'One month without a drink',
    branchOverlyDescription: 'We have written it down for you.',
  },
  'A chatbot': {
    branchLink: CONTENT_TYPE.SHARE_CHATBOT,
    branchOverlySubTitle: 'Coping skills',
    branchOverlyDescription: 'Five minutes for a hard day.',
  },
};

/** What can come with an opened share link. */
export function OffersPage() {
  const [shown, setShown] = useState(offers['A group']);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      {Object.entries(offers).map(([name, offer]) => (
        <PrimaryButton
          key={name}
          text={name}
          onPress={() => {
            setShown(offer);
            setIsOpen(true);
          }}
        />
      ))}
      {shown && (
        <DeepLinkOverlay {...shown} modalVisible={isOpen} branchCloseOverlay={close} handleOnContinueButton={close} />
      )}
    </>
  );
}
