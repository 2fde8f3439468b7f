/*
 * Builds a fixed catalogue of books and the small category tree they hang in. All of it is
 * evaluated once, when the module is first imported, so urlOf already has to work at that moment.
 * Books and categories are joined by id alone: a book lists the ids of its categories, a category
 * names the id of its parent, and neither holds the other as an object. index.ts picks up both
 * arrays, the books under the key that the categories carry in holds, and the categories in one
 * list with those of the other topics.
 */
import { urlOf } from '../../hosts';
import type { Book, Category } from '../types';

/**
 * The same text has to be the key of the books in index.ts, since a category names its collection
 * by this string. If it is changed on one side only, the four categories below refer to a
 * collection that content doesn't have.
 */
const holds = 'mavlin.books.Books';

/**
 * The entry without a parent is the root, and the other three point to it by id, which makes a
 * tree of two levels. Ids have to differ from those in the other topics too, because index.ts puts
 * all categories into one flat list, where two equal ids couldn't be told apart.
 */
export const bookCategories: readonly Category[] = [
  { id: '3610200', name: 'books', holds },
  { id: '3610201', parent: '3610200', name: 'While I wait', holds },
  { id: '3610202', parent: '3610200', name: 'Giving birth', holds },
  { id: '3610203', parent: '3610200', name: 'With a baby', holds },
];

/**
 * The four books of this group share this very array, not copies of it: an id pushed into it for
 * one book would show up in all four. To put a single book into two categories, give it a list of
 * its own, for example [...WAITING, ...AFTERWARDS], which yields ['3610201', '3610203'].
 */
const WAITING = ['3610201'];
const BIRTH = ['3610202'];
/**
 * A child id, like the two above. No book names the root 3610200 itself, so whoever wants all
 * books of the root has to go through its children.
 */
const AFTERWARDS = ['3610203'];
/**
 * inShop('5101') gives the address from urlOf('www') followed by /shop/5101. The slash is added
 * here, so that address has to come without one at its end, or the link gets two. The id goes in
 * unescaped, which does for digits but not for a slash or a question mark. This const must stay
 * above the array, which calls it while the module loads.
 */
const inShop = (id: string): string => `${urlOf('www')}/shop/${id}`;

/**
 * A book on sale has its id written twice, as id and as the argument of inShop; after copying an
 * entry, change both, or the link leads to another book. Price and buyUrl come together or not at
 * all: 5112 can't be bought and has neither. The descriptions are HTML in template literals, so
 * their line breaks and the indent of the next line belong to the string. They don't show on a
 * page only because HTML folds a run of white space into one space.
 */
