/*
 * Draws the extras under one chatbot message: an education card, a provider prompt, rating chips,
 * answer options and quick replies. The content type that contentOf finds decides between most of
 * them, while quick replies hang on a field of the message itself. Answers leave as plain strings
 * through onSend, quick replies as a value with its title through answerQuickReply. Ratings and
 * multiple choices keep what was pressed in local state until the component unmounts.
 */
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Choice } from 'ov-mobile-shared/src/components/choices/Choice';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { PressChip } from 'ov-mobile-shared/src/components/marks/PressChip';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ChatbotMessageRecord } from '../../store/chat/types';
import { DropdownQuestion } from '../chatbots/DropdownQuestion';
import { contentOf } from '../chatbots/questions';

export type TranscriptMessage = ChatbotMessageRecord & {
  /**
   * The title is what the button shows and what is rendered as the member's message; the value
   * goes along as the answer and serves as React key, so it has to be unique within a message.
   */
  dataSharePromptChoices?: { values: { title: string; value: string }[] };
};

interface TranscriptPartsProps {
  message: TranscriptMessage;
  /** Nobody has answered yet. */
  isNewest: boolean;
  /**
   * Takes the answer as text: a rating of 7 as "7", a single choice as its own wording, several
   * choices joined by commas.
   */
  onSend: (answer: string) => void;
  answerQuickReply: (reply: { value: string; msgToRender: string }) => void;
  launchEducationalContent: (contentSlug: string) => void;
  showProvidersList: () => void;
}

/** What stands below a message of a chatbot's transcript among those of people. */
export function TranscriptParts(props: TranscriptPartsProps) {
  const { message, isNewest, onSend, answerQuickReply } = props;
  const { contentType } = contentOf(message);
  // Quick replies depend neither on the content type nor on isNewest, so they stay below older
  // messages too. A message without them gives an empty list.
  const replies = message.dataSharePromptChoices?.values ?? [];
  return (
    <View style={styles.parts}>
      {contentType === 'education' && <EducationCard {...props} />}
      {contentType === 'provider-prompt' && <ProviderPrompt {...props} />}
      {contentType === 'rating-scale' && message.ratingScale && (
        <RatingButtons scale={message.ratingScale} onSend={onSend} />
      )}
      {isNewest && <ReplyOptions message={message} onSend={onSend} />}
      {replies.map(({ title, value }) => (
        <View key={value} style={styles.reply}>
          <PrimaryButton inCard text={title} onPress={() => answerQuickReply({ value, msgToRender: title })} />
        </View>
      ))}
    </View>
  );
}

/**
 * The title decides whether there is content to open. Without one the card says that it is
 * unavailable and has no button, so launchEducationalContent can't be called from it.
 */
function EducationCard({ message, launchEducationalContent }: TranscriptPartsProps) {
  // Both fallbacks to an empty object let the card render when the content or its contentful data
  // is missing.
  const { educationContentSlug, contentfulData } = contentOf(message).content ?? {};
  const { title, contentLengthduration } = contentfulData ?? {};
  return (
    <Card>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text size="small" color="lowContrast">
            {title ? 'EDUCATIONAL CONTENT' : 'CONTENT UNAVAILABLE'}
          </Text>
          {title && <Text face="manropeBold">{title}</Text>}
          {contentLengthduration && <Text size="small">{contentLengthduration}</Text>}
        </View>
        {title && (
          <IconButton
            name="arrow-right"
            label={`Read ${title}`}
            onPress={() => launchEducationalContent(educationContentSlug ?? '')}
          />
        )}
      </View>
    </Card>
  );
}

/**
 * The names serve both as pictures and as React keys. The const assertion keeps them literal, so
 * that each can be checked against the names Picture takes.
 */
const FACES = ['coaching', 'therapy', 'medication', 'care-navigation'] as const;

function ProviderPrompt({ showProvidersList }: TranscriptPartsProps) {
  return (
    <Card>
      <View style={styles.faces}>
        <Icon name="plus" size={32} color="primaryIcon" />
        {FACES.map((name) => (
          <View key={name} style={styles.face}>
            <Picture name={name} size={48} />
          </View>
        ))}
      </View>
      <Text center>We help connect you with the best providers for your specific needs.</Text>
      <PrimaryButton inCard text="VIEW PROVIDERS" onPress={showProvidersList} />
    </Card>
  );
}

