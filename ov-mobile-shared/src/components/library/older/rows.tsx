import { StyleSheet, View } from 'react-native';
import { assetUrl } from '../../../clients/ContentfulClient';
import { COLOR_ARRAY } from '../../../constants/library';
import { type ArticleMarker, readProgress, type TopicItem } from '../../../library/content';
import { colors } from '../../../styles/colors';
import { Icon } from '../../icon/Icon';
import { Bubble } from '../../marks/Bubble';
import { ProgressBar } from '../../marks/ProgressBar';
import { PlatformImage } from '../../pictures/PlatformImage';
import { Press } from '../../press/Press';
import { Text } from '../../text/Text';
import type { ArticleRowProps } from '../ArticleRow';

/** An article with its kind at the left, and whether it is a favorite at the right. */
export function ArticleLine({ article, isCompleted, isBookmarked, onOpen, testId }: ArticleRowProps) {
  const { fields, sys } = article;
  const isSound = !!assetUrl(fields.contentAudio);
  return (
    <Press testId={testId} onPress={() => onOpen(sys.id)} style={styles.line}>
      <View style={styles.kind}>
        <Bubble name={isSound ? 'headphones' : 'book-open'} />
        {isCompleted && (
          <View accessible role="img" aria-label="Done" style={styles.badge}>
            <Icon name="check" size={14} color="white" />
          </View>
        )}
        <Text size="small" color="mediumContrast" center>
          {fields.contentLengthduration}
        </Text>
      </View>
      <View style={styles.words}>
        <Text face="manropeBold" size="entryTitle">
          {fields.title}
        </Text>
        <Text size="note" color="mediumContrast" numberOfLines={2}>
          {fields.description}
        </Text>
      </View>
      {isBookmarked !== undefined && (
        <Icon type={isBookmarked ? 'AntDesign' : undefined} name="heart" size={20} color="secondaryIcon" />
      )}
    </Press>
  );
}

type TopicLineProps = {
  topic: TopicItem;
  index: number;
  /** With them, it says how many of its articles are read. */
  readArticles?: readonly ArticleMarker[];
  onTopicSelected: (topic: TopicItem) => void;
};

/** A topic with its icon on a gradient. */
export function TopicLine({ topic, index, readArticles, onTopicSelected }: TopicLineProps) {
  const icon = assetUrl(topic.topicIcon);
  const { read, total, percent } = readProgress(topic.educationOrder, readArticles ?? []);
  const gradient = COLOR_ARRAY[index % COLOR_ARRAY.length]?.join(', ');
  return (
    <Press testId={`topic-item-${index + 1}`} onPress={() => onTopicSelected(topic)} style={styles.line}>
      <View style={[styles.tile, { backgroundImage: `linear-gradient(135deg, ${gradient})` }]}>
        {icon ? (
          <PlatformImage source={{ uri: icon }} fit="contain" style={styles.icon} />
        ) : (
          <Icon name="book" size={28} color="white" />
        )}
      </View>
      <View style={styles.words}>
        <Text face="manropeBold" size="entryTitle">
          {topic.topic}
        </Text>
        {readArticles ? (
          <ProgressBar percent={percent} height={6} hasNumber text={`${read} of ${total} articles read`} />
        ) : (
          <Text size="small" color="mediumContrast">{`${total} total articles`}</Text>
        )}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  words: { flex: 1, gap: 4 },
  kind: { alignItems: 'center', gap: 2 },
  badge: {
    position: 'absolute',
    top: -4,
    right: -8,
    width: 27,
    height: 27,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 14,
    borderColor: colors.white,
    backgroundColor: colors.mainBlue,
  },
  tile: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  icon: { width: 40, height: 40 },
});
