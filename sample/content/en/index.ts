/*
 * Gathers the collections and categories of the topic modules into two exports, one keyed by
 * collection and one flat. Importing it loads every topic, and that is also the moment from which
 * deals and events count their days.
 */
import type { Category, Content } from '../types';
import { about, aboutCategories } from './about';
import { articles } from './articles';
import { articleCategories } from './articles/categories';
import { bookCategories, books } from './books';
import { checklistCategories, checklists } from './checklists';
import { dealCategories, deals } from './deals';
import { eventCategories, events } from './events';
import { loyaltyCategories, partnerShops, placeRewards, punchCards, rewards } from './loyalty';
import { messages, topics } from './messages';
import { pageCategories, pages } from './pages';
import { people, peopleCategories } from './people';
import { photoCategories, photos } from './photos';
import { placeCategories, places } from './places';
import { productCategories, products } from './products';
import { videoCategories, videos } from './videos';

/**
 * The keys are the strings that categories carry in holds, so a key and its holds have to change
 * together. One module may fill several: loyalty brings four collections.
 */
export const content: Content = {
  'mavlin.news.articles': articles,
  'mavlin.page.Page': pages,
  'mavlin.checklist.checklists': checklists,
  'mavlin.books.Books': books,
  'mavlin.people.People': people,
  'mavlin.products.Products': products,
  'mavlin.places.places': places,
  'mavlin.events.events': events,
  'mavlin.deals.deals': deals,
  'mavlin.loyalty.places': partnerShops,
  'mavlin.loyalty.place-rewards': placeRewards,
  'mavlin.loyalty.rewards': rewards,
  'mavlin.loyalty.punch-cards': punchCards,
  'mavlin.about.About': about,
  'mavlin.photos.Photos': photos,
  'mavlin.video.Videos': videos,
  'mavlin.notification-center.groups': topics,
  'mavlin.notification-center.notifications': messages,
};

/**
 * Parents and children stand side by side here, linked only by parent. Topics and messages add no
 * categories. A new topic needs a line here as well as a key above.
 */
export const categories: readonly Category[] = [
  ...pageCategories,
  ...articleCategories,
  ...checklistCategories,
  ...bookCategories,
  ...peopleCategories,
  ...productCategories,
  ...placeCategories,
  ...eventCategories,
  ...dealCategories,
  ...loyaltyCategories,
  ...aboutCategories,
  ...photoCategories,
  ...videoCategories,
];
