export interface AlertButton {
  text?: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** Whether it may be closed without a choice. */
  cancelable?: boolean;
}

export interface ToastContent {
  title?: string;
  message?: string;
  iconName?: string;
}

export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

/** An overlay above the whole app, as plain data. `packages/ui` renders it. */
export type Panel =
  | {
      kind: 'alert';
      title: string;
      message: string;
      buttons: readonly AlertButton[];
      cancelable: boolean;
    }
  | { kind: 'toast'; tone: 'info' | 'success' | 'error'; content: ToastContent }
  | { kind: 'share'; content: ShareContent }
  /** Explains where the browser's permissions for the page are. No link can open them. */
  | { kind: 'browserSettings'; onClose: () => void };

export type ShownPanel = Panel & { readonly id: number };

let shown: readonly ShownPanel[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: readonly ShownPanel[]): void {
  shown = next;

  listeners.forEach((listener) => {
    listener();
  });
}

export const panels = {
  /** Returns the open panels, the oldest first. It is the same list until something changes. */
  getShown: () => shown,
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  /** Adds a panel. A toast replaces the toast that is open. */
  show(panel: Panel): void {
    const others = panel.kind === 'toast' ? shown.filter(({ kind }) => kind !== 'toast') : shown;
    change([...others, { ...panel, id: ++lastId }]);
  },
  close(id: number): void {
    change(shown.filter((panel) => panel.id !== id));
  },
};
