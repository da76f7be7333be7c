import type { ServiceType } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import type { PictureName } from 'ov-mobile-shared/src/components/pictures/pictures';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useEffect } from 'react';
import { leave } from '../../flows/places';
import { ask } from '../../services/ask';
import type { ScreenProps } from '../../services/routing';
import { SchedulingService } from '../../services/SchedulingService';
import { Screens } from '../../services/Screens';
import { useScreenData } from '../../services/useScreenData';

const pictures: Record<string, PictureName> = {
  Evaluation: 'evaluation',
  Medication: 'medication',
  'Care Navigation': 'care-navigation',
  Coaching: 'coaching',
  Therapy: 'therapy',
};

/** Which kind of care? The first step of a booking by service. */
export function SelectServiceTypeScreen({ navigation }: ScreenProps<object | undefined>) {
  const { data, status } = useScreenData(() => ask(SchedulingService.getAllServiceTypes));
  const isHopeless = status === 'failed';
  useEffect(() => {
    if (isHopeless) leave(navigation); // the member has been told why
  }, [isHopeless, navigation]);

  const card = ({ name, description, serviceByTypeCount }: ServiceType) => (
    <Card
      key={name}
      onPress={() => navigation.navigate(Screens.APPT_SELECT_SERVICE_BY_TYPE_SCREEN, { serviceType: name })}
    >
      <Entry
        start={<Picture name={pictures[name] ?? 'general-care'} size={80} />}
        title={name}
        text={description}
        small={`${serviceByTypeCount} services`}
      />
    </Card>
  );
  return (
    <Page onBack={() => leave(navigation)} title="Select service type" status={status && 'loading'} style={{ gap: 12 }}>
      {data?.length === 0 && <Text center>No Service Types Found</Text>}
      {data?.map(card)}
    </Page>
  );
}
