import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import { Details } from 'ov-mobile-shared/src/components/rows/Details';
import { StyleSheet, View } from 'react-native';
import { shownText } from '../messages';
import { contentOf } from '../questions';
import { type PanelProps, SheetPage } from './panel';
import { useFirstRead } from './useFirstRead';

/** Something to do. Two answers at most are offered. */
export function ActivityOffer({ message, onSend, minimizePopup }: PanelProps) {
  const { activity, choices = [] } = contentOf(message).content ?? {};
  const [first, second] = choices;
  const titleRef = useFirstRead();
  return (
    <SheetPage
      onBack={minimizePopup}
      footer={
        <>
          {first && <PrimaryButton text={first} look="second" onPress={() => onSend(first)} />}
          {second && <PrimaryButton text={second} onPress={() => onSend(second)} />}
        </>
      }
    >
      <Telling picture="activity" title={activity?.title ?? ''} titleRef={titleRef} text={shownText(message)}>
        <View style={styles.details}>
          <Details
            rows={[
              ['Items Needed', activity?.itemsNeeded ?? ''],
              ['Time Needed', activity?.timeNeeded ?? ''],
            ]}
          />
        </View>
      </Telling>
    </SheetPage>
  );
}

const styles = StyleSheet.create({ details: { alignSelf: 'stretch', marginTop: 16 } });
