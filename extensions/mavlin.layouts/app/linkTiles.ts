/** Buttons for contact links, such as a phone number: an icon with a caption, three in a row. */
export const linkTiles = {
  'mavlin.ui.Button': {
    '.stacked': {
      width: '33%',
      justifyContent: 'flex-start',
      paddingHorizontal: 4,
      marginVertical: 8,
      // Small enough for three captions side by side.
      'mavlin.ui.Text': { textAlign: 'center', fontSize: 13, lineHeight: 18 },
    },
  },
};
