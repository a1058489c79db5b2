const fromRight = /[\u0590-\u08ff]/g;
const count = (text: string, letters: RegExp) => text.match(letters)?.length ?? 0;

/**
 * Phones lay a text out from the side of its first letter: an Urdu sentence that begins with "Vexa PTE" needs a sign
 * that turns it. Within a line from the right, "55 to 65" needs the opposite sign, or it reads "to 65 55".
 */
export function withDirection(text: string, around = ''): string {
  const beginsInLatin = /^[^a-z\u0590-\u08ff]*[a-z]/i.test(text);
  if (!beginsInLatin) return text;
  if (count(text, fromRight) > count(text, /[a-z]/gi)) return `\u200f${text}`;
  return count(around, fromRight) > 0 && /^\d/.test(text) ? `\u200e${text}` : text;
}
