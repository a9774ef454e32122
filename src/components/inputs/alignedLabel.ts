const LINE = 28;
const MAX_LINES = 3;

/** Breaks a long label between words into even lines, and drops what would be a fourth one. */
export function getAlignedLable(label = '') {
  const lines: string[] = [];
  let line = '';
  for (const word of label.split(' ')) {
    if (!line) line = word;
    else if (line.length + 1 + word.length <= LINE) line += ` ${word}`;
    else {
      lines.push(line);
      line = word;
    }
  }
  if (line) lines.push(line);
  return lines.slice(0, MAX_LINES).join('\n');
}
