/*
 * Shows appointments under filter buttons, narrowed by a search and revealed ten at a time. The
 * data flows in one direction: the search result, or else the full list, is filtered by the chosen
 * label and then cut to the current count. The badges are counted from the searched list too, so
 * they agree with the rows a filter would show. A failed load empties the list, hides the filters
 * and the search icon, and offers a retry.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colorOf, colors } from '../../../styles/colors';
import { SideScroll } from '../../cards/SideScroll';
import { SliderSearch } from '../../headers/SliderSearch';
import { QuiblyLoader } from '../../loading/QuiblyLoader';
import { EmptyState } from '../../marks/EmptyState';
import { ListPage } from '../../page/ListPage';
import { Page } from '../../page/Page';
import { Press } from '../../press/Press';
import { Text } from '../../text/Text';
import { useMinute } from '../../times/useMinute';
import { searchAppointments } from '../search';
import { AppointmentsCardComponent, type ListedAppointment } from './AppointmentsCardComponent';
import { type FilterLabel, filters } from './filters';

type AppointmentsListComponentProps = {
  appointments: ListedAppointment[];
  isLoading: boolean;
  /** The load failed. */
  error: boolean;
  fetch?: () => void;
  showDetails: (appointment: ListedAppointment) => void;
  addToCalendar: (appointment: ListedAppointment) => void;
};

/**
 * Paging is local: all appointments are already here, and a further page just raises the number of
 * rows drawn.
 */
const PAGE = 10;

/** All appointments under a row of filters. */
export function AppointmentsListComponent(props: AppointmentsListComponentProps) {
  const { appointments, isLoading, error, fetch, showDetails, addToCalendar } = props;
  // One moment for the rows, the badges and the cards, so a badge cannot disagree with its list.
  const now = useMinute();
  const [label, setLabel] = useState<FilterLabel>('Today');
  // Undefined means that no search is on. The header below is compared by identity: when it hands
  // back the very array it was given, nothing is stored, and later changes to the appointments
  // show through.
  const [found, setFound] = useState<ListedAppointment[]>();
  const [count, setCount] = useState(PAGE);
  // Has to stay below the hooks, since React needs the same hooks in the same order on every
  // render. Loading also wins over an error.
  if (isLoading)
    return (
      <Page>
        <QuiblyLoader />
      </Page>
    );

  const shown = found ?? appointments;
  // The label is drawn from the same table, so find succeeds; the fallback satisfies the type,
  // which allows undefined.
  const filter = filters.find((one) => one.label === label) ?? filters[0];
  const rows = shown.filter((appointment) => filter.has(appointment, now));
  const choose = (chosen: FilterLabel) => {
    setLabel(chosen);
    // A new filter starts from the first page again. With 23 rows the count goes 10, 20, 30: at 20
    // there is still a next page, at 30 there is none and slice gives all 23.
    setCount(PAGE);
  };

  return (
    <ListPage
      header={
        <SliderSearch
          options={{
            screenTitle: 'Appointments',
            searchFieldPlaceholder: 'Search Appointments',
            listItems: appointments,
            filter: searchAppointments,
          }}
          propagate={(items) => setFound(items === appointments ? undefined : items)}
          hideSearchIcon={error}
        />
      }
      top={
        !error && (
          <SideScroll>
            {filters.map((one) => {
              const isChosen = one.label === label;
              // Filters without the counts key keep 0, and 0 draws no badge. The "in" test is
              // needed because the constant table gives each entry its own type, and some of these
              // lack the key.
              const number = 'counts' in one ? shown.filter((appointment) => one.has(appointment, now)).length : 0;
              // The warning colour is for a filter that is not open; once chosen, its number looks
              // like the others.
              const isUrgent = 'counts' in one && one.counts === 'urgent' && !isChosen;
              return (
                <Press
                  key={one.label}
                  isOn={isChosen}
                  onPress={() => choose(one.label)}
                  style={[styles.filter, isChosen && styles.chosen]}
                >
                  <Text size="note" color={isChosen ? 'white' : 'highContrast'}>
                    {one.label}
                  </Text>
                  {number > 0 && (
                    <View style={styles.badge}>
                      <Text face="manropeBold" size="small" color={isUrgent ? 'errorText' : 'highContrast'}>
                        {number}
                      </Text>
                    </View>
                  )}
                </Press>
              );
            })}
          </SideScroll>
        )
      }
      list={label}
      rows={error ? [] : rows.slice(0, count)}
      keyExtractor={({ appointmentId }) => appointmentId}
      renderItem={({ item }) => (
        <AppointmentsCardComponent
          appointment={item}
          now={now}
          showDetails={showDetails}
          addToCalendar={addToCalendar}
        />
      )}
      skeleton={null}
      empty={
        error ? (
          <EmptyState
            picture="something-wrong"
            title="Failed to load appointments."
            buttonText="Retry"
            onPress={fetch}
          />
        ) : (
          <EmptyState picture="no-appointments" {...filter.empty} />
        )
      }
      onRefresh={() => fetch?.()}
      nextPage={count < rows.length && !error ? 'there' : undefined}
      onNextPage={() => setCount(count + PAGE)}
    />
  );
}

const styles = StyleSheet.create({
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginBottom: 12,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  chosen: { backgroundColor: colorOf('blueGrey') },
  badge: {
    minWidth: 24,
    alignItems: 'center',
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: colors.highContrastBG,
  },
});
