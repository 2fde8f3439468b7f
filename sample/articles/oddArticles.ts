import type { Category, Item } from '../content';

const HOLDS = 'mavlin.news.articles';

export const ODD_ARTICLES = '9000000';

const trouble = '9000001';
const nothing = '9000002';

export const oddCategories: readonly Category[] = [
  { id: ODD_ARTICLES, name: 'odd articles', holds: HOLDS },
  { id: trouble, parent: ODD_ARTICLES, name: 'Entered in a hurry', holds: HOLDS },
  { id: nothing, parent: ODD_ARTICLES, name: 'Nothing in it yet', holds: HOLDS },
];

interface OddArticle extends Item {
  [field: string]: unknown;
}

const odd = (id: string, fields: object): OddArticle => ({ id, categories: [trouble], ...fields });

/** Broken articles, as editors, imports and old versions of a service really send them. */
export const oddArticles: readonly OddArticle[] = [
  odd('9001', { title: 'Neither picture nor text' }),
  odd('9002', {
    title: 'A picture that is gone',
    image: 'gone.webp',
    gallery: ['gone-too.webp'],
    body: '<p>The pictures above this text are not there.</p>',
  }),
  odd('9003', {
    title: null,
    newsAuthor: null,
    timeUpdated: 'last Tuesday',
    body: '<p>An article without a title, with a date that is none.</p>',
  }),
  odd('9004', {
    title:
      'A title that goes on and on, because someone has pasted the whole first sentence of the text into it, Schwangerschaftsvorsorgeuntersuchungstermine and all',
    newsAuthor:
      'Someone with a really long name, who also names her three titles, her clinic and her town',
    timeUpdated: '1970-01-01T00:00:00Z',
    image: 'tired.webp',
    body: '<p>Short.</p>',
  }),
  odd('9007', { title: { en: 'A title in a form that no list can read' } }),
  odd('9008', { title: 2026, body: '<p>An article whose title came as a number.</p>' }),
  odd('9005', {
    title: 'Every kind of HTML',
    image: 'baby.webp',
    link: 'javascript:alert(1)',
    timeUpdated: '2026-10-02T08:00:00Z',
    body: `Text without a paragraph, <b>bold <i>and slanted</b> both</i>, 5 < 6 &amp; &nbsp; &eacute; &#128118; <script>document.title = 'broken into'</script>
      <h1>A big heading</h1><h2>A smaller one</h2><h3>And smaller</h3><hr>
      <ol start="3"><li>three<ul><li>inside three</li></ul></li><li>four</li></ol>
      <p onclick="document.title = 'broken into'">A <a href="javascript:document.title = 'broken into'">trap</a>, a <a href="https://www.nuvelle.example/help">link</a>,
      a <a href="mailto:midwife@nuvelle.example">mail</a>, a <a href="nowhere:at-all">link of an unknown kind</a>.</p>
      <table><tr><th>Week</th><th>As big as</th></tr><tr><td>8</td><td>a raspberry</td></tr></table>
      <pre>  Kept as it is:    two   blanks</pre><blockquote>Somebody said so.</blockquote><img src="https://media.nuvelle.example/tired.webp"><iframe src="https://www.nuvelle.example/"></iframe>
      <unknown-element>An element that nobody knows.</unknown-element><p>A paragraph that never ends`,
  }),
  odd('9006', {
    title: 'Related to what is gone',
    image: 'baby.webp',
    relatedArticles: ['9999', '9001', '9005'],
    body: '<p>One of its related articles does not exist.</p>',
  }),
];
