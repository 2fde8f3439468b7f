import type { Style } from '@mavlin/theme';
import { linkTiles } from './linkTiles';

export const rules = (): Style => ({ 'mavlin.about.AboutScreen': linkTiles() });
