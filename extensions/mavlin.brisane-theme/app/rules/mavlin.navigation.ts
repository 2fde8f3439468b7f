import { createScopedResolver, defineRules, type Style } from '@mavlin/theme';
import { folderRules } from './navigation/folders';
import { headerRules } from './navigation/header';
import { mainNavigationRules } from './navigation/mainNavigation';

const resolve = createScopedResolver('mavlin.navigation');

export const rules = (): Style =>
  defineRules({
    ...mainNavigationRules(resolve),
    ...headerRules(resolve),
    ...folderRules(resolve),
  });
