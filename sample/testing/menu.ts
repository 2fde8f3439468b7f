import type { Entry } from '../withShortcuts';

const entry = (id: string, canonicalName: string, settings: Entry['settings'] = {}): Entry => ({
  id,
  title: id,
  canonicalName,
  settings,
});

const articles = (id: string, likeEnabled: boolean): Entry => ({
  ...entry(id, 'mavlin.news.ArticlesScreen', { mavlinSocial: { likeEnabled } }),
  capabilities: ['mavlin.social.like'],
});

/**
 * The menu in tests of extensions. They must not depend on the app's own, which an owner changes.
 */
export const menu: Entry = {
  title: 'Tests',
  canonicalName: 'mavlin.navigation.TabBar',
  children: [
    entry('sounds', 'mavlin.podcast.EpisodesListScreen', {
      feedUrl: 'https://feeds.nuvelle.example/sounds',
      enableDownload: true,
    }),
    entry('my sounds', 'mavlin.podcast.MyPodcastsScreen'),
    entry('blog', 'mavlin.wordpress.ArticlesListScreen', {
      feedUrl: 'https://www.nuvelle.example/blog',
    }),
    entry('films', 'mavlin.youtube.YoutubeVideosScreen', {
      feedUrl: 'https://www.youtube.com/playlist?list=PLnuvelle',
    }),
    entry('books', 'mavlin.books.BooksListScreen', { favoritesSchemas: ['mavlin.books.Books'] }),
    entry('videos', 'mavlin.video.VideosList', { favoritesSchemas: ['mavlin.video.Videos'] }),
    articles('liked articles', true),
    articles('articles', false),
    entry('deals', 'mavlin.deals.DealsGridScreen'),
    entry('my card', 'mavlin.loyalty.PointsCardScreen'),
    entry('reminders', 'mavlin.notification-center.NotificationSettingsScreen'),
    entry('send a message', 'mavlin.notification-center.PushNotificationsScreen', {
      mavlinAuth: { forAdministrators: true },
    }),
    {
      ...entry('log out', 'mavlin.auth.logoutAction'),
      action: 'mavlin.auth.logoutAction',
      screens: [],
    },
  ],
};
