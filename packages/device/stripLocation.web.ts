// An MP4 or QuickTime film consists of boxes. Each begins with its length and its kind, and some
// contain other boxes.

interface Box {
  readonly kind: string;
  readonly start: number;
  /** Where its content begins. */
  readonly content: number;
  readonly end: number;
}

interface Overwriting {
  readonly start: number;
  readonly end: number;
  /** The new content. Without it the range is filled with zeros. */
  readonly text?: string;
}

/** The boxes in which a camera may save the location. No player needs them. */
const LOCATION_BOXES = ['udta', 'meta', 'meco', 'uuid', 'free', 'skip'];
/** The boxes that may contain such boxes. */
const OUTER_BOXES = ['moov', 'trak', 'mdia', 'moof', 'traf'];
const PICTURES_AND_SOUND = ['vide', 'soun'];

const read = async (film: Blob, start: number, end: number): Promise<DataView> =>
  new DataView(await film.slice(start, end).arrayBuffer());

const kindAt = (view: DataView, position: number): string =>
  String.fromCharCode(...[0, 1, 2, 3].map((index) => view.getUint8(position + index)));

async function readBox(film: Blob, start: number, outerEnd: number): Promise<Box> {
  const view = await read(film, start, Math.min(start + 16, outerEnd));
  const shortLength = view.getUint32(0);
  const isLong = shortLength === 1;
  const length = isLong ? Number(view.getBigUint64(8)) : shortLength || outerEnd - start;
  const content = start + (isLong ? 16 : 8);
  const end = start + length;
  if (end < content || end > outerEnd) throw new Error(`A box of the film is broken at ${start}.`);

  return { kind: kindAt(view, 4), start, content, end };
}

async function readBoxes(film: Blob, start: number, end: number): Promise<readonly Box[]> {
  const boxes: Box[] = [];
  for (let next = start; next < end; next = boxes.at(-1)!.end) {
    boxes.push(await readBox(film, next, end));
  }

  return boxes;
}

/** Finds a nested box by the kinds of the boxes on the way to it. */
async function find(film: Blob, from: Box, ...path: readonly string[]): Promise<Box> {
  let box = from;
  for (const kind of path) {
    const inner = (await readBoxes(film, box.content, box.end)).find((one) => one.kind === kind);
    if (!inner) throw new Error(`The film lacks a box: ${kind}.`);
    box = inner;
  }

  return box;
}

/** Turns a box into an empty one of the kind "free", which players ignore. */
const blankBox = ({ start, content, end }: Box): readonly Overwriting[] => [
  { start: start + 4, end: start + 8, text: 'free' },
  { start: content, end },
];

/** Blanks the samples of a track, which are its content. They may be anywhere in the film. */
async function blankSamples(film: Blob, track: Box): Promise<readonly Overwriting[]> {
  const tables = await find(film, track, 'mdia', 'minf', 'stbl');
  const boxes = await readBoxes(film, tables.content, tables.end);
  const open = async (kind: string) => {
    const { content, end } = await find(film, tables, kind);
    return read(film, content, end);
  };

  const isLong = boxes.some(({ kind }) => kind === 'co64');
  const chunks = await open(isLong ? 'co64' : 'stco');
  const sizes = await open('stsz');
  const startOf = (chunk: number) =>
    isLong ? Number(chunks.getBigUint64(8 + 8 * chunk)) : chunks.getUint32(8 + 4 * chunk);
  // There is one size for all samples, or a table with one for each.
  const sizeOf = (sample: number) => sizes.getUint32(4) || sizes.getUint32(12 + 4 * sample);

  // Each entry has the number of samples in a chunk, for all chunks from a certain one on.
  const runs = await open('stsc');
  const firstChunkOf = (run: number) => runs.getUint32(8 + 12 * run) - 1;
  const lastRun = runs.getUint32(4) - 1;

  const blanks: Overwriting[] = [];
  let run = 0;
  let sample = 0;
  for (let chunk = 0; chunk < chunks.getUint32(4); chunk++) {
    if (run < lastRun && firstChunkOf(run + 1) === chunk) run++;
    const nextSample = sample + runs.getUint32(12 + 12 * run);
    const start = startOf(chunk);
    let end = start;
    for (; sample < nextSample; sample++) end += sizeOf(sample);
    blanks.push({ start, end });
  }

  return blanks;
}

async function isPictureOrSound(film: Blob, track: Box): Promise<boolean> {
  const { content, end } = await find(film, track, 'mdia', 'hdlr');
  return PICTURES_AND_SOUND.includes(kindAt(await read(film, content, end), 8));
}

/** Blanks all boxes that may contain the location, at any depth. */
async function blankBoxes(film: Blob, boxes: readonly Box[]): Promise<readonly Overwriting[]> {
  const blanks: Overwriting[] = [];
  for (const box of boxes) {
    if (LOCATION_BOXES.includes(box.kind)) blanks.push(...blankBox(box));
    if (OUTER_BOXES.includes(box.kind)) {
      blanks.push(...(await blankBoxes(film, await readBoxes(film, box.content, box.end))));
    }
  }

  return blanks;
}

/** Blanks all other tracks. Drones save their location in subtitles, for example. */
async function blankOtherTracks(
  film: Blob,
  tracks: readonly Box[],
  isFragmented: boolean,
): Promise<readonly Overwriting[]> {
  const blanks: Overwriting[] = [];
  for (const track of tracks) {
    if (await isPictureOrSound(film, track)) continue;
    if (isFragmented) throw new Error('This track of a fragmented film can not be located.');
    blanks.push(...(await blankSamples(film, track)));
  }

  return blanks;
}

/** Replaces parts of the film. The rest isn't read, since it may be larger than the memory. */
function overwrite(film: Blob, changes: readonly Overwriting[]): Blob {
  const parts: BlobPart[] = [];
  let done = 0;
  for (const { start, end, text } of [...changes].sort((a, b) => a.start - b.start)) {
    // Overlapping ranges of a damaged film could add up to many times its size.
    if (start < done || end > film.size) throw new Error(`The film is broken at ${start}.`);
    parts.push(film.slice(done, start), text ?? new Uint8Array(end - start));
    done = end;
  }

  return new Blob([...parts, film.slice(done)], { type: film.type });
}

/**
 * Removes the location from a film, with everything else but its pictures and its sound. The rest
 * is overwritten in place, so that all positions in the film stay valid. Rejects if the film is
 * neither MP4 nor QuickTime, or has a form that is unknown here.
 */
export async function stripLocation(film: Blob): Promise<Blob> {
  const boxes = await readBoxes(film, 0, film.size);
  const description = boxes.find(({ kind }) => kind === 'moov');
  if (!description) throw new Error('The film does not say what it is made of.');
  const parts = await readBoxes(film, description.content, description.end);
  // In very old films the description is compressed.
  if (!parts.some(({ kind }) => kind === 'mvhd')) throw new Error('The film can not be read.');

  const tracks = parts.filter(({ kind }) => kind === 'trak');
  const isFragmented = boxes.some(({ kind }) => kind === 'moof');

  return overwrite(film, [
    ...(await blankBoxes(film, boxes)),
    ...(await blankOtherTracks(film, tracks, isFragmented)),
  ]);
}
