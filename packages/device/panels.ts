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

/** Something that lies over the whole app for a while, as plain data: `packages/ui` renders it. */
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
  /** Says where a browser keeps what it allows the page: no page can lead there. */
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
  /** The oldest first; the same list until something changes. */
  getShown: () => shown,
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  /** A new toast takes the last one's place; anything else is shown after what is there already. */
  show(panel: Panel): void {
    const others = panel.kind === 'toast' ? shown.filter(({ kind }) => kind !== 'toast') : shown;
    change([...others, { ...panel, id: ++lastId }]);
  },
  close(id: number): void {
    change(shown.filter((panel) => panel.id !== id));
  },
};
