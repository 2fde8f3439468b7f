const queue: string[] = [];

/**
 * The extensions that must report (`setQueueTargetComplete`) before the first screen is rendered.
 * They enter while they load.
 */
export const AppInitQueue = {
  addExtension(id: string): void {
    if (!queue.includes(id)) queue.push(id);
  },
  removeExtension(id: string): void {
    const place = queue.indexOf(id);
    if (place >= 0) queue.splice(place, 1);
  },
  getQueue: (): readonly string[] => queue,
  formatInitialReducerState: (): Readonly<Record<string, boolean>> =>
    Object.fromEntries(queue.map((id) => [id, false])),
};
