import { PressChip } from 'ov-mobile-shared/src/components/marks/PressChip';
import { column } from 'ov-mobile-shared/src/components/page/column';
import type { MonthsProps } from 'ov-mobile-shared/src/components/times/MonthPager';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { ScrollView } from 'react-native';

/** All months side by side. */
export const MonthChips = ({ months, month, onChange }: MonthsProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    role="radiogroup"
    aria-label="Month"
    contentContainerStyle={{ gap: 8, paddingHorizontal: column.paddingHorizontal, paddingBottom: 12 }}
  >
    {months.map((one) => (
      <PressChip
        key={one}
        single
        text={formatTime(one, 'MMMM')}
        isChosen={one === month}
        onPress={() => onChange(one)}
      />
    ))}
  </ScrollView>
);
