/** The back end sends nicknames percent-encoded, though not all of them, and null for whoever has none. */
export function decodeNickname(nickname: string | null | undefined): string {
  if (!nickname) return '';
  try {
    return decodeURIComponent(nickname);
  } catch {
    return nickname; // a lone percent sign: it was never encoded
  }
}
