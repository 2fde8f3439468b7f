import { Buffer } from 'node:buffer';
import { brotliCompressSync, brotliDecompressSync, constants } from 'node:zlib';

// The numbers of font tables in WOFF2. The two with the drawings are packed in another way.
const CMAP = 0;
const DRAWINGS = [10, 11];
const GSUB = 28;
const UNNUMBERED = 63;
const HEADER = 48;
const LIGATURE = 4;
const EXTENSION = 7;

/** Reads where each table lies in the unpacked data. The list of tables ends at `end`. */
function readTables(file) {
  const tables = new Map();
  let at = HEADER;
  let start = 0;

  const readLength = () => {
    let length = 0;
    let byte;
    do {
      byte = file[at++];
      length = length * 128 + (byte & 127);
    } while (byte & 128);

    return length;
  };

  for (let left = file.readUInt16BE(12); left > 0; left--) {
    const tag = file[at] & UNNUMBERED;
    const form = file[at++] >> 6;
    if (tag === UNNUMBERED) at += 4;
    let length = readLength();
    if (DRAWINGS.includes(tag) ? form !== 3 : form !== 0) length = readLength();
    tables.set(tag, [start, (start += length)]);
  }

  return { tables, end: at };
}

/** Reads a list at `at`: its length, then the offsets of the tables in it. */
const listed = (table, at, from = at) =>
  Array.from(
    { length: table.readUInt16BE(at) },
    (_, index) => from + table.readUInt16BE(at + 2 + 2 * index),
  );

function glyphOf(letter, cmap) {
  for (let entry = 0; entry < cmap.readUInt16BE(2); entry++) {
    const at = cmap.readUInt32BE(8 + 8 * entry);
    if (cmap.readUInt16BE(at) !== 12) continue;
    for (let group = at + 16, left = cmap.readUInt32BE(at + 12); left > 0; left--, group += 12) {
      if (cmap.readUInt32BE(group) <= letter && letter <= cmap.readUInt32BE(group + 4)) {
        return cmap.readUInt32BE(group + 8) + letter - cmap.readUInt32BE(group);
      }
    }
  }

  throw new Error(`The font has no glyph for U+${letter.toString(16)}.`);
}

function dropFromLigatures(glyph, gsub) {
  for (const lookup of listed(gsub, gsub.readUInt16BE(8))) {
    const type = gsub.readUInt16BE(lookup);
    for (const one of listed(gsub, lookup + 4, lookup)) {
      const isFar = type === EXTENSION;
      const table = isFar ? one + gsub.readUInt32BE(one + 4) : one;
      if ((isFar ? gsub.readUInt16BE(one + 2) : type) !== LIGATURE) continue;
      for (const ligature of listed(gsub, table + 4, table).flatMap((set) => listed(gsub, set))) {
        const parts = Array.from({ length: gsub.readUInt16BE(ligature + 2) - 1 }, (_, index) =>
          gsub.readUInt16BE(ligature + 4 + 2 * index),
        );
        const kept = parts.filter((part) => part !== glyph);
        if (!kept.length) continue;
        gsub.writeUInt16BE(kept.length + 1, ligature + 2);
        kept.forEach((part, index) => gsub.writeUInt16BE(part, ligature + 4 + 2 * index));
      }
    }
  }
}

/**
 * Takes U+FE0F, which asks for a coloured picture, out of the font's ligatures. Browsers don't pass
 * it on to the font, so that they would draw a woman and a staff in place of a doctor. Takes and
 * gives a WOFF2 file.
 */
export function joinEmoji(file) {
  const { tables, end } = readTables(file);
  const data = brotliDecompressSync(file.subarray(end, end + file.readUInt32BE(20)));
  const table = (tag) => data.subarray(...tables.get(tag));
  dropFromLigatures(glyphOf(0xfe0f, table(CMAP)), table(GSUB));

  const packed = brotliCompressSync(data, {
    params: { [constants.BROTLI_PARAM_MODE]: constants.BROTLI_MODE_FONT },
  });
  const font = Buffer.concat([
    file.subarray(0, end),
    packed,
    Buffer.alloc(-(end + packed.length) & 3),
  ]);
  font.writeUInt32BE(font.length, 8);
  font.writeUInt32BE(packed.length, 20);

  // The metadata that followed the font data is gone, so its entries in the header are cleared.
  return font.fill(0, 28, HEADER);
}
