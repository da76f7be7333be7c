import { NavigationService } from '../../services/NavigationService';
import { NoConnection } from './NoConnection';

/** The offline screen. "Retry" starts the app's gate afresh. */
export function NoInternetIntro() {
  return <NoConnection onRetry={() => NavigationService.navigateTo('AuthLoading')} />;
}
