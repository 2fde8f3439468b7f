// A film is made of boxes, each with its length and its kind in front, and some hold other boxes.

interface Box {
  readonly kind: string;
  readonly start: number;
  /** Where what it holds begins. */
  readonly content: number;
  readonly end: number;
}

interface Overwriting {
  readonly start: number;
  readonly end: number;
  /** What stands there afterwards, if it isn't left blank. */
  readonly text?: string;
}

/** Where a camera can write a place, beside its own name and much else that no player needs. */
const TELLING = ['udta', 'meta', 'meco', 'uuid', 'free', 'skip'];
const HOLDING_THEM = ['moov', 'trak', 'mdia', 'moof', 'traf'];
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

/** The box that is reached from another one through boxes of these kinds. */
async function find(film: Blob, from: Box, ...path: readonly string[]): Promise<Box> {
  let box = from;
  for (const kind of path) {
    const inner = (await readBoxes(film, box.content, box.end)).find((one) => one.kind === kind);
    if (!inner) throw new Error(`The film lacks a box: ${kind}.`);
    box = inner;
  }

  return box;
}

/** Players leave out a box of the kind "free". */
const blankBox = ({ start, content, end }: Box): readonly Overwriting[] => [
  { start: start + 4, end: start + 8, text: 'free' },
  { start: content, end },
];

/** What a track shows or says, wherever it lies in the film. */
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
  // One size for all, or one for each.
  const sizeOf = (sample: number) => sizes.getUint32(4) || sizes.getUint32(12 + 4 * sample);

  // Each entry tells how many samples lie in a chunk, from a certain chunk on.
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

/** Blanks the boxes that may hold a place, however deep they lie. */
async function blankBoxes(film: Blob, boxes: readonly Box[]): Promise<readonly Overwriting[]> {
  const blanks: Overwriting[] = [];
  for (const box of boxes) {
    if (TELLING.includes(box.kind)) blanks.push(...blankBox(box));
    if (HOLDING_THEM.includes(box.kind)) {
      blanks.push(...(await blankBoxes(film, await readBoxes(film, box.content, box.end))));
    }
  }

  return blanks;
}

/** Drones write as a subtitle where they are, other cameras in tracks of their own. */
async function blankOtherTracks(
  film: Blob,
  tracks: readonly Box[],
  isInPieces: boolean,
): Promise<readonly Overwriting[]> {
  const blanks: Overwriting[] = [];
  for (const track of tracks) {
    if (await isPictureOrSound(film, track)) continue;
    if (isInPieces) throw new Error('Nobody knows where this track of the film lies.');
    blanks.push(...(await blankSamples(film, track)));
  }

  return blanks;
}

/** Nothing else of the film is read: it may be larger than the memory. */
function overwrite(film: Blob, changes: readonly Overwriting[]): Blob {
  const parts: BlobPart[] = [];
  let done = 0;
  for (const { start, end, text } of [...changes].sort((a, b) => a.start - b.start)) {
    // Each of thousands of parts may claim the whole film.
    if (start < done || end > film.size) throw new Error(`The film is broken at ${start}.`);
    parts.push(film.slice(done, start), text ?? new Uint8Array(end - start));
    done = end;
  }

  return new Blob([...parts, film.slice(done)], { type: film.type });
}

/**
 * The film without the place where it was taken, or anything else but its pictures and its sound.
 * These stay where they were, so that nothing has to be written anew. Rejects when it isn't made of
 * boxes, as MP4 and QuickTime are, or in a way that is unknown here.
 */
export async function stripLocation(film: Blob): Promise<Blob> {
  const boxes = await readBoxes(film, 0, film.size);
  const description = boxes.find(({ kind }) => kind === 'moov');
  if (!description) throw new Error('The film does not say what it is made of.');
  const parts = await readBoxes(film, description.content, description.end);
  // Very old films have it in a packed form.
  if (!parts.some(({ kind }) => kind === 'mvhd')) throw new Error('The film can not be read.');

  const tracks = parts.filter(({ kind }) => kind === 'trak');
  const isInPieces = boxes.some(({ kind }) => kind === 'moof');

  return overwrite(film, [
    ...(await blankBoxes(film, boxes)),
    ...(await blankOtherTracks(film, tracks, isInPieces)),
  ]);
}
