import { ChecklistScreen } from './ChecklistScreen';
import { SubmitMessageScreen } from './SubmitMessageScreen';

export const screens = { ChecklistScreen, SubmitMessageScreen };
