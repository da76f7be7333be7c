import { settings } from '../constants/settings';
import type { ChatService } from './chatService';
import { HostedChat } from './hostedChat';
import { SandboxChat } from './sandboxChat';

/** A build without settings has no chat service of its own: the local back end plays it, on a phone too. */
export function createChatService(appId: string): ChatService {
  return settings ? new HostedChat(appId) : new SandboxChat();
}
