import { appInfo } from '@mavlin/device';
import { settings } from '@mavlin/settings';
import {
  articleSearch,
  content,
  entry,
  feed,
  flattenShortcuts,
  folder,
  manualOrder,
  news,
  onlyWith,
  page,
  shortcut,
} from './shortcutKinds';

// The app's navigation, from the leaves up. A new shortcut joins the app by its name in the list of
// its parent. An id is any 24 hexadecimal digits, and never changes once it is made: translated
// titles, hidden shortcuts and push messages name it.

const home = page('6752b3c619874e442aac701c', {
  title: 'home',
  icon: 'home.png',
  categoryId: '3522188',
  own: {
    canonicalName: 'orvik.nuvelle.PageWithShareAppButtonScreen',
    settings: { navigationBarStyle: 'clear', imageSize: 'large-portrait' },
  },
  settings: { navigationLayoutType: 'iconGrid', sortField: 'name' },
});

const unbornChild = news('60db1a537d0ced76ac83cbe0', 'the unborn child', '2536399');
const me = news('60d319d279eeeb77a553d9e7', 'me', '2536379');
const givingBirth = news('60e80e662ea9fa76d6ce6878', 'prepare for giving birth', '2536405');

const myChecklist = content(
  '61405449bd96731249a860c7',
  'my checklist ✅',
  'checklist.png',
  '2536364',
  ['mavlin.checklist.ChecklistScreen', 'mavlin.checklist.SubmitMessageScreen'],
  {},
);

const pregnant = page(
  '60d319cafd5d6277a7ab661d',
  { title: "I'm pregnant 🤰🏽", categoryId: '2536447' },
  [unbornChild, me, givingBirth, myChecklist],
);

const mentalHealth = news('61503c26440b7d0c859c016c', 'my mental health 🧘🏽‍♀️', '2536421');
const financialSecurity = news('65ba1197ed1b7f5edf257cc9', 'my financial security', '3317599');

const safety = page('65ba0d6ac8d9f25ec8791da0', { title: 'my safety 👩🏽‍⚕️', categoryId: '3317592' }, [
  mentalHealth,
  financialSecurity,
]);

const firstWeeks = news(
  '68d811fc49b1af238230fe94',
  'the first weeks 🌙',
  '3600110',
  {
    canonicalName: 'mavlin.news.FixedGridArticlesScreen',
    settings: { listType: 'fixed-grid', hasFeaturedItem: true },
  },
  { mavlinSocial: { likeEnabled: true } },
);

const health = news('61504497440b7d0c859c0684', 'my health ❤️‍🩹', '2536423');
const happiness = news('6150476b4deb3d0c64d7108e', 'my happiness 🥰', '2536425');
const pelvicFloor = news('637b5b47e94f113b7112c2f9', 'my pelvic floor 👙', '2804104');

const mother = page(
  '6817811181cbf6a32a235b42',
  { title: "I'm a mother 🤱", categoryId: '3600100', icon: 'mother.png' },
  [firstWeeks, health, happiness, pelvicFloor, safety],
);

const community = entry(
  '68a5c2e7f0b94d13c86e5a70',
  'community 💬',
  'community.png',
  'mavlin.social.SocialWallScreen',
);

const podcast = feed(
  '6894b5f0a2c7e91d3f60b812',
  'calm sounds 🎧',
  'listen.png',
  settings.soundsFeed,
  ['mavlin.podcast.EpisodesListScreen', 'mavlin.podcast.EpisodeDetailsScreen'],
  { enableDownload: true },
);

const myEpisodes = onlyWith(
  settings.soundsFeed,
  entry('6894b5f0a2c7e91d3f60b813', 'my sounds', 'saved.png', 'mavlin.podcast.MyPodcastsScreen'),
);

