const queue: string[] = [];

/**
 * The extensions that must dispatch `setQueueTargetComplete` before the first screen is rendered.
 * Each adds itself when its module loads.
 */
export const AppInitQueue = {
  addExtension(id: string): void {
    if (!queue.includes(id)) queue.push(id);
  },
  removeExtension(id: string): void {
    const index = queue.indexOf(id);
    if (index >= 0) queue.splice(index, 1);
  },
  getQueue: (): readonly string[] => queue,
  formatInitialReducerState: (): Readonly<Record<string, boolean>> =>
    Object.fromEntries(queue.map((id) => [id, false])),
};
