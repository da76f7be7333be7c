import type { Id, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { SectionHeading } from 'ov-mobile-shared/src/components/headers/SectionHeading';
import { NotLoaded } from 'ov-mobile-shared/src/components/marks/NotLoaded';
import { RenderScrollableBoxListComponent } from 'ov-mobile-shared/src/components/rows/RenderScrollableBoxListComponent';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { durationText } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ask } from '../../../services/ask';
import { SchedulingService } from '../../../services/SchedulingService';
import { useScreenData } from '../../../services/useScreenData';

/** What a provider offers, each with its description and the way to book it. */
export function ProviderServices({ providerId, onBook }: { providerId: Id; onBook: (serviceId: Id) => void }) {
  const {
    data: services = [],
    status,
    loadAgain,
  } = useScreenData(
    () => ask(() => SchedulingService.getProviderServices(providerId), 'Unable to get provider services'),
    providerId,
  );
  const [shown, setShown] = useState<ServiceOffering>();
  const [isOpen, setIsOpen] = useState(false);
  if (status)
    return (
      <View style={styles.services}>
        <SectionHeading title="Services" />
        {status === 'loading' ? <ContentLoader type="checklist" /> : <NotLoaded onRetry={loadAgain} />}
      </View>
    );
  if (!services.length) return null;

  const boxes = services.map((service) => ({ service, title: service.name, duration: durationText(service.duration) }));
  const book = () => {
    setIsOpen(false);
    if (isOpen && shown) onBook(shown.id);
  };
  return (
    <>
      <View style={styles.services}>
        <SectionHeading title="Services" />
        <RenderScrollableBoxListComponent
          renderList={boxes}
          onPress={({ service }) => {
            setShown(service);
            setIsOpen(true);
          }}
        />
      </View>
      <BottomSheet
        isOpen={isOpen}
        onClosed={() => setIsOpen(false)}
        title={shown?.name ?? ''}
        footer={<PrimaryButton look="main" text="Book Appointment" iconName="calendar" onPress={book} />}
      >
        <Text color="mediumContrast" center>
          {durationText(shown?.duration ?? 0)} session
        </Text>
        <Text>{shown?.description}</Text>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({ services: { marginBottom: 16 } });
