import type { Gesture } from '../../host';

const gestures = new Map<number, Gesture>();

const change = (id: number, changes: Partial<Gesture>) => {
  gestures.set(id, { id, view: 0, enabled: true, ...gestures.get(id), ...changes });
};

/** The app's gesture handlers. */
export const getGestures = (): readonly Gesture[] => [...gestures.values()];

export const RNGestureHandlerModule = {
  install: () => true,
  createGestureHandler(_kind: string, id: number, { enabled = true }: Partial<Gesture>) {
    change(id, { enabled });
  },
  attachGestureHandler(id: number, view: number) {
    change(id, { view });
  },
  updateGestureHandler(id: number, { enabled = true }: Partial<Gesture>) {
    change(id, { enabled });
  },
  dropGestureHandler(id: number) {
    gestures.delete(id);
  },
};
