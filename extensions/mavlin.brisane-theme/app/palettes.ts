import type { Palette } from '@mavlin/ui';

/**
 * The colours of the app's four themes. `Palette`, in packages/ui/theme/variables.ts, describes what
 * each is used for. themes.test.ts checks that every text has a contrast of at least 4.5 to 1.
 */
export const palettes = {
  /** Warm sand and terracotta. */
  Brisane: {
    paper: '#fffdfa',
    background: '#f7f0e8',
    text: '#3a2c27',
    faintText: '#755f55',
    accent: '#a5482a',
    accentText: '#ffffff',
    line: '#e8dcd0',
    nav: '#fffdfa',
    danger: '#b3261e',
  },
  /** A calm sea. */
  BrisaneBleu: {
    paper: '#fcfeff',
    background: '#edf3f6',
    text: '#22313c',
    faintText: '#566774',
    accent: '#25668a',
    accentText: '#ffffff',
    line: '#d6e1e8',
    nav: '#fcfeff',
    danger: '#b3261e',
  },
  /** For the night: dark, warm, without glare. */
  BrisaneNoir: {
    paper: '#211c1e',
    background: '#151213',
    text: '#eaded4',
    faintText: '#b3a49b',
    accent: '#eba67f',
    accentText: '#2b170e',
    line: '#3d3537',
    nav: '#1b1719',
    danger: '#f2938a',
  },
  /** A soft rose. */
  BrisaneRose: {
    paper: '#fffcfb',
    background: '#f9eeee',
    text: '#3d2830',
    faintText: '#7a5f68',
    accent: '#a43c5b',
    accentText: '#ffffff',
    line: '#eedadd',
    nav: '#fffcfb',
    danger: '#b3261e',
  },
} as const satisfies Readonly<Record<string, Palette>>;

export type ThemeName = keyof typeof palettes;
