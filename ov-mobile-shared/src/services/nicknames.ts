/** The back end sends nicknames percent-encoded, though not all of them. */
export function decodeNickname(nickname: string): string {
  try {
    return decodeURIComponent(nickname);
  } catch {
    return nickname; // a lone percent sign: it was never encoded
  }
}
