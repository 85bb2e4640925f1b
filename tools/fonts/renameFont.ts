/** The numbers of the names that a font can have. */
const nameIds = { copyright: 0, family: 1, style: 2, full: 4, technical: 6, licence: 13 };

export type FontNames = Record<keyof typeof nameIds, string>;

const HEADER_LENGTH = 12;
const ENTRY_LENGTH = 16;
/** Where a font keeps the number that makes all of it add up to the magic one. */
const ADJUSTMENT_IN_HEAD = 8;
const MAGIC_SUM = 0xb1b0afba;

/** The same TrueType font under other names. */
export function renameFont(font: Buffer, names: FontNames): Buffer {
  const tables = tablesOf(font).map(({ tag, content }) => ({
    tag,
    content: padded(tag === 'name' ? nameTable(names) : content),
  }));
  const directory = Buffer.alloc(HEADER_LENGTH + ENTRY_LENGTH * tables.length);
  font.copy(directory, 0, 0, HEADER_LENGTH);
  let position = directory.length;
  tables.forEach(({ tag, content }, index) => {
    if (tag === 'head') content.writeUInt32BE(0, ADJUSTMENT_IN_HEAD);
    const entry = directory.subarray(HEADER_LENGTH + ENTRY_LENGTH * index);
    entry.write(tag, 'latin1');
    entry.writeUInt32BE(sumOf(content), 4);
    entry.writeUInt32BE(position, 8);
    entry.writeUInt32BE(content.length, 12);
    position += content.length;
  });
  const renamed = Buffer.concat([directory, ...tables.map(({ content }) => content)]);
  const head = tablesOf(renamed).find(({ tag }) => tag === 'head');
  head?.content.writeUInt32BE((MAGIC_SUM - sumOf(renamed)) >>> 0, ADJUSTMENT_IN_HEAD);
  return renamed;
}

function tablesOf(font: Buffer) {
  return Array.from({ length: font.readUInt16BE(4) }, (_, index) => {
    const entry = font.subarray(HEADER_LENGTH + ENTRY_LENGTH * index);
    const start = entry.readUInt32BE(8);
    return { tag: entry.toString('latin1', 0, 4), content: font.subarray(start, start + entry.readUInt32BE(12)) };
  });
}

function nameTable(names: FontNames): Buffer {
  const texts = Object.entries(nameIds).map(([name, id]) => ({
    id,
    text: Buffer.from(names[name as keyof FontNames], 'utf16le').swap16(),
  }));
  const textsStart = 6 + 12 * texts.length;
  const head = [0, texts.length, textsStart];
  let position = 0;
  for (const { id, text } of texts) {
    // For Windows, in Unicode, in American English: all systems read these.
    head.push(3, 1, 0x409, id, text.length, position);
    position += text.length;
  }
  return Buffer.concat([Buffer.from(new Uint16Array(head).buffer).swap16(), ...texts.map(({ text }) => text)]);
}

/** Tables begin at every fourth byte. */
const padded = (content: Buffer) => Buffer.concat([content, Buffer.alloc(-content.length & 3)]);

function sumOf(content: Buffer) {
  let sum = 0;
  for (let position = 0; position < content.length; position += 4) sum = (sum + content.readUInt32BE(position)) >>> 0;
  return sum;
}
