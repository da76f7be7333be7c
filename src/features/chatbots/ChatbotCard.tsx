import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Chip } from 'ov-mobile-shared/src/components/marks/Chip';
import { ProgressBar } from 'ov-mobile-shared/src/components/marks/ProgressBar';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Connection } from '../../store/connections/types';
import { type ListedChatbot, shownChatbot } from './chatbotList';

interface ChatbotCardProps {
  chatbot: ListedChatbot;
  connections: readonly Connection[];
  isChosen: boolean;
  onChoose: (chatbot: ListedChatbot) => void;
  testId?: string;
}

export const ChatbotCard = memo(function ChatbotCard(props: ChatbotCardProps) {
  const { chatbot, connections, isChosen, onChoose, testId } = props;
  const { picture, name, tags, description, percent } = shownChatbot(chatbot, connections);
  return (
    <Card testId={testId} isChosen={isChosen} tone="pink" onPress={() => onChoose(chatbot)}>
      <View style={styles.head}>
        <Avatar user={{ type: 'CHAT_BOT', name, profilePicture: picture }} size={48} />
        <View style={styles.words}>
          <Text face="manropeBold" size="entryTitle">
            {name}
          </Text>
          {tags.length > 0 && (
            <View style={styles.tags}>
              {tags.map((tag) => (
                <Chip key={tag} text={tag} onTint={isChosen} />
              ))}
            </View>
          )}
        </View>
      </View>
      <Text size="note" color="mediumContrast">
        {description}
      </Text>
      {percent !== undefined && <ProgressBar percent={percent} label="Progress" hasNumber />}
    </Card>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, justifyContent: 'center', gap: 4 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
});
