interface VideoService {
  /** An address of one video; its first group is the video's id. */
  address: RegExp;
  playingPage: (id: string) => string;
}

const SERVICES: readonly VideoService[] = [
  {
    address:
      /^https?:\/\/(?:(?:www|m)\.)?(?:youtube(?:-nocookie)?\.com\/(?:watch\?(?:[^#]*&)?v=|(?:embed|v|shorts|live)\/)|youtu\.be\/)([\w-]+)/i,
    // This site keeps no record of who watches.
    playingPage: (id) => `https://www.youtube-nocookie.com/embed/${id}?autoplay=1&playsinline=1`,
  },
  {
    address: /^https?:\/\/(?:www\.|player\.)?vimeo\.com\/(?:video\/)?(\d+)/i,
    playingPage: (id) => `https://player.vimeo.com/video/${id}?autoplay=1&playsinline=1&dnt=1`,
  },
];

/**
 * Some publishers give no file, only the page where a video is watched. Those of the big services
 * have another one that plays it inside the app.
 */
export function playingPageOf(address: string): string | undefined {
  for (const { address: pattern, playingPage } of SERVICES) {
    const id = pattern.exec(address)?.[1];
    if (id) return playingPage(id);
  }

  return undefined;
}
