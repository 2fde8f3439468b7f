/** The pictures in `public/icons`, drawn in one colour so that the theme can tint them. */
export const iconNames = [
  'baby.png', 'book.png', 'checklist.png', 'community.png', 'folder.png', 'heart.png', 'help.png', 'home.png', 'info.png', 'language.png',
  'look.png', 'mother.png', 'more.png', 'news.png', 'pregnant.png', 'shield.png',
];
