import type { ResourceDocument } from '@mavlin/vorsa-io';
import type { Settings } from 'mavlin.application';
import { urlOf } from '../hosts';
import { withShortcuts, type Entry } from '../withShortcuts';
import { BARE, EMPTY, PLAIN } from './oddPages';

const PREGNANT = '2536447';
const CHECKLISTS = '2536364';
const category = (id: string) => ({ parentCategory: { type: 'mavlin.core.categories', id } });
const www = (path: string) => urlOf('www') + path;

const web = (
  title: string,
  url: string | undefined,
  settings: Settings = {},
  screen = 'WebViewScreen',
  screenSettings: Settings = {},
): Entry => ({
  title,
  canonicalName: 'mavlin.web-view.WebViewScreen',
  screens: [{ canonicalName: `mavlin.web-view.${screen}`, settings: screenSettings }],
  settings: { url, showNavigationToolbar: true, startInLoadingState: true, ...settings },
});

const children: readonly Entry[] = [
  web('help', www('/help')),
  web('birth plan', www('/birth-plan.pdf')),
];

const page = (
  title: string,
  categoryId: string | undefined,
  screenSettings: Settings,
  below: readonly Entry[] = [],
  settings: Settings = {},
): Entry => ({
  title,
  canonicalName: 'mavlin.page.PageScreen',
  screens: [{ settings: { ...screenSettings, list: { showText: true } } }],
  settings: { ...(categoryId && category(categoryId)), navigationLayoutType: 'list', ...settings },
  children: below,
});

const checklist = (title: string, settings: Settings = {}): Entry => ({
  title,
  canonicalName: 'mavlin.checklist.ChecklistScreen',
  screens: [
    {},
    {
      canonicalType: 'mavlin.checklist.SubmitMessageScreen',
      canonicalName: 'mavlin.checklist.SubmitMessageScreen',
    },
  ],
  icon: 'checklist.png',
  settings: { ...category(CHECKLISTS), ...settings },
});

const thanks: Settings = {
  hasSubmitMessageScreen: true,
  contactEmail: 'midwives@nuvelle.example',
  submitMessageTitle: 'We have got your list',
  submitMessage: 'Your midwife will look at it before your next visit. Now put your feet up.',
};

const clear = { navigationBarStyle: 'clear', imageSize: 'large-portrait' };
const LIST = 'mavlin.navigation.List';
const TABS = 'mavlin.navigation.TabBar';

/** Pages, web pages and checklists in every form, by the title of their shortcut. */
const forms: readonly Entry[] = [
  page('clear header, icons', PREGNANT, clear, children, { navigationLayoutType: 'iconGrid' }),
  page('clear header, no picture', PLAIN, clear),
  page('clear header, nothing on it', BARE, clear),
  page('solid header, rows', PREGNANT, { imageSize: 'large' }, children),
  page('children only', undefined, clear, children),
  page('an empty page with children', EMPTY, {}, children),
  page('an empty page', EMPTY, clear),
  web('web page', www('/help')),
  web(
    'web page under a clear header',
    www('/help'),
    { showScreenTitle: false },
    'WebViewWithShareAndTransparentNavHeaderScreen',
    { showShareButton: true, transparentNavHeader: true },
  ),
  web('web page without a title', www('/help'), { showScreenTitle: false }),
  web('PDF file', www('/birth-plan.pdf')),
  web('address of my own', www('/echo/members/{{id}}?name={{profile.nick}}'), {
    forwardAuthHeader: true,
  }),
  web('address that can not be decoded', www('/echo/sure?of=50%')),
  web("a stranger's page", www('/stranger')),
  web('page that never answers', www('/never')),
  web('page that can not be reached', 'https://nowhere.nuvelle.example/'),
  web('no address', undefined),
  {
    ...web("the phone's own browser", www('/help')),
    action: 'mavlin.web-view.openUrlInExternalBrowser',
  },
  checklist('checklist with a plain thank you', thanks),
  checklist('checklist with a picture', {
    ...thanks,
    contactEmail: '',
    imageUrl: `${urlOf('media')}/feather.webp`,
    imageOverlayMessage: 'Well done',
  }),
];

/**
 * The app's own configuration with other shortcuts: a list of all forms, and the same checklist
 * under two tabs.
 */
export const createPagesConfiguration = (): ResourceDocument =>
  withShortcuts({
    title: 'Pages',
    canonicalName: TABS,
    screens: [{ settings: { showText: true, showIcon: true } }],
    children: [
      {
        title: 'forms',
        canonicalName: LIST,
        screens: [{ settings: { showText: true } }],
        children: forms,
      },
      checklist('my list', { contactEmail: thanks.contactEmail }),
      checklist('our list'),
      { ...web('help', www('/help')), icon: 'help.png' },
    ],
  });
