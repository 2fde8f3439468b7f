// Import this before the app. Reduced motion turns its animations off, so that no measurement
// includes one.
const { matchMedia } = window;

window.matchMedia = (query) => {
  const result = matchMedia.call(window, query);
  return query.includes('reduced-motion')
    ? new Proxy(result, {
        get: (media, name) => {
          const value: unknown = Reflect.get(media, name, media);
          return name === 'matches' || (typeof value === 'function' ? value.bind(media) : value);
        },
      })
    : result;
};
