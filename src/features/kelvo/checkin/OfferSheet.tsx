import type { Answered } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import type { SheetPlace } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { View } from 'react-native';
import type { Activity } from '../parts/ActivityTile';
import { EarlierAnswers } from './EarlierAnswers';

type OfferSheetProps = SheetPlace & {
  activity: Activity;
  /** From an earlier time. Without all of them there is nothing to look back at. */
  answers: readonly Answered[];
  onDecline: () => void;
  onAccept: () => void;
};

/** Offers to think the activity over, or to do so anew. */
export function OfferSheet({ activity, answers, onDecline, onAccept, ...place }: OfferSheetProps) {
  const isUpdate = answers.length >= 4;
  const title = isUpdate ? 'Do you want to update responses?' : 'Would you like to answer a few questions?';
  return (
    <BottomSheet
      {...place}
      label={title}
      footer={
        <>
          <PrimaryButton look="second" text={isUpdate ? 'Don’t update' : 'No, thanks'} onPress={onDecline} />
          <PrimaryButton text={isUpdate ? 'Update (+1 token)' : 'Answer (+1 token)'} onPress={onAccept} />
        </>
      }
    >
      {isUpdate ? (
        <>
          <EarlierAnswers activity={activity} answers={answers} />
          <Text center>{title}</Text>
        </>
      ) : (
        <View style={{ gap: 8, paddingBottom: 12 }}>
          <Text role="heading" face="serifProBold" size="TextH4" center>
            {title}
          </Text>
          <Text size="note" color="mediumContrast" center>
            These questions help our guests to reflect on their activities, set intentions, and improve their success at
            achieving their reward.
          </Text>
        </View>
      )}
    </BottomSheet>
  );
}
