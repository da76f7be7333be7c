/*
 * Shows a provider's services as a list from which one is picked, with a filter sheet beside it.
 * Selection, filtering and loading belong to the parent; only the opening of the sheet is kept
 * here. A press on a card goes to `updateCheckStatus`, and once `selectedItem` comes back the
 * footer offers to learn more or to schedule.
 */
import { useState } from 'react';
import type { ServiceOffering } from '../../api/records';
import { EmptyState } from '../marks/EmptyState';
import { ListPage, type ListPageProps } from '../page/ListPage';
import { ContentLoader } from '../skeletons/ContentLoader';
import { FilterButton, type FilterSection, FilterSheet } from './FilterSheet';
import { ScheduleButtons } from './ScheduleButtons';
import { ServiceCard } from './ServiceCard';

/**
 * These three are taken from the list page's own props, so their types follow it and they are
 * handed on unchanged.
 */
type SelectServiceV2ComponentProps = Pick<ListPageProps<ServiceOffering>, 'status' | 'isRefreshing' | 'onRefresh'> & {
  /**
   * Already narrowed by the parent. Its length is also the total shown in the sheet, so the number
   * follows each press on an option.
   */
  filteredItems: readonly ServiceOffering[];
  /**
   * Matched to the rows by `id`, not by reference, so the mark survives a reload that brings new
   * objects. The footer's buttons pass on this object, not the one in the row.
   */
  selectedItem?: ServiceOffering;
  updateCheckStatus: (service: ServiceOffering) => void;
  /** What the list can be narrowed by. */
  filters: FilterSection[];
  navigateLearnMoreScreen: (service: ServiceOffering) => void;
  nextStep: (service: ServiceOffering) => void;
  backClicked: () => void;
};

/** One of a provider's services. */
export function SelectServiceV2Component(props: SelectServiceV2ComponentProps) {
  const { filteredItems, selectedItem, updateCheckStatus, filters, navigateLearnMoreScreen, nextStep } = props;
  const { status, isRefreshing, onRefresh, backClicked } = props;
  // The sheet sits beside the list page in a fragment and stays mounted while closed; this flag
  // only tells it whether to show. The button's active look is separate and holds as soon as any
  // section has a chosen value.
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  return (
    <>
      <ListPage
        onBack={backClicked}
        title="Select Service"
        right={
          <FilterButton
            isActive={filters.some(({ chosen }) => chosen.length > 0)}
            onPress={() => setIsFilterOpen(true)}
          />
        }
        rows={filteredItems}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ServiceCard
            service={item}
            price={item.cost}
            isChosen={item.id === selectedItem?.id}
            onPress={updateCheckStatus}
          />
        )}
        status={status}
        skeleton={<ContentLoader type="appt-v2" numItems={3} />}
        empty={
          <EmptyState
            picture="nothing-found"
            title="No Service Available"
            text="No service right now. If you don’t think this is right, Please feel free to contact us."
          />
        }
        onRefresh={onRefresh}
        isRefreshing={isRefreshing}
        footer={
          selectedItem && (
            <ScheduleButtons
              onLearnMore={() => navigateLearnMoreScreen(selectedItem)}
              onSchedule={() => nextStep(selectedItem)}
            />
          )
        }
      />
      <FilterSheet
        isOpen={isFilterOpen}
        onClosed={() => setIsFilterOpen(false)}
        count={filteredItems.length}
        sections={filters}
      />
    </>
  );
}
