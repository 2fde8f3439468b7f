import { appInfo } from './appInfo.web';

/** Adds the name of the screen to the page title. Returns a function that removes it. */
export function namePage(screen: string): () => void {
  const { name } = appInfo;
  const hasOwnName = screen && screen !== name;
  document.title = hasOwnName ? `${screen} · ${name}` : name;

  return () => {
    document.title = name;
  };
}
