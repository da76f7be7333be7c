import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { SectionHeading } from 'ov-mobile-shared/src/components/headers/SectionHeading';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { Facts } from 'ov-mobile-shared/src/components/rows/Facts';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { durationText } from 'ov-mobile-shared/src/services/times';
import { StyleSheet, View } from 'react-native';
import { useOpenBooking } from '../../flows/booking';
import { useOpenProvider } from '../../flows/person';
import { leave } from '../../flows/places';
import type { ScreenProps } from '../../services/routing';
import type { BookingFlowParams } from './bookingSteps';
import { NothingToShow } from './NothingToShow';
import { offeredBy, type ServiceProvider } from './services';

/** One service in full, and who offers it unless that is chosen already. */
export function ApptSelectServiceByTypeDetailScreen({ route, navigation }: ScreenProps<BookingFlowParams | undefined>) {
  const { selectedItem, isProviderFlow = false } = route.params ?? {};
  const openBooking = useOpenBooking();
  const openProvider = useOpenProvider();
  if (!selectedItem) return <NothingToShow onBack={() => leave(navigation)} />;
  const { service } = selectedItem;
  const providers = (selectedItem.providers ?? []).filter(Boolean);
  const chosen = isProviderFlow ? providers[0] : undefined;

  const entry = (provider: ServiceProvider) => (
    <Card
      key={`${provider.userId} ${provider.serviceId}`}
      onPress={() => openProvider(provider, { isProviderFlow: false, selectedService: offeredBy(provider, service) })}
    >
      <Entry
        start={<Avatar user={provider} size={48} />}
        title={provider.name}
        text={provider.designation}
        lines={1}
        chevron
      />
    </Card>
  );
  return (
    <Page
      onBack={() => leave(navigation)}
      footer={
        <PrimaryButton
          look="main"
          text="Schedule"
          iconName="calendar"
          onPress={() => openBooking({ provider: chosen, serviceId: service.id })}
        />
      }
    >
      <Text role="heading" face="manropeBold" size="pageTitle">
        {service.name}
      </Text>
      <View style={styles.facts}>
        <Facts
          facts={[
            `${durationText(service.duration)} session`,
            service.cost > 0 && `Users typically pay $${service.cost}`,
          ]}
        />
      </View>
      <Text size="bodyTextM">{service.description}</Text>
      {!isProviderFlow && providers.length > 0 && (
        <>
          <SectionHeading title="Select your service provider:" />
          <View style={styles.providers}>{providers.map(entry)}</View>
        </>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  facts: { marginTop: 8, marginBottom: 16 },
  providers: { gap: 12 },
});
