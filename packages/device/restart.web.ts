import { finish } from './leaving';

/** Not at once: a page that is being left may lose what it still writes. */
export function restart(): void {
  void finish().then(() => {
    globalThis.location.reload();
  });
}
