import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetUrl } from '../../clients/ContentfulClient';
import { PROGRESS_TEXT_COLOR_ARRAY, PROGRESSBAR_COLOR_ARRAY } from '../../constants/library';
import { type ArticleMarker, readProgress, type TopicItem } from '../../library/content';
import { colors } from '../../styles/colors';
import { Card } from '../cards/Card';
import { ProgressBar } from '../marks/ProgressBar';
import { PlatformImage } from '../pictures/PlatformImage';
import { sourceOf } from '../pictures/pictures';
import { Text } from '../text/Text';
import { useLines } from '../text/useLines';

type TopicCardProps = {
  topic: TopicItem;
  /** Its place in the list, from 0: it decides on the colours. */
  index: number;
  readArticles: readonly ArticleMarker[];
  onTopicSelected: (topic: TopicItem) => void;
};

/** A topic of the library, with how much of it is read. */
export const TopicCard = memo(({ topic, index, readArticles, onTopicSelected }: TopicCardProps) => {
  const { read, total, percent } = readProgress(topic.educationOrder, readArticles);
  const cover = topic.topicIcon && assetUrl(topic.topicImage);
  const text = `${read} of ${total} articles read`;
  const place = index % PROGRESSBAR_COLOR_ARRAY.length;
  return (
    <Card flush testId={`topic-item-${index + 1}`} onPress={() => onTopicSelected(topic)}>
      <View style={styles.row}>
        <View style={styles.frame}>
          <PlatformImage
            source={sourceOf(cover ? { uri: cover } : 'general-topic-bg')}
            style={cover ? styles.picture : styles.placeholder}
          />
        </View>
        <View style={styles.words}>
          <Text face="manropeBold" size="entryTitle" numberOfLines={useLines()(2)}>
            {topic.topic}
          </Text>
          <View style={styles.bar}>
            <ProgressBar percent={percent} label={text} color={PROGRESSBAR_COLOR_ARRAY[place]} />
          </View>
          <View style={styles.count}>
            <Text size="small" color="lowContrast">
              {text}
            </Text>
            <Text face="manropeBold" size="small" color={PROGRESS_TEXT_COLOR_ARRAY[place]}>
              {percent}%
            </Text>
          </View>
        </View>
      </View>
    </Card>
  );
});

const cover = { position: 'absolute', left: '50%', height: '100%', aspectRatio: 9 / 5 } as const;

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', minHeight: 120 },
  frame: { width: 108, overflow: 'hidden', backgroundColor: colors.highContrastBG },
  // What they show stands right of their middle, but in the middle of the frame, however high the card is.
  picture: { ...cover, transform: [{ translateX: '-63%' }] },
  placeholder: { ...cover, transform: [{ translateX: '-71%' }] },
  words: { flex: 1, justifyContent: 'center', paddingVertical: 14, paddingHorizontal: 16 },
  bar: { marginTop: 10, marginBottom: 6 },
  count: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
});
