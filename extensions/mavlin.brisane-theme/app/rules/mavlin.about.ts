import { defineRules, type Style } from '@mavlin/theme';
import { linkTiles } from './linkTiles';

export const rules = (): Style => defineRules({ 'mavlin.about.AboutScreen': linkTiles() });
