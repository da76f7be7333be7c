import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useEffect } from 'react';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';

/** Until there is a prize wheel it leads home. */
export function KelvoTokenSpinnerScreen({ navigation }: ScreenProps) {
  useEffect(() => navigation.reset({ routes: [{ name: Screens.TAB_VIEW }] }), [navigation]);
  return <Page />;
}