const videos = content(
  '6894c7d1b3e8fa2e40719c01',
  'videos',
  'video.png',
  '3610900',
  [
    {
      canonicalType: 'mavlin.video.VideosList',
      canonicalName: 'mavlin.video.VideosList',
      settings: { listType: 'large-list' },
    },
    'mavlin.video.VideoDetails',
  ],
  { ...manualOrder, favoritesSchemas: ['mavlin.video.Videos'] },
);

const myVideos = entry(
  '6894c7d1b3e8fa2e40719c02',
  'my videos',
  'saved.png',
  'mavlin.video.MyVideosList',
);

const photos = content('6894c7d1b3e8fa2e40719c03', 'photos', 'photo.png', '3610800', [
  {
    canonicalType: 'mavlin.photos.PhotosScreen',
    canonicalName: 'mavlin.photos.FixedGridPhotosScreen',
    settings: { listType: 'fixed-grid' },
  },
]);

const videoFeed = feed('6894c7d1b3e8fa2e40719c04', 'quiet films', 'video.png', settings.filmsFeed, [
  'mavlin.rss-videos.VideosList',
  'mavlin.rss-videos.VideoDetails',
]);

const photoFeed = feed(
  '6894c7d1b3e8fa2e40719c05',
  'slow mornings',
  'photo.png',
  settings.photosFeed,
  ['mavlin.rss-photos.PhotosGrid', 'mavlin.rss-photos.PhotoDetails'],
);

const videoChannel = feed(
  '6894c7d1b3e8fa2e40719c08',
  'midwife on air',
  'video.png',
  settings.youtubeKey && settings.videoChannel,
  ['mavlin.youtube.YoutubeVideosScreen', 'mavlin.youtube.YoutubeVideoDetailsScreen'],
);

const listen = folder('6894b5f0a2c7e91d3f60b811', 'watch & listen', 'listen.png', [
  podcast,
  myEpisodes,
  videos,
  myVideos,
  photos,
  videoChannel,
  videoFeed,
  photoFeed,
]);

const places = content(
  '6861f3a0c27be915d04a8c11',
  'places',
  'place.png',
  '3610500',
  [
    {
      canonicalType: 'mavlin.places.PlacesListScreen',
      canonicalName: 'mavlin.places.PlacesListScreen',
      settings: { listType: 'tile-list' },
    },
    'mavlin.places.PlaceDetails',
  ],
  { sortField: 'location', sortOrder: 'ascending', favoritesSchemas: ['mavlin.places.places'] },
);

const myPlaces = entry(
  '6861f3a0c27be915d04a8c12',
  'my places',
  'saved.png',
  'mavlin.places.FavoritesListWithIcons',
);

const events = content(
  '6861f3a0c27be915d04a8c13',
  'events',
  'event.png',
  '3610600',
  [
    {
      canonicalType: 'mavlin.events.EventsScreen',
      canonicalName: 'mavlin.events.FeaturedMediumListEventsScreen',
      settings: { listType: 'medium-list', hasFeaturedItem: true, categoryPickerType: 'dropdown' },
    },
    {
      canonicalType: 'mavlin.events.EventDetailsScreen',
      canonicalName: 'mavlin.events.ClearNavbarMediumEventDetailsScreen',
      settings: { navigationBarStyle: 'clear' },
    },
  ],
  { sortField: 'startTime', sortOrder: 'ascending' },
);

const townCalendar = onlyWith(
  settings.townCalendar,
  entry(
    '6861f3a0c27be915d04a8c14',
    'in our town',
    'event.png',
    'mavlin.ical-events.EventsListScreen',
    { icalUrl: settings.townCalendar },
  ),
);

const concerts = onlyWith(
  settings.concertWidget,
  entry(
    '6861f3a0c27be915d04a8c15',
    'lullaby concerts',
    'music.png',
    'mavlin.bands-in-town.BandsInTownScreen',
    { widget: settings.concertWidget },
  ),
);

const nearMe = folder('6861f3a0c27be915d04a8c10', 'near me', 'place.png', [
  places,
  myPlaces,
  events,
  townCalendar,
  concerts,
]);

