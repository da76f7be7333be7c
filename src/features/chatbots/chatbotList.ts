import type { Chatbot, Id, Key } from 'ov-mobile-shared/src/api/records';
import type { Connection } from '../../store/connections/types';

/** An entry of the chatbot list, or the member's connection with a chatbot. */
export type ListedChatbot = Partial<Omit<Chatbot, 'profilePicture' | 'lastMessage'>> &
  Partial<Pick<Connection, 'connectionId' | 'profilePicture'>> &
  Pick<Chatbot, 'name'>;

/** The ids of both kinds differ; one that is missing equals nothing. */
export const idOf = ({ id, connectionId }: ListedChatbot): Id | undefined => id || connectionId;

export const isCompletedChatbot = ({ type, progress }: Connection) => type === 'CHAT_BOT' && !!progress?.completed;

/** All tags, each once, in the order of the list. */
export const tagsOf = (list: readonly ListedChatbot[]): string[] => [
  ...new Set(list.flatMap(({ tags }) => tags ?? []).filter(Boolean)),
];

export const withTags = (list: ListedChatbot[], wanted: readonly string[]) =>
  wanted.length ? list.filter(({ tags }) => tags?.some((tag) => wanted.includes(tag))) : list;

interface ShownChatbot {
  picture: Key | null | undefined;
  name: string;
  tags: string[];
  description: string;
  /** How far the member is. */
  percent?: number;
}

/** What a card shows. What the member's connection with the chatbot says is newer than the list. */
export function shownChatbot(entry: ListedChatbot, connections: readonly Connection[]): ShownChatbot {
  const { organizationId, organizationExists } = entry;
  const known = organizationId && organizationExists && connections.find((one) => one.connectionId === organizationId);
  const { name, tags, description, type, progress, archived }: ListedChatbot = { ...entry, ...(known || undefined) };
  return {
    picture: entry.avatar || entry.profilePicture,
    name: name || 'Name not available',
    tags: tags ?? [],
    description: description || 'Description not available.',
    percent: type === 'CHAT_BOT' && progress && !archived ? (progress.percentage ?? 0) : undefined,
  };
}
