import { useNavigation } from '@react-navigation/native';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useState } from 'react';
import { SOMETHING_WENT_WRONG } from '../../../services/outcome';
import { connectKelvo } from '../../../store/kelvo/connector';
import { findActivity } from '../parts/ActivityTile';
import { useKept } from '../parts/useKept';

const useActivities = connectKelvo(({ kelvo }) => ({ activities: kelvo.kelvoContext?.activities }));

/** An activity of the member. One that is not known here is asked for; if the back end has none either, the page closes. */
export function useActivity(name: string) {
  const navigation = useNavigation();
  const { activities, fetchKelvoContext } = useActivities();
  const [isAsked, setIsAsked] = useState(false);
  const activity = useKept(findActivity(activities, name));
  const load = useEffectEvent(() => {
    if (!activity) fetchKelvoContext(() => setIsAsked(true));
  });
  const leave = useEffectEvent(() => {
    if (activity) return;
    AlertUtil.showErrorMessage(SOMETHING_WENT_WRONG);
    navigation.goBack();
  });
  useEffect(() => load(), []);
  useEffect(() => {
    if (isAsked) leave();
  }, [isAsked]);
  return activity;
}
