import type { Help } from './types';

export const help: Help = {
  title: 'How can we help?',
  lead: 'Short answers about the app, for one hand and tired eyes.',
  urgent: `<strong>Is it about you or your baby, and can't wait?</strong> Call your midwife, your doctor or the maternity ward.
    In an emergency call the emergency number of your country, or <a href="tel:112">112</a> if you don't know it.`,
  answers: {
    find: [
      "I can't find an article again",
      `<p>Articles stand under <em>I'm pregnant</em> or <em>I'm a mother</em>. The line below the search field says
      which subject you are in, and a search there looks through that one. Under <em>more</em>, <em>search</em> looks
      through all of them.</p>`,
    ],
    checklist: [
      'My ticks are gone',
      `<p>A checklist keeps your ticks, also when you leave it without pressing <strong>Save</strong>, and when the app is
      closed. They stay on this phone: on another one the list starts without them.</p>
      <p>For the birth itself there is a <a href="/birth-plan.pdf">birth plan to print</a>.</p>`,
    ],
    night: [
      'The screen is too bright at night',
      `<p>Go to <em>more</em>, <em>me</em>, <em>look</em>, and choose <em>Night</em>. The app starts again in dark,
      warm colours.</p>`,
    ],
    language: [
      "I'd rather read in another language",
      `<p>Go to <em>more</em>, <em>me</em>, <em>language</em>. Each language has articles of its own.</p>`,
    ],
    offline: [
      "Something doesn't load",
      `<ol>
      <li>See whether another app finds the internet.</li>
      <li>Press <strong>Try again</strong>, or open the page again.</li>
      <li>Still nothing? Then it is probably our fault, and we are already awake.</li>
    </ol>`,
    ],
    write: [
      "I'd like to write to you",
      `<p>This is a sample, so nobody reads letters here yet.</p>
      <p>Before you call somebody, have a look at <a href="/help/calling">what a midwife will ask you</a>.</p>`,
    ],
  },
  calling: {
    title: 'What a midwife will ask you',
    lead: "Nobody minds if you don't know it all. Call anyway.",
    points: [
      'Your name, your date of birth, and where you are',
      'How many weeks pregnant you are, or how old your baby is',
      'What has changed, and since when',
      'Whether you bleed, have pain or a temperature',
      'Whether your baby moves as usual',
      'What you take: medicines, vitamins',
    ],
    end: 'Better to call too early than too late. Nobody will be cross with you.',
    back: 'Write to us',
  },
};
