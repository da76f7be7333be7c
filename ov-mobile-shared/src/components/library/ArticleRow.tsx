import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Article, Entry, Id } from '../../api/records';
import { assetUrl } from '../../clients/ContentfulClient';
import { Card } from '../cards/Card';
import { Go } from '../marks/Go';
import { Press } from '../press/Press';
import { SignedText } from '../rows/Facts';
import { Text } from '../text/Text';

export type ArticleRowProps = {
  article: Entry<Article>;
  isCompleted: boolean;
  isBookmarked?: boolean;
  onOpen: (entryId: Id) => void;
  testId?: string;
  /** One of several with lines between them, and no card of its own. */
  flat?: boolean;
};

/** An article in a list. */
export const ArticleRow = memo(({ article, isCompleted, onOpen, testId, flat }: ArticleRowProps) => {
  const { fields, sys } = article;
  const content = (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text face="manropeBold" size="entryTitle">
          {fields.title}
        </Text>
        <SignedText
          name={assetUrl(fields.contentAudio) ? 'headphones' : 'calendar'}
          text={fields.contentLengthduration ?? ''}
        />
      </View>
      <Go isDone={isCompleted} />
    </View>
  );
  const press = { testId, onPress: () => onOpen(sys.id) };
  return flat ? (
    <Press {...press} style={styles.flat}>
      {content}
    </Press>
  ) : (
    <Card {...press}>{content}</Card>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
  flat: { minHeight: 80, justifyContent: 'center', paddingVertical: 12 },
});
