import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CONNECTIONS_SEGMENTS_OPTIONS, PLAN_STATUS } from '../../../services/constants/kelvo';
import { PlanItems } from './PlanItems';
import type { PlanStatusSection } from './planSections';

/** The items of a plan that stand alike. What there is still to do is open at first. */
export function PlanSection({ title, data }: PlanStatusSection) {
  const [isOpen, setIsOpen] = useState(title === 'NOT_STARTED' || title === 'IN_PROGRESS');
  return (
    <View>
      <Press aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.heading}>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color="neutral100Icon" />
        <Text face="manropeBold" size="entryTitle" style={styles.title}>
          {PLAN_STATUS[title]?.value}
        </Text>
        <Text size="note" color="mediumContrast">
          {data.length} {data.length > 1 ? 'items' : 'item'}
        </Text>
      </Press>
      {isOpen && <PlanItems items={data} segment={CONNECTIONS_SEGMENTS_OPTIONS.FULL_PLAN} />}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, marginTop: 12 },
  title: { flex: 1 },
});
