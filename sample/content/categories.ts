import type { Category } from './types';

const PAGES = 'mavlin.page.Page';
const ARTICLES = 'mavlin.news.articles';
const CHECKLISTS = 'mavlin.checklist.checklists';
const BOOKS = 'mavlin.books.Books';
const PEOPLE = 'mavlin.people.People';
const PRODUCTS = 'mavlin.products.Products';
const PLACES = 'mavlin.places.places';
const EVENTS = 'mavlin.events.events';
const ABOUT = 'mavlin.about.About';

/**
 * Those without a parent are named by the app's shortcuts; their children are what the user picks
 * from.
 */
export const categories: readonly Category[] = [
  { id: '3522188', name: 'home', holds: PAGES },
  { id: '2536447', name: "I'm pregnant", holds: PAGES },
  { id: '3600100', name: "I'm a mother", holds: PAGES },
  { id: '3317592', name: 'my safety', holds: PAGES },

  { id: '2536399', name: 'the unborn child', holds: ARTICLES },
  { id: '2536400', parent: '2536399', name: 'First trimester', holds: ARTICLES },
  { id: '2536401', parent: '2536399', name: 'Second trimester', holds: ARTICLES },
  { id: '2536402', parent: '2536399', name: 'Third trimester', holds: ARTICLES },

  { id: '2536379', name: 'me', holds: ARTICLES },
  { id: '2536380', parent: '2536379', name: 'My body', holds: ARTICLES },
  { id: '2536381', parent: '2536379', name: 'My days', holds: ARTICLES },

  { id: '2536405', name: 'prepare for giving birth', holds: ARTICLES },
  { id: '2536406', parent: '2536405', name: 'Getting ready', holds: ARTICLES },
  { id: '2536407', parent: '2536405', name: 'The birth', holds: ARTICLES },
  { id: '2536408', parent: '2536405', name: 'When plans change', holds: ARTICLES },

  { id: '3600110', name: 'the first weeks', holds: ARTICLES },
  { id: '3600111', parent: '3600110', name: 'My newborn', holds: ARTICLES },
  { id: '3600112', parent: '3600110', name: 'Milk', holds: ARTICLES },

  { id: '2536423', name: 'my health', holds: ARTICLES },
  { id: '2536426', parent: '2536423', name: 'After the birth', holds: ARTICLES },
  { id: '2536427', parent: '2536423', name: 'The first year', holds: ARTICLES },

  { id: '2536425', name: 'my happiness', holds: ARTICLES },
  { id: '2536428', parent: '2536425', name: 'Small good things', holds: ARTICLES },

  { id: '2804104', name: 'my pelvic floor', holds: ARTICLES },
  { id: '2804105', parent: '2804104', name: 'Strong and soft', holds: ARTICLES },

  { id: '2536421', name: 'my mental health', holds: ARTICLES },
  { id: '2536422', parent: '2536421', name: 'How I feel', holds: ARTICLES },
  { id: '2536424', parent: '2536421', name: 'Finding help', holds: ARTICLES },

  { id: '3317599', name: 'my financial security', holds: ARTICLES },
  { id: '3317600', parent: '3317599', name: 'Money and freedom', holds: ARTICLES },

  // The checklists screen shows all lists of the first category below each other.
  { id: '2536364', name: 'my checklist', holds: CHECKLISTS },
  { id: '2536365', parent: '2536364', name: 'From the first weeks on', holds: CHECKLISTS },

  { id: '3610200', name: 'books', holds: BOOKS },
  { id: '3610201', parent: '3610200', name: 'While I wait', holds: BOOKS },
  { id: '3610202', parent: '3610200', name: 'Giving birth', holds: BOOKS },
  { id: '3610203', parent: '3610200', name: 'With a baby', holds: BOOKS },

  { id: '3610300', name: 'experts', holds: PEOPLE },
  { id: '3610301', parent: '3610300', name: 'Our experts', holds: PEOPLE },

  { id: '3610400', name: 'shop', holds: PRODUCTS },
  { id: '3610401', parent: '3610400', name: 'For me', holds: PRODUCTS },
  { id: '3610402', parent: '3610400', name: 'For my baby', holds: PRODUCTS },

  { id: '3610500', name: 'places', holds: PLACES },
  { id: '3610501', parent: '3610500', name: 'Care', holds: PLACES },
  { id: '3610502', parent: '3610500', name: 'Company', holds: PLACES },

  { id: '3610600', name: 'events', holds: EVENTS },
  { id: '3610601', parent: '3610600', name: 'Before the birth', holds: EVENTS },
  { id: '3610602', parent: '3610600', name: 'With a baby', holds: EVENTS },

  { id: '3611000', name: 'deals', holds: 'mavlin.deals.deals' },
  { id: '3611001', parent: '3611000', name: 'Before the birth', holds: 'mavlin.deals.deals' },
  { id: '3611002', parent: '3611000', name: 'With a baby', holds: 'mavlin.deals.deals' },

  { id: '3611200', name: 'partner shops', holds: 'mavlin.loyalty.places' },
  { id: '3611201', parent: '3611200', name: 'Shops', holds: 'mavlin.loyalty.places' },
  { id: '3611300', name: 'rewards', holds: 'mavlin.loyalty.rewards' },
  { id: '3611301', parent: '3611300', name: 'Rewards', holds: 'mavlin.loyalty.rewards' },
  { id: '3611400', name: 'stamp cards', holds: 'mavlin.loyalty.punch-cards' },
  { id: '3611401', parent: '3611400', name: 'Stamp cards', holds: 'mavlin.loyalty.punch-cards' },
  { id: '3611500', name: 'rewards of shops', holds: 'mavlin.loyalty.place-rewards' },

  { id: '3610700', name: 'about us', holds: ABOUT },

  { id: '3610800', name: 'photos', holds: 'mavlin.photos.Photos' },
  { id: '3610801', parent: '3610800', name: 'As big as', holds: 'mavlin.photos.Photos' },

  { id: '3610900', name: 'videos', holds: 'mavlin.video.Videos' },
  { id: '3610901', parent: '3610900', name: 'One minute for me', holds: 'mavlin.video.Videos' },
];
