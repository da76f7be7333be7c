/** How long a text stands, in milliseconds: four words a second, and a moment to begin. */
export function readingTime(text: string): number {
  const seconds = Math.round(text.trim().split(/\s+/).length / 4) + 1;
  return (seconds === 1 ? 3 : seconds) * 1000;
}
