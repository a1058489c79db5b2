/** A passage as plain text: the server marks its paragraphs with tags. */
export const toPassage = (html: string): string =>
  html.replace(/<p>/i, '').replaceAll('</p><p>', '\n\n').replace(/<\/p>/i, '');
