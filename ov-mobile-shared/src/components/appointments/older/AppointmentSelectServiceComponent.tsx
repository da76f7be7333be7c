/*
 * Lists the services on offer as cards and hands the whole chosen service to nextStep. Nothing is
 * kept here: the list is drawn in the order given, and the owner decides what follows a choice.
 * With a provider given, a card with that person's rating and reviews stands above the list.
 */
import { StyleSheet } from 'react-native';
import type { EligibleProvider, ServiceOffering } from '../../../api/records';
import { Avatar } from '../../avatar/Avatar';
import { GradientButton } from '../../buttons/GradientButton';
import { Card } from '../../cards/Card';
import { StarRow } from '../../marks/StarRow';
import { Page } from '../../page/Page';
import { Entry } from '../../rows/Entry';
import { Facts } from '../../rows/Facts';
import { Text } from '../../text/Text';

type OfferedService = ServiceOffering & { durationText?: string };

type AppointmentSelectServiceComponentProps = {
  isLoading: boolean;
  /**
   * Without a provider the top card is left out, and the services can still be chosen.
   */
  selectedProvider?: EligibleProvider & { colorCode?: string };
  /**
   * The id of each service is its key, so ids must not repeat. An empty list leaves just the
   * introduction.
   */
  servicesList: readonly OfferedService[];
  /**
   * A provider does not see the descriptions. For others an empty description reads "N/A".
   */
  isProviderApp?: boolean;
  nextStep: (service: OfferedService) => void;
  backClicked: () => void;
};

/** What can be booked with a provider, each with a button of its own. */
export function AppointmentSelectServiceComponent(props: AppointmentSelectServiceComponentProps) {
  const { isLoading, selectedProvider, servicesList, isProviderApp = false, nextStep, backClicked } = props;
  // Zero stands in for a missing count, as it does for a missing rating or cost.
  const totalReviews = selectedProvider?.totalReviews ?? 0;
  return (
    <Page isLoading={isLoading} onBack={backClicked} title="Select Service" style={styles.page}>
      {selectedProvider && (
        <Card>
          <Entry
            start={<Avatar user={selectedProvider} size={48} />}
            title={selectedProvider.name}
            text={selectedProvider.designation}
            lines={1}
          />
          <StarRow value={selectedProvider.combinedRating ?? 0} />
          <Text size="small">{`${totalReviews} review${totalReviews > 1 ? 's' : ''}`}</Text>
        </Card>
      )}
      <Text color="mediumContrast">All of our clinical services are supported by the community.</Text>
      {servicesList.map((service) => (
        <Card key={service.id} buttons={<GradientButton text="Select Service" onPress={() => nextStep(service)} />}>
          <Text face="manropeBold" size="entryTitle">
            {service.name}
          </Text>
          <Facts facts={[`${service.durationText} session`, `$${service.recommendedCost ?? 0}`]} />
          {!isProviderApp && <Text size="note">{service.description || 'N/A'}</Text>}
        </Card>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });
