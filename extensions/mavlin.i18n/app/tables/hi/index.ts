/*
 * Registers the corrected Hindi dates with dayjs and gathers the Hindi texts into one object.
 * Importing it is enough to make the registration happen. Each imported table becomes one branch
 * of texts, grouped first by publisher and then by extension.
 */
import dayjs from 'dayjs';
import { dates } from './dates';
import { application } from './mavlin.application';
import { audio } from './mavlin.audio';
import { auth } from './mavlin.auth';
import { bandsInTown } from './mavlin.bands-in-town';
import { books } from './mavlin.books';
import { camera } from './mavlin.camera';
import { checklist } from './mavlin.checklist';
import { cms } from './mavlin.cms';
import { deals } from './mavlin.deals';
import { events } from './mavlin.events';
import { favorites } from './mavlin.favorites';
import { icalEvents } from './mavlin.ical-events';
import { liveUpdate } from './mavlin.live-update';
import { loyalty } from './mavlin.loyalty';
import { navigation } from './mavlin.navigation';
import { news } from './mavlin.news';
import { notificationCenter } from './mavlin.notification-center';
import { people } from './mavlin.people';
import { permissions } from './mavlin.permissions';
import { places } from './mavlin.places';
import { podcast } from './mavlin.podcast';
import { pushNotifications } from './mavlin.push-notifications';
import { rss } from './mavlin.rss';
import { social } from './mavlin.social';
import { theme } from './mavlin.theme';
import { ui } from './mavlin.ui';
import { userProfile } from './mavlin.user-profile';
import { webView } from './mavlin.web-view';
import { youtube } from './mavlin.youtube';
import { nuvelle } from './orvik.nuvelle';

// The true registers the locale without making it dayjs's current one, so loading Hindi doesn't
// switch the language of dates. The name copied from the library's locale is kept, so this version
// replaces the library's own, which was registered when ./dates imported it.
dayjs.locale(dates, undefined, true);

/**
 * Keys follow the extension names, hence the quoted ones with hyphens where the imported constant
 * is in camel case.
 */
export const texts = {
  mavlin: {
    application,
    audio,
    auth,
    'bands-in-town': bandsInTown,
    books,
    camera,
    checklist,
    cms,
    deals,
    events,
    favorites,
    'ical-events': icalEvents,
    'live-update': liveUpdate,
    loyalty,
    navigation,
    news,
    'notification-center': notificationCenter,
    people,
    permissions,
    places,
    podcast,
    'push-notifications': pushNotifications,
    rss,
    social,
    theme,
    ui,
    'user-profile': userProfile,
    'web-view': webView,
    youtube,
  },
  orvik: { nuvelle },
};
