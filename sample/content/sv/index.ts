import type { Translation } from '../types';
import { about } from './about';
import { articles } from './articles';
import { books } from './books';
import { checklists } from './checklists';
import { deals } from './deals';
import { events } from './events';
import { partnerShops, placeRewards, punchCards, rewards } from './loyalty';
import { messages, topics } from './messages';
import { pages } from './pages';
import { people } from './people';
import { photos } from './photos';
import { places } from './places';
import { products } from './products';
import { videos } from './videos';

export const content: Translation = {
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