const books = content(
  '6874d2141205cf1fbb43c049',
  'books',
  'book.png',
  '3610200',
  [
    {
      canonicalType: 'mavlin.books.BooksListScreen',
      canonicalName: 'mavlin.books.BooksListScreen',
      settings: { listType: 'tile-list' },
    },
    'mavlin.books.BooksDetailsScreen',
  ],
  { ...manualOrder, favoritesSchemas: ['mavlin.books.Books'] },
);

const myBooks = entry(
  '685e807d1306a00f674df6b2',
  'my books',
  'saved.png',
  'mavlin.books.MyBooksScreen',
);

const experts = content('68715659685f7eccf0003907', 'experts', 'people.png', '3610300', [
  'mavlin.people.PeopleListScreen',
  'mavlin.people.PeopleDetailsScreen',
]);

const notebook = feed(
  '6894c7d1b3e8fa2e40719c06',
  "midwives' notebook",
  'news.png',
  settings.articlesFeed,
  ['mavlin.rss-news.ArticlesListScreen', 'mavlin.rss-news.ArticleDetailsScreen'],
  { isInAppContentSearchEnabled: true },
);

const blog = feed('6894c7d1b3e8fa2e40719c07', "a father's blog", 'news.png', settings.blog, [
  'mavlin.wordpress.ArticlesListScreen',
  'mavlin.wordpress.ArticleDetailsScreen',
]);

const read = folder('6898961b70c4ce200d74dc03', 'read', 'book.png', [
  books,
  myBooks,
  blog,
  notebook,
  experts,
]);

const dealsCatalog = { catalog: { type: 'mavlin.deal.catalogs', id: settings.dealsCatalog } };

const deals = onlyWith(
  settings.dealsCatalog,
  content(
    '6894d3e5f7a1c2b460835d01',
    'deals',
    'offer.png',
    '3611000',
    [
      {
        canonicalType: 'mavlin.deals.DealsGridScreen',
        canonicalName: 'mavlin.deals.DealsGridScreen',
        settings: { listType: 'fixed-grid', hasFeaturedItem: true, categoryPickerType: 'dropdown' },
      },
      {
        canonicalType: 'mavlin.deals.LargeDealDetailsScreen',
        canonicalName: 'mavlin.deals.LargeDealDetailsScreen',
        settings: { navigationBarStyle: 'clear' },
      },
    ],
    { ...manualOrder, ...dealsCatalog, favoritesSchemas: ['mavlin.deals.deals'] },
  ),
);

const myCard = entry(
  '68a1c4e7d2f05b9361e7a401',
  'my card',
  'card.png',
  'mavlin.loyalty.PointsCardScreen',
);

const partnerShops = content(
  '68a1c4e7d2f05b9361e7a402',
  'partner shops',
  'place.png',
  '3611200',
  [
    'mavlin.loyalty.PlacesListScreen',
    {
      canonicalType: 'mavlin.loyalty.PlaceDetails',
      canonicalName: 'mavlin.loyalty.GaugeRewardsPlaceDetails',
      settings: {},
    },
  ],
  {
    ...manualOrder,
    cmsCategory: { type: 'mavlin.core.categories', id: '3611500' },
    favoritesSchemas: ['mavlin.loyalty.places'],
  },
);

const rewards = content('68a1c4e7d2f05b9361e7a403', 'rewards', 'gift.png', '3611300', [
  'mavlin.loyalty.RewardsListScreen',
]);

const stampCards = content('68a1c4e7d2f05b9361e7a404', 'stamp cards', 'stamp.png', '3611400', [
  'mavlin.loyalty.PunchCardListScreen',
]);

const shop = content('68235c702fa7b5c74e561c3d', 'shop', 'shop.png', '3610400', [
  'mavlin.products.ProductsList',
  'mavlin.products.ProductDetails',
]);