export const books: readonly Book[] = [
  {
    id: '5101',
    categories: WAITING,
    title: 'Forty weeks, more or less',
    author: 'Marit Solvang',
    price: 22,
    image: 'book-weeks.webp',
    buyUrl: inShop('5101'),
    description: `<p>One page for each day, and never more. Marit Solvang has been a midwife for thirty years. She knows that nobody remembers a long
      chapter at the end of a working day.</p>
      <p>Each page says what is growing, how that may feel, and one thing that can wait until next week.</p>
      <p><strong>Good for</strong> the bus, the waiting room and the bathroom floor.</p>`,
  },
  {
    id: '5102',
    categories: WAITING,
    title: 'A second heartbeat',
    author: 'Adaeze Lindmark',
    price: 18,
    image: 'book-heartbeat.webp',
    buyUrl: inShop('5102'),
    buyLinkTitle: 'Read the first chapter',
    description: `<p>What does your voice sound like from inside? Adaeze Lindmark studies hearing, and was pregnant while she wrote this. It became half
      a book about sound, half a letter to her daughter.</p>
      <p>You will hum more often afterwards.</p>
      <p><strong>Good for</strong> evenings when you would like to feel close and don't know how.</p>`,
  },
  {
    id: '5103',
    categories: WAITING,
    title: 'The one-hand kitchen',
    author: 'Paloma Duarte Rey',
    price: 26,
    image: 'book-kitchen.webp',
    buyUrl: inShop('5103'),
    description: `<p>Sixty meals for one pan, one hand and no appetite worth mentioning. The first chapter is for weeks when you feel sick, the last one
      fills the freezer for the time when nobody cooks.</p>
      <p>Whatever is better left alone in pregnancy has been left out, so you needn't look anything up.</p>
      <p><strong>Good for</strong> people who ask how they can help: give them page 88.</p>`,
  },
  {
    id: '5104',
    categories: WAITING,
    title: 'Nobody asked me',
    author: 'Farah Nazarian',
    price: 16,
    image: 'book-questions.webp',
    buyUrl: inShop('5104'),
    description: `<p>"Are you sure it's only one?" Eleven women write down what strangers, bosses and aunts have said about their bellies, and the
      answer that came to them two days later.</p>
      <p>Short, angry, and so funny that you may have to go to the toilet again.</p>
      <p><strong>Good for</strong> the day before a family party.</p>`,
  },

  {
    id: '5105',
    categories: BIRTH,
    title: 'Louder than you think',
    author: 'Ingrid Tavasalo',
    price: 21,
    image: 'book-voices.webp',
    buyUrl: inShop('5105'),
    buyLinkTitle: 'Listen to a chapter',
    description: `<p>A midwife about the voice: for the sounds that help, and for the sentence that is so hard to say in a hospital bed, "Wait. Explain
      that to me first."</p>
      <p>With questions to copy, and a page for whoever comes with you.</p>
      <p><strong>Good for</strong> all who were brought up to be no trouble.</p>`,
  },
  {
    id: '5106',
    categories: BIRTH,
    title: 'Between two waves',
    author: 'Hana Mirzaie',
    price: 19,
    image: 'book-waves.webp',
    buyUrl: inShop('5106'),
    description: `<p>Most of a birth consists of breaks. Hana Mirzaie writes about these: how to let go within a minute, how to sleep for three, and
      what to do when you can't.</p>
      <p>Every exercise fits on one page and works just as well on a bad Tuesday.</p>
      <p><strong>Good for</strong> the last ten weeks, a few minutes at a time.</p>`,
  },
  {
    id: '5107',
    categories: BIRTH,
    title: 'The other door',
    author: 'Noor van Dalen',
    price: 20,
    image: 'book-door.webp',
    buyUrl: inShop('5107'),
    description: `<p>About one child in five comes into the world through a cut in the belly. This book takes you along: the room, the people in it,
      what you feel and what you don't, and the first weeks with a scar.</p>
      <p>Noor van Dalen has had one planned caesarean and one in a great hurry. She makes neither sound better than it was.</p>
      <p><strong>Good for</strong> everybody who is giving birth. Plans change.</p>`,
  },
  {
    id: '5108',
    categories: BIRTH,
    title: 'The longest night of the year',
    author: 'Siri Aaltola',
    price: 17,
    image: 'book-night.webp',
    buyUrl: inShop('5108'),
    description: `<p>Thirty-one births, told by those who were there: at home, in a taxi, in an operating theatre, in water, in a snowstorm. Some go
      well, some go otherwise and then well.</p>
      <p>Hard stories have a small moon beside their title. You can leave them out.</p>
      <p><strong>Good for</strong> nights when you are awake anyway.</p>`,
  },

  {
    id: '5109',
    categories: AFTERWARDS,
    title: 'Milk, maybe',
    author: 'Johanna Ekeby',
    price: 18,
    image: 'book-milk.webp',
    buyUrl: inShop('5109'),
    description: `<p>Breast, bottle, both, or first the one and then the other. Johanna Ekeby has sat on the edge of two thousand beds and has yet to
      meet the woman who isn't trying hard enough.</p>
      <p>With drawings that you can read at four in the morning, without glasses.</p>
      <p><strong>Good for</strong> having in the house before you need it.</p>`,
  },
  {
    id: '5110',
    categories: AFTERWARDS,
    title: 'Cold tea',
    author: 'Bea Whitlam',
    price: 15,
    image: 'book-tea.webp',
    buyUrl: inShop('5110'),
    description: `<p>A hundred days with a newborn in a hundred small drawings. On day 12 nothing happens at all, on day 31 somebody smiles, on day 32
      it was wind.</p>
      <p>You can read it with a baby on your arm and fall asleep at any point.</p>
      <p><strong>Good for</strong> friends who have just had a baby and have enough rompers.</p>`,
  },
  {
    id: '5111',
    categories: AFTERWARDS,
    title: 'The body comes home',
    author: 'Priya Ramanan',
    price: 23,
    image: 'book-body.webp',
    buyUrl: inShop('5111'),
    description: `<p>Nine months up, nine months down, and nobody has to get back into any trousers. A physiotherapist explains what heals by itself,
      what needs practice, and when somebody should have a look at it.</p>
      <p>No exercise takes longer than the kettle.</p>
      <p><strong>Good for</strong> the time after your check-up, and also years later.</p>`,
  },
  {
    id: '5112',
    categories: AFTERWARDS,
    title: 'Three pairs of socks',
    author: 'Ola and Tomasz Wronka',
    image: 'book-three.webp',
    description: `<p>For the one who isn't pregnant. Two people tell the same year, she on the left-hand pages, he on the right, and they don't always
      remember the same quarrel.</p>
      <p>It can't be bought at the moment. Many libraries have it, and ours would like it back.</p>
      <p><strong>Good for</strong> reading to each other.</p>`,
  },
];
