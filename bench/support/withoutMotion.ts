// To be imported before the app. Screens then stand there at once, and no measurement waits for a
// movement to end.
const { matchMedia } = window;

window.matchMedia = (query) => {
  const answer = matchMedia.call(window, query);
  return query.includes('reduced-motion')
    ? new Proxy(answer, {
        get: (media, name) => {
          const value: unknown = Reflect.get(media, name, media);
          return name === 'matches' || (typeof value === 'function' ? value.bind(media) : value);
        },
      })
    : answer;
};
