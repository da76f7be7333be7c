import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { connectChat } from '../../../store/chat/connector';
import { shownText } from '../messages';
import { contentOf } from '../questions';
import { ArticleSheet } from './ArticleSheet';
import { Offer } from './Offer';
import type { PanelProps } from './panel';

const useMarks = connectChat(({ profile }) => ({ completed: profile.markAsCompleted }));

/** Offers an article, shows it, and goes on when it was read. */
export function Education({ message, onSend, minimizePopup }: PanelProps) {
  const { completed, markAsCompletedContent } = useMarks();
  const [isReading, setReading] = useState(false);
  const [hasRead, setHasRead] = useState(false);
  const { educationContentSlug, contentfulData: article } = contentOf(message).content ?? {};
  const slug = educationContentSlug ?? '';
  const canRead = article ? !!article.title : !!slug;
  const named = canRead ? article?.title : 'Content Unavailable';
  const isCompleted = completed.some((marker) => marker.slug === slug);
  const mark = () => {
    if (!isCompleted) markAsCompletedContent({ slug });
  };
  const proceed = { text: 'Continue', onPress: () => onSend('Continue') };

  if (hasRead)
    return (
      <Offer
        key="read"
        onBack={minimizePopup}
        picture="article-read"
        title="Awesome, you just learned something new!"
        text="If you want to access this article again later you can come back to it at any time, or check it out in the Learning Library later."
        main={{
          text: 'Continue',
          onPress: () => {
            mark(); // once more, if that has failed
            onSend('Continue');
          },
        }}
      />
    );

  const finish = () => {
    mark();
    setReading(false);
    setHasRead(true);
  };
  return (
    <>
      <Offer
        onBack={minimizePopup}
        picture="bot-education"
        title={typeof message.text === 'string' ? message.text : (shownText(message) ?? '')}
        second={canRead ? { text: 'Read later', onPress: () => onSend('Read later') } : undefined}
        main={canRead ? { text: 'Read now', onPress: () => setReading(true) } : proceed}
        other={{ text: 'I’m not interested', onPress: () => onSend('I’m not interested') }}
      >
        {article?.title && article.contentLengthduration && (
          <Text size="small" color="mediumContrast" center>
            {article.contentLengthduration} read
          </Text>
        )}
        {named && (
          <Text face="manropeBold" size="bodyTextM" numberOfLines={4} center style={{ marginTop: 16 }}>
            {named}
          </Text>
        )}
      </Offer>
      <ArticleSheet
        entryId={slug}
        isOpen={isReading}
        onClosed={() => setReading(false)}
        buttonText={isCompleted ? 'Continue' : 'Mark as complete'}
        onRead={finish}
      />
    </>
  );
}