/** The first press counts, and is the last. */
function RatingButtons({ scale, onSend }: { scale: NonNullable<ChatbotMessageRecord['ratingScale']> } & Send) {
  // Stays undefined until a chip is pressed. It lives in this component alone: mounted anew, the
  // scale can be answered again.
  const [chosen, setChosen] = useState<number>();
  // Splits the scale by position, not by value, into two rows with the odd positions on top.
  // Values 1 to 10 sit at positions 0 to 9, so places(1) gives 2, 4, 6, 8, 10 and places(0) gives
  // 1, 3, 5, 7, 9.
  const places = (first: number) => scale.values.filter((_, place) => place % 2 === first);
  return (
    <View style={styles.parts}>
      {[places(1), places(0)].map((values) => (
        <View key={values.join()} style={styles.row}>
          {values.map((value) => (
            <PressChip
              key={value}
              text={String(value)}
              isChosen={chosen === value}
              onPress={() => {
                // Compares with undefined because 0 may be a rating as well: a plain truth test
                // would let a second press through after it.
                if (chosen !== undefined) return;
                setChosen(value);
                onSend(String(value));
              }}
            />
          ))}
        </View>
      ))}
      <View style={[styles.row, styles.ends]}>
        <Text size="small">{scale.lowLabel.toUpperCase()}</Text>
        <Text size="small">{scale.highLabel.toUpperCase()}</Text>
      </View>
    </View>
  );
}

type Send = Pick<TranscriptPartsProps, 'onSend'>;

/**
 * Offers the answers for the newest message. A single choice is sent with the press itself,
 * several are collected in selected until Submit, and dropdowns are left to DropdownQuestion.
 * Other content types give nothing.
 */
function ReplyOptions({ message, onSend }: { message: TranscriptMessage } & Send) {
  const { contentType, content } = contentOf(message);
  // Stands before the early returns, as React needs the same hooks in the same order on every
  // render, whatever the content type.
  const [selected, setSelected] = useState<string[]>([]);
  const choices = content?.choices ?? [];
  if (contentType === 'multi-dropdown') return <DropdownQuestion message={message} onSend={onSend} />;
  if (contentType === 'single-select')
    return (
      <ScrollView style={styles.options} contentContainerStyle={styles.list}>
        {choices.map((choice) => (
          <PrimaryButton key={choice} inCard text={choice} onPress={() => onSend(choice)} />
        ))}
      </ScrollView>
    );
  if (contentType !== 'multi-select') return null;
  const { cancelAll } = content as { cancelAll?: string };
  // Shared by Submit and the cancelAll link. The link sends its own wording and drops what was
  // selected; Submit joins the selection in the order of the presses, so "Sleep" and then "Stress"
  // become "Sleep, Stress".
  const send = (answer: string) => {
    // Emptying the selection also takes the Submit button away, as that needs at least one choice.
    setSelected([]);
    onSend(answer);
  };
  return (
    <View style={styles.list}>
      <ScrollView style={styles.options} contentContainerStyle={styles.list}>
        {choices.map((choice) => (
          <Choice
            key={choice}
            several
            text={choice}
            isChosen={selected.includes(choice)}
            onPress={() =>
              setSelected(
                selected.includes(choice) ? selected.filter((other) => other !== choice) : [...selected, choice],
              )
            }
          />
        ))}
      </ScrollView>
      {cancelAll && <TextLink text={cancelAll} onPress={() => send(cancelAll)} />}
      {selected.length > 0 && <PrimaryButton inCard text="Submit" onPress={() => send(selected.join(', '))} />}
    </View>
  );
}

/**
 * Long lists of options scroll within 300 points instead of stretching the transcript. The
 * negative margin of a face makes each picture overlap its left neighbour by 8.
 */
const styles = StyleSheet.create({
  parts: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
  ends: { justifyContent: 'space-between' },
  reply: { alignSelf: 'flex-end', minWidth: '50%' },
  faces: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  face: { marginLeft: -8, overflow: 'hidden', borderRadius: 24, backgroundColor: colors.primaryColorBG },
  options: { alignSelf: 'flex-end', width: '70%', maxHeight: 300 },
  list: { gap: 8 },
});
