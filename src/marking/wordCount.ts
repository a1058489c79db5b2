/** Words are what blanks and line breaks keep apart. */
export function getCount(text: string): number {
  const words = text.trim();
  return words === '' ? 0 : words.split(/\s+/).length;
}
