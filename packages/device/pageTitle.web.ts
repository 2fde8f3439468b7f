import { appInfo } from './appInfo.web';

/** Names the page in the browser after the screen in front, until what it returns is called. */
export function namePage(screen: string): () => void {
  const { name } = appInfo;
  const says = screen && screen !== name;
  document.title = says ? `${screen} · ${name}` : name;

  return () => {
    document.title = name;
  };
}
