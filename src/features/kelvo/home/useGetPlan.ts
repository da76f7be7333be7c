import { useNavigation } from '@react-navigation/native';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { ask } from '../../../services/ask';
import { ConversationService } from '../../../services/ConversationService';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectKelvo } from '../../../store/kelvo/connector';

const useStore = connectKelvo(({ kelvo }) => ({ hasBegun: !!kelvo.kelvoOnBoardingContext }));

/** Leads to the programme, and begins it for those who are new to it. */
export function useGetPlan() {
  const navigation = useNavigation<Navigation>();
  const { hasBegun, fetchKelvoContext, fetchKelvoOnBoardingContext } = useStore();
  const [isStarting, setIsStarting] = useState(false);

  const getPlan = async () => {
    if (isStarting) return;
    if (!hasBegun) {
      setIsStarting(true);
      const isReady = await begin();
      setIsStarting(false);
      if (!isReady) return;
      fetchKelvoContext();
      fetchKelvoOnBoardingContext();
      if (!navigation.isFocused()) return;
    }
    navigation.navigate(Screens.KELVO_ON_BOARDING_PROGRESS_SCREEN);
  };
  return { getPlan, isStarting };
}

/** Only when the back end says that there is nothing yet: whoever has got far must not begin anew. */
async function begin(): Promise<boolean> {
  let isNew = false;
  const known = await ask(
    () => ConversationService.getKelvoOnBoardingContext(),
    (failure) => {
      isNew = failure.kind === 'refused' && !!failure.errorCode;
      if (!isNew) AlertUtil.showErrorMessage(failure.message);
    },
  );
  return !!known || (isNew && !!(await ask(() => ConversationService.createKelvoOnBoardingContext())));
}
