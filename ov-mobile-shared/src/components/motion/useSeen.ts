import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Whether the member can see this screen: the app is in front, and no other screen covers it. */
export function useSeen(): boolean {
  const navigation = useContext(NavigationContext);
  const [seen, setSeen] = useState(true);
  useEffect(() => {
    const update = () => setSeen(AppState.currentState !== 'background' && (navigation?.isFocused() ?? true));
    update();
    const app = AppState.addEventListener('change', update);
    const ends = [navigation?.addListener('focus', update), navigation?.addListener('blur', update)];
    return () => {
      app.remove();
      for (const end of ends) end?.();
    };
  }, [navigation]);
  return seen;
}
