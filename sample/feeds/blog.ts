/** A post of the blog. Its texts are HTML. */
export interface BlogPost {
  id: number;
  title: string;
  category: 'nights' | 'days';
  modified: string;
  picture?: string;
  content: string;
}

export const blogAuthor = 'Tomas, father of Ida';

/** What a father writes down while the baby sleeps on him. */
export const blogPosts: readonly BlogPost[] = [
  {
    id: 31,
    title: 'The four o&#8217;clock shift',
    category: 'nights',
    modified: '2026-12-19T06:12:00',
    picture: 'night-feed.webp',
    content:
      '<p>I can&#8217;t nurse. For the first week I thought that this made my nights optional.</p><p>It doesn&#8217;t. When Ida wakes, I get up, change her, bring her to bed, and put a glass of water where Leyla can reach it. Afterwards I take her back. That is twenty more minutes of sleep for one of us, four times a night.</p><h2>What I would tell myself</h2><ul><li>Lay out nappies and a clean shirt before midnight.</li><li>Keep the light low and the talk short.</li><li>If you feel yourself nodding off with the baby on the sofa, put her in her cot first. A sofa is the one place where nobody should fall asleep with a baby.</li></ul>',
  },
  {
    id: 28,
    title: 'She said she was fine',
    category: 'days',
    modified: '2026-12-12T19:40:00',
    picture: 'hand-in-hand.webp',
    content:
      '<p>She said it every day, a little more quietly each time. I asked &#8220;How are you?&#8221; and got &#8220;fine&#8221;. Then I asked &#8220;What was the hardest hour today?&#8221; and we talked until the soup was cold.</p><p>Two weeks of low days, no joy in anything, or fear that won&#8217;t leave: that is not being tired, and it is nobody&#8217;s fault. I rang the midwife, Leyla did the talking, and help came within the week.</p><p><strong>If she ever speaks of harming herself or the baby, stay with her and call the emergency number at once.</strong></p>',
  },
  {
    id: 25,
    title: 'Seven things I can carry',
    category: 'days',
    modified: '2026-12-05T12:05:00',
    picture: 'groceries.webp',
    content:
      '<p>The shopping. The washing. The appointments. The thank-you notes. The pram, down three floors. The question &#8220;is there still milk in the house?&#8221;. And the visitors, out of the door, after half an hour.</p><p>None of it needs to be asked for. That is the point: to think of it is half the work.</p>',
  },
  {
    id: 22,
    title: 'A small chest for a small ear',
    category: 'nights',
    modified: '2026-11-28T05:30:00',
    picture: 'two-hearts.webp',
    content:
      '<p>Shirt off, baby in a nappy, a blanket over both. She hears my heart, I smell her head, and we both breathe more slowly. Skin to skin works for fathers, too.</p><p>Her face stays free and turned to the side, and I stay awake. A podcast helps.</p>',
  },
  {
    id: 17,
    title: 'What I packed, and what we used',
    category: 'days',
    modified: '2026-11-14T10:20:00',
    picture: 'hospital-bag.webp',
    content:
      '<p>I packed a speaker, a game and a book about breathing. We used: a long charging cable, lip balm, sandwiches for me, warm socks for her, and a note with the phone number of the ward.</p><p>Park where you may stay overnight. Nobody tells you this.</p>',
  },
  {
    id: 9,
    title: 'Before you were here',
    category: 'days',
    modified: '2026-10-02T20:00:00',
    content:
      '<p>Your mother put my hand on her belly and said &#8220;now&#8221;. I felt nothing. &#8220;Now.&#8221; Nothing. I said that I felt it.</p><p>Three weeks later you kicked me so hard that I apologised to you both.</p>',
  },
];
