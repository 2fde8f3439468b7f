import { describe as describePosts } from './posts';

test('a link in a post ends where its URL does', async () => {
  const post = {
    id: 1,
    from: 17,
    time: '',
    likes: [],
    text: 'Read "https://a.test/5?b=1&c=2", (https://b.test/x.html). <b>',
  };
  const [described] = await describePosts([post], undefined);
  expect(described?.html_text).toBe(
    '<p>Read &quot;<a href="https://a.test/5?b=1&amp;c=2">https://a.test/5?b=1&amp;c=2</a>&quot;, (<a href="https://b.test/x.html">https://b.test/x.html</a>). &lt;b&gt;</p>',
  );
});
