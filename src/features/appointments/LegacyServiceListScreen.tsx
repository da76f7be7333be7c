import { SliderSearch } from 'ov-mobile-shared/src/components/headers/SliderSearch';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { GET_SUPPORT_EMAIL } from 'ov-mobile-shared/src/constants/services';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LegacyServiceCard } from './LegacyServiceCard';
import { type LegacyService, legacyServices } from './legacyServices';

/** "Services We Provide", with fixed prices. Nothing in the app leads here. */
export function LegacyServiceListScreen() {
  const [shown, setShown] = useState<readonly LegacyService[]>(legacyServices);
  return (
    <Page
      header={
        <SliderSearch
          options={{
            screenTitle: 'Services We Provide',
            searchFieldPlaceholder: 'Search Service',
            listItems: legacyServices,
            filter: (services, query) =>
              services.filter(({ name }) => name.toLowerCase().includes(query.trim().toLowerCase())),
          }}
          propagate={setShown}
        />
      }
      style={styles.page}
    >
      <Text role="heading" face="manropeBold" size="TextH4">
        Request a Service
      </Text>
      <Text color="mediumContrast">
        After you request a service, one of our matchmakers will connect you with the best provider in our network for
        you.
      </Text>
      {shown.map((service) => (
        <LegacyServiceCard key={service.name} service={service} />
      ))}
      {shown.length === 0 && (
        <EmptyState
          picture="nothing-found"
          title="No Service Found"
          text={`You do not have any service available right now. If you don’t think this is right, you can let us know by emailing ${GET_SUPPORT_EMAIL} and we’ll check it out for you.`}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });
