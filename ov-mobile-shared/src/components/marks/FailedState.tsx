import { useContext, useEffect } from 'react';
import { shownToast } from '../../services/AlertUtil';
import { NetworkContext } from '../network/NetworkProvider';
import { EmptyState } from './EmptyState';

/** In place of what could not be loaded. */
export function FailedState({ onRetry }: { onRetry?: () => void }) {
  const { isConnected } = useContext(NetworkContext);
  useEffect(() => shownToast.saidByPage(), []);
  return (
    <EmptyState
      picture={isConnected ? 'something-wrong' : 'no-network'}
      title="That didn’t load"
      text={isConnected ? 'It’s not you. Please try again in a moment.' : 'Please try again once you are connected.'}
      buttonText="Retry"
      onPress={onRetry}
    />
  );
}
