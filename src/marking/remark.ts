/** "<p><b>Content</b>: Good response</p>" has a label and a text; one without a colon has no label. */
export function readRemark(remark = ''): { label: string; text: string } {
  const [label = '', text] = remark.replace(/<[^>]*>/g, '').split(':');
  return text === undefined
    ? { label: '', text: label.trim() }
    : { label: label.trim(), text: text.trim() };
}
