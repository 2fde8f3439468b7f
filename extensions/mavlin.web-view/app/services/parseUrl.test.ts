import { isPdf, parseUrl } from './parseUrl';

const user = {
  id: 42,
  visits: 0,
  premium: false,
  profile: {
    nick: 'Ida & Bo',
    name: '../admin?role=1#',
    dots: '..',
    half: 'Ida \ud83d',
    trick: '$& {{id}}',
  },
};

const HOST = 'https://nuvelle.example';

test.each([
  // A URL without placeholders is left as it is.
  ['/a%26b?q=%26&r=100%', '/a%26b?q=%26&r=100%'],
  ['/members/{{id}}?name={{profile.nick}}', '/members/42?name=Ida%20%26%20Bo'],
  ['/members/%7b%7bid%7D%7D/diary?q=%26', '/members/42/diary?q=%26'],
  // In the path a placeholder without a value is removed with its slash, in the query it becomes
  // empty.
  ['/members/{{nobody}}/{{visits}}/{{premium}}/diary', '/members/diary'],
  ['/?a={{nobody}}&b={{visits}}&c={{premium}}&d={{profile}}', '/?a=&b=0&c=false&d='],
  ['/?a={{constructor.name}}&b={{profile.nick.length}}', '/?a=&b='],
  // A user's name can change neither path nor query.
  ['/members/{{profile.name}}/diary', '/members/..%2Fadmin%3Frole%3D1%23/diary'],
  ['/members/{{profile.dots}}/diary', '/members/diary'],
  ['/members/{{profile.half}}?name={{profile.half}}', '/members?name='],
  ['/?name={{profile.trick}}', '/?name=%24%26%20%7B%7Bid%7D%7D'],
])('%s leads to %s', (url, expected) => {
  expect(parseUrl(HOST + url, user)).toBe(HOST + expected);
});

test('without a user every placeholder is empty', () => {
  expect(parseUrl(`${HOST}/members/{{id}}?name={{profile.nick}}`)).toBe(`${HOST}/members?name=`);
});

test.each([
  ['/plan.pdf', true],
  ['/plan.PDF?v=2', true],
  ['/open?file=plan.pdf', true],
  ['/plan', false],
  ['.pdf.example/plan', false],
])('%s is a PDF file: %s', (path, expected) => {
  expect(isPdf(HOST + path)).toBe(expected);
});
