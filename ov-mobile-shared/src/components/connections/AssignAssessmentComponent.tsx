/*
 * Lets one chatbot be picked from a searchable list and assigned, through calls that the host
 * passes in. Both calls go through `read`, which turns a rejected promise or an error reply into a
 * message and `undefined`, so the code after it only tests for a missing answer. `step` drives the
 * page: loading leads to choosing or failed, and choosing to starting and back. The list is kept
 * twice, whole in `chatbots` for the search and narrowed in `shown` for the cards.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Chatbot, Id } from '../../api/records';
import { isErrorReply, type Reply } from '../../api/reply';
import { AlertUtil } from '../../services/AlertUtil';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Card } from '../cards/Card';
import { CheckMark } from '../choices/CheckMark';
import { SliderSearch } from '../headers/SliderSearch';
import { EmptyState } from '../marks/EmptyState';
import { Page } from '../page/Page';
import { Picture } from '../pictures/Picture';
import { Text } from '../text/Text';

interface AssignAssessmentComponentProps {
  getConversations: () => Promise<Reply<Chatbot[]>>;
  /**
   * Has to resolve to something other than undefined, which `read` takes for a failure.
   */
  assignConversation: (id: Id, organizationId: Id, connectionId?: Id) => Promise<Reply<unknown>>;
  organizationId: Id;
  /** Whose chatbot it will be, in the provider's app. */
  connectionId?: Id;
  /**
   * Changes the wording only; the ids are passed on the same either way.
   */
  isProviderApp?: boolean;
  goBack: () => void;
  onSuccessfulAssignment?: () => void;
}

/**
 * Told when the call rejects, or when the first error of a refusal has no message for the end
 * user.
 */
const ERROR_SERVICES_UNREACHABLE = "Something went wrong, we couldn't reach Orvanta Services";

/** The answer, or nothing once the member was told why there is none. */
async function read<Answer>(reply: Promise<Reply<Answer>>): Promise<Answer | undefined> {
  const answer = await reply.catch(() => undefined);
  if (answer !== undefined && !isErrorReply(answer)) return answer;
  const refusal = isErrorReply(answer) ? answer.errors[0]?.endUserMessage : undefined;
  AlertUtil.showErrorMessage(refusal ?? ERROR_SERVICES_UNREACHABLE);
}

/**
 * An empty or blank query is trimmed to '', which is part of any name, so the whole list comes
 * back.
 */
const filter = (chatbots: Chatbot[], query: string) =>
  chatbots.filter(({ name }) => name.toLowerCase().includes(query.trim().toLowerCase()));

/** Picks a chatbot from all that there are, and starts it. */
export function AssignAssessmentComponent({ goBack, isProviderApp = false, ...host }: AssignAssessmentComponentProps) {
  const [chatbots, setChatbots] = useState<Chatbot[]>([]);
  const [shown, setShown] = useState<Chatbot[]>([]);
  // The button in the footer is there only while this is set, so nothing starts without a choice.
  const [selectedId, setSelectedId] = useState<Id>();
  // An empty list means "nothing found" only in 'choosing'; while loading or after a failure it is
  // merely not known yet.
  const [step, setStep] = useState<'loading' | 'failed' | 'choosing' | 'starting'>('loading');

  // Also the retry of the page. An answer of [] is truthy and leads to 'choosing', while a failure
  // gives undefined and leads to 'failed'.
  const load = async () => {
    setStep('loading');
    const list = await read(host.getConversations());
    setChatbots(list ?? []);
    setShown(list ?? []);
    setStep(list ? 'choosing' : 'failed');
  };
  // `load` is a new function on each render. As a dependency of the effect it would load again
  // after its own state changes; as an effect event it needn't be one.
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  // The step goes back to 'choosing' before the answer is looked at, so that after a refusal the
  // list and the choice are there for another try. On success the host is told first and `goBack`
  // comes last.
  const start = async (id: Id) => {
    setStep('starting');
    const answer = await read(host.assignConversation(id, host.organizationId, host.connectionId));
    setStep('choosing');
    if (answer === undefined) return;
    const queue = isProviderApp ? "member's conversation Queue" : 'your conversation Queue';
    AlertUtil.showSuccessMessage(`Assessment has been added to ${queue}`);
    host.onSuccessfulAssignment?.();
    goBack();
  };

  return (
    <Page
      header={
        <SliderSearch
          options={{
            screenTitle: 'Select Assessment',
            searchFieldPlaceholder: 'Search Assessment',
            listItems: chatbots,
            filter,
            showBack: true,
            backClicked: goBack,
          }}
          propagate={(found) => {
            // The chosen chatbot may not be among the results, and the footer would still start
            // it; so the choice goes with each new result.
            setShown(found);
            setSelectedId(undefined);
          }}
        />
      }
      isLoading={step === 'starting'}
      status={step === 'loading' || step === 'failed' ? step : undefined}
      onRetry={load}
      footer={
        selectedId && (
          <PrimaryButton
            text={isProviderApp ? 'Assign Chatbot' : 'Start Chatbot'}
            onPress={() => void start(selectedId)}
          />
        )
      }
    >
      {shown.length > 0 ? (
        <View style={styles.list}>
          <View style={styles.question}>
            <Picture name="quibly-head" size={56} />
            <Text role="heading" face="serifProBold" size="TextH4" style={styles.words}>
              What chatbot would you like to {isProviderApp ? 'assign' : 'connect with'}?
            </Text>
          </View>
          {shown.map(({ id, name, description }) => (
            <Card key={id} isChosen={id === selectedId} onPress={() => setSelectedId(id)}>
              <View style={styles.chatbot}>
                <View style={styles.words}>
                  <Text face="manropeBold" size="entryTitle">
                    {name}
                  </Text>
                  <Text size="note" color="mediumContrast">
                    {description || 'Description not available for this assessment'}
                  </Text>
                </View>
                <CheckMark isOn={id === selectedId} round />
              </View>
            </Card>
          ))}
        </View>
      ) : (
        step === 'choosing' && (
          <EmptyState picture="nothing-found" title="We couldn't find any assessment for this organization" />
        )
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 },
  words: { flex: 1 },
  chatbot: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
