/**
 * Megabytes that a page keeps after a collection. The code that the browser has compiled is left
 * out: of any page it compiles more the longer that page is used, and drops it when it needs the
 * room.
 * @param {import('@playwright/test').CDPSession} session
 */
export async function heapWithoutCode(session) {
  const pieces = [];
  const keep = ({ chunk }) => {
    pieces.push(chunk);
  };

  session.on('HeapProfiler.addHeapSnapshotChunk', keep);
  await session.send('HeapProfiler.takeHeapSnapshot');
  session.off('HeapProfiler.addHeapSnapshotChunk', keep);
  // One long list of numbers, so many for each thing in the heap.
  const {
    nodes,
    snapshot: {
      meta: {
        node_fields: fields,
        node_types: [types],
      },
    },
  } = JSON.parse(pieces.join(''));
  const type = fields.indexOf('type');
  const size = fields.indexOf('self_size');
  const code = types.indexOf('code');
  let bytes = 0;
  for (let thing = 0; thing < nodes.length; thing += fields.length) {
    if (nodes[thing + type] !== code) bytes += nodes[thing + size];
  }

  return bytes / 1e6;
}