const offers = folder('683504f6384892e9c1762e21', 'offers', 'offer.png', [
  deals,
  myCard,
  partnerShops,
  rewards,
  stampCards,
  shop,
]);

const inbox = entry(
  '4295023278611375f142cc9b',
  'inbox',
  'message.png',
  'mavlin.notification-center.NotificationsScreen',
);

const topics = entry(
  '35387fe1b3580dcdf067f331',
  'topics',
  'news.png',
  'mavlin.notification-center.PushGroupsScreen',
);

const reminders = entry(
  'dfdbc9e1169a935f2d8a851a',
  'reminders',
  'bell.png',
  'mavlin.notification-center.NotificationSettingsScreen',
);

const writeToAll = entry(
  '5c4706b34b98f22bdd69fea9',
  'send a message',
  'send.png',
  'mavlin.notification-center.PushNotificationsScreen',
  { mavlinAuth: { forAdministrators: true } },
);

const messages = folder('b2eca91becc1c3db3fe1ae44', 'messages', 'message.png', [
  inbox,
  topics,
  reminders,
  writeToAll,
]);

const myProfile = entry(
  '712503766672656fc1896e1c',
  'my profile',
  'person.png',
  'mavlin.user-profile.MyProfileScreen',
);

const members = entry(
  '68a5c2e7f0b94d13c86e5a71',
  'members',
  'people.png',
  'mavlin.social.MembersScreen',
  { showAllUsers: true },
);

const blockedMembers = entry(
  '68a5c2e7f0b94d13c86e5a72',
  'blocked members',
  'blocked.png',
  'mavlin.social.BlockedUsers',
);

const language = entry(
  '68e90cf4b126c048942d01af',
  'language',
  'language.png',
  'mavlin.i18n.SelectLanguageScreen',
);

const look = entry(
  '68f098f512b0a6fd614271ed',
  'look',
  'look.png',
  'mavlin.theme.ThemePickerScreen',
);

const logOut = shortcut('2cf7cc4a09219908b69d8c97', {
  canonicalName: 'mavlin.auth.logoutAction',
  title: 'log out',
  icon: 'theme://logout.png',
  screens: [],
  action: 'mavlin.auth.logoutAction',
});

const mine = folder('0144aa227415e57abd343973', 'me', 'person.png', [
  myProfile,
  members,
  blockedMembers,
  language,
  look,
  logOut,
]);

const aboutUs = content('6861f3a0c27be915d04a8c20', 'about us', 'info.png', '3610700', [
  {
    canonicalType: 'mavlin.about.AboutScreen',
    canonicalName: 'mavlin.about.ClearNavbarMediumAboutScreen',
    settings: { navigationBarStyle: 'clear', imageSize: 'large' },
  },
]);

const help = onlyWith(
  settings.helpPage,
  entry('68452ccb300e831591ca5fb4', 'help', 'help.png', 'mavlin.web-view.WebViewScreen', {
    url: settings.helpPage,
    showNavigationToolbar: true,
    startInLoadingState: true,
  }),
);

const search = articleSearch('6896f1a2d3b4c5e6f7081923', 'search');

const more = folder('683f6dfe83ce3ecda2a059e4', 'more', 'more.png', [
  search,
  listen,
  nearMe,
  read,
  offers,
  messages,
  mine,
  aboutUs,
  help,
]);

/** Its first screen is the main layout, its children are the tabs. */
export const root = shortcut(
  '68c2efacb81617a32b6f571c',
  {
    canonicalName: 'mavlin.navigation.TabBar',
    title: appInfo.name,
    screens: [
      {
        canonicalType: 'mavlin.navigation.TabBar',
        canonicalName: 'mavlin.navigation.TabBar',
        settings: { startingScreen: home.resource.id, showText: true, showIcon: true },
      },
    ],
  },
  [home, pregnant, mother, community, more],
);

export const shortcuts = flattenShortcuts(root);
