import { useState } from 'react';
import { NavigationService } from '../../services/NavigationService';
import type { ScreenProps } from '../../services/routing';
import type { SignupAnswers } from './answers';
import { Entrance } from './Entrance';
import { NicknameForm } from './NicknameForm';

/** Where signed-in members come in; on the way of somebody new, the question for a nickname. */
export function EnterNameScreen(props: ScreenProps<SignupAnswers | undefined>) {
  const [isSignedIn] = useState(() => NavigationService.isShowing('App'));
  return isSignedIn ? <Entrance navigation={props.navigation} /> : <NicknameForm {...props} />;
}
