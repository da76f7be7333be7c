import { useState } from 'react';
import { Offer } from './Offer';
import type { PanelProps } from './panel';

export function LessonCompleted({ fetchNext, minimizePopup }: PanelProps) {
  return (
    <Offer
      onBack={minimizePopup}
      picture="new-select-goals-icon2"
      title="You’ve completed this lesson!"
      text="Keep the momentum going by returning to the chatbot"
      main={{ text: 'Continue', onPress: fetchNext }}
      other={{ text: 'I don’t have time right now', onPress: minimizePopup }}
    />
  );
}

export function ChatbotCompleted({ minimizePopup, archive, restart }: PanelProps) {
  const [isRestarting, setRestarting] = useState(false);
  return (
    <Offer
      onBack={minimizePopup}
      picture="chatbot-completed"
      title="Congratulations, you finished this conversation"
      text="You can always come back to this chat later to access what you learned."
      main={{ text: 'Archive Chatbot', onPress: archive }}
      other={{
        text: 'Restart Chatbot',
        onPress: () => {
          setRestarting(true);
          restart(() => setRestarting(false));
        },
      }}
      isLoading={isRestarting}
    />
  );
}
