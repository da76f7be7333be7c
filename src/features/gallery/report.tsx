import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { BallAnimation, TreatAnimation } from 'ov-mobile-shared/src/components/report/countDrawings';
import { FilterActivitySheet } from 'ov-mobile-shared/src/components/report/FilterActivitySheet';
import { ProgressReportEmptyView } from 'ov-mobile-shared/src/components/report/ProgressReportEmptyView';
import { useState } from 'react';
import { View } from 'react-native';
import { Sample } from './parts';

const counts = Array.from({ length: 11 }, (_, index) => index + 1);

export function ReportPage() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Sample name="TreatAnimation, from 1 to more than 10">
        <View style={styles.row}>
          {counts.map((count) => (
            <TreatAnimation key={count} count={count} size={72} />
          ))}
        </View>
      </Sample>
      <Sample name="BallAnimation">
        <View style={styles.row}>
          {counts.map((count) => (
            <BallAnimation key={count} count={count} size={72} />
          ))}
        </View>
      </Sample>
      <Sample name="FilterActivitySheet">
        <PrimaryButton text="Filter" onPress={() => setIsOpen(true)} />
        <FilterActivitySheet isOpen={isOpen} onClosed={() => setIsOpen(false)} />
      </Sample>
      <Sample name="ProgressReportEmptyView">
        <ProgressReportEmptyView />
      </Sample>
    </>
  );
}

const styles = { row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } } as const;
