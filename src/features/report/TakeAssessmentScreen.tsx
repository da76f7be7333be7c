import { AssignAssessmentComponent } from 'ov-mobile-shared/src/components/connections/AssignAssessmentComponent';
import { ConversationService } from '../../services/ConversationService';
import type { ScreenProps } from '../../services/routing';
import { connectConnections } from '../../store/connections/connector';
import type { Connection } from '../../store/connections/types';

const useConnections = connectConnections(() => ({}));

/** From the conversation with one chatbot the member begins another one. */
export function TakeAssessmentScreen({ route, navigation }: ScreenProps<{ contact?: Connection } | undefined>) {
  const { refreshConnections } = useConnections();
  return (
    <AssignAssessmentComponent
      organizationId={route.params?.contact?.connectionId ?? ''}
      getConversations={ConversationService.getConversations}
      assignConversation={ConversationService.selfAssignConversation}
      onSuccessfulAssignment={() => refreshConnections({ isQuiet: true })}
      goBack={() => navigation.goBack()}
    />
  );
}
