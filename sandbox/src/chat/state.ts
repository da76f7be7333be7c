import type { World } from '../core/world.ts';

export type ChatState = object;

export function makeChatState(_world: World): ChatState {
  return {};
}
