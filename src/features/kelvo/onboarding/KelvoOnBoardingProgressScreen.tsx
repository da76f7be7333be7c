import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useState } from 'react';
import { ask } from '../../../services/ask';
import { ConversationService } from '../../../services/ConversationService';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useScreenData } from '../../../services/useScreenData';
import { connectKelvo } from '../../../store/kelvo/connector';
import { parts } from './parts';
import { Steps } from './Steps';

const useProgress = connectKelvo(({ kelvo }) => ({
  context: kelvo.kelvoOnBoardingContext,
  isContextKnown: kelvo.failed.kelvoOnBoardingContext === false,
}));

/** How far the member is on the way to a plan, and the way on. */
export function KelvoOnBoardingProgressScreen({ navigation }: ScreenProps) {
  const { context, isContextKnown, fetchKelvoOnBoardingContext } = useProgress();
  const [isLoadingContext, setIsLoadingContext] = useState(true);
  const {
    data: types,
    isLoading,
    loadAgain,
  } = useScreenData(() =>
    ask(
      () => ConversationService.getKelvoTypesList(),
      () => AlertUtil.showErrorMessage('Type not available'),
    ),
  );
  const loadContext = useEffectEvent(() => {
    setIsLoadingContext(true);
    fetchKelvoOnBoardingContext((outcome) => {
      setIsLoadingContext(false);
      if (outcome.kind !== 'done' && !context) AlertUtil.showErrorMessage(outcome.message);
    });
  });
  useEffect(() => loadContext(), []);

  const inHand = context?.typeInProgressName;
  const goOn = async () => {
    const isContextMissing = !context && !isContextKnown;
    if (isContextMissing) loadContext();
    const known = types ?? (await loadAgain());
    if (!known || isContextMissing || !navigation.isFocused()) return;
    const type = known.find(({ name }) => name === inHand);
    if (type) navigation.navigate(Screens.KELVO_TYPE_HOME_SCREEN, { kelvoTypeData: type });
    else navigation.navigate(Screens.SERVICE_LIST_SCREEN);
  };
  return (
    <Page
      onBack={() => navigation.goBack()}
      isLoading={isLoading || (isLoadingContext && !context)}
      footer={<PrimaryButton text={parts.find(({ name }) => name === inHand)?.button ?? 'Continue'} onPress={goOn} />}
    >
      <Steps types={types} context={context} />
    </Page>
  );
}
