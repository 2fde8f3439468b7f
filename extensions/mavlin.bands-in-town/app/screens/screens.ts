import { BandsInTownScreen } from './BandsInTownScreen';

export const screens = { BandsInTownScreen };
