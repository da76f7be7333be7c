import type { KelvoContext } from 'ov-mobile-shared/src/api/records';

/** What is no number above 0 counts as none. */
export function awardTokens(draft: KelvoContext, count = 1) {
  draft.tokens = Math.max(0, draft.tokens || 0) + count;
}
