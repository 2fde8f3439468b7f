// The style rules of each extension's components. A new extension adds its file here.
export { rules as application } from './mavlin.application';
export { rules as audio } from './mavlin.audio';
export { rules as auth } from './mavlin.auth';
export { rules as brisaneTheme } from './mavlin.brisane-theme';
export { rules as checklist } from './mavlin.checklist';
export { rules as cms } from './mavlin.cms';
export { rules as i18n } from './mavlin.i18n';
export { rules as layouts } from './mavlin.layouts';
export { rules as navigation } from './mavlin.navigation';
export { rules as news } from './mavlin.news';
export { rules as people } from './mavlin.people';
export { rules as podcast } from './mavlin.podcast';
export { rules as theme } from './mavlin.theme';
export { rules as userProfile } from './mavlin.user-profile';
export { rules as webView } from './mavlin.web-view';
export { rules as nuvelle } from './orvik.nuvelle';
