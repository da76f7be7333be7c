import type { ComponentType } from 'react';
import type { ChatbotContentType } from './messages';
import { ActivityOffer } from './panels/ActivityOffer';
import { ClinicalTeamOffer, ProvidersOffer, ServicesOffer } from './panels/CareOffer';
import { EarlierProvidersOffer, EarlierServicesOffer, EarlierTeamOffer } from './panels/EarlierOffer';
import { Education } from './panels/Education';
import { ChatbotCompleted, LessonCompleted } from './panels/Endings';
import { FullPageQuestions } from './panels/FullPageQuestions';
import { IdCardUpload } from './panels/IdCardUpload';
import { PaymentOffer } from './panels/PaymentOffer';
import { ProviderMessage } from './panels/ProviderMessage';
import type { PanelProps } from './panels/panel';
import { SingleQuestion } from './panels/SingleQuestion';

/** What stands among the messages has no panel that covers them. */
export type CoveringKind = Exclude<ChatbotContentType, 'multi-dropdown'>;

const panels: Record<CoveringKind, ComponentType<PanelProps>> = {
  'single-select': SingleQuestion,
  'multi-select': SingleQuestion,
  'text-input': SingleQuestion,
  'rating-scale': SingleQuestion,
  'fullpage-dct': FullPageQuestions,
  'provider-message': ProviderMessage,
  'provider-prompt': ClinicalTeamOffer,
  'filtered-providers': ProvidersOffer,
  'telehealth-services': ServicesOffer,
  'provider-prompt-old-design': EarlierTeamOffer,
  'filtered-providers-old': EarlierProvidersOffer,
  'telehealth-services-old': EarlierServicesOffer,
  payment: PaymentOffer,
  activity: ActivityOffer,
  education: Education,
  'lesson-completed': LessonCompleted,
  'chatbot-completed': ChatbotCompleted,
  'idCard-upload': IdCardUpload,
};

/** The panel through which the member answers the newest message. */
export function CustomChatView({ kind, ...panel }: PanelProps & { kind: CoveringKind }) {
  const Panel = panels[kind];
  return <Panel {...panel} />;
}
