/**
 * The heap of a page after a garbage collection, in megabytes. Compiled code is left out: the
 * browser compiles more of any page the longer it is used, and drops that when it needs the memory.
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
  // `nodes` is one long list of numbers, with `fields.length` of them for each object in the heap.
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
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (nodes[node + type] !== code) bytes += nodes[node + size];
  }

  return bytes / 1e6;
}
