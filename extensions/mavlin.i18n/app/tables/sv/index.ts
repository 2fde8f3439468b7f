/*
 * Gathers the Swedish tables into one object. The first import takes no name: it is there to run
 * the module, which loads the Swedish locale of dayjs.
 */
import './dates';
import { application } from './mavlin.application';
import { auth } from './mavlin.auth';
import { checklist } from './mavlin.checklist';
import { cms } from './mavlin.cms';
import { navigation } from './mavlin.navigation';
import { news } from './mavlin.news';
import { permissions } from './mavlin.permissions';
import { theme } from './mavlin.theme';
import { ui } from './mavlin.ui';
import { webView } from './mavlin.web-view';
import { nuvelle } from './orvik.nuvelle';

/**
 * Groups the tables by owner, then by extension; web-view needs quotes because of its hyphen.
 */
export const texts = {
  mavlin: { application, auth, checklist, cms, navigation, news, permissions, theme, ui, 'web-view': webView },
  orvik: { nuvelle },
};
