import { page } from './page';

const MAIL = 'midwives@nuvelle.example';

export const help = page('How can we help?', `
  <p class="lead">Short answers about the app, for one hand and tired eyes.</p>
  <p class="urgent"><strong>Is it about you or your baby, and can't wait?</strong> Call your midwife, your doctor or the maternity ward.
    In an emergency call the emergency number of your country, or <a href="tel:112">112</a> if you don't know it.</p>
  <nav>
    <a href="#find">I can't find an article again</a>
    <a href="#checklist">My ticks are gone</a>
    <a href="#submitted">I have submitted a checklist too early</a>
    <a href="#night">The screen is too bright at night</a>
    <a href="#language">I'd rather read in another language</a>
    <a href="#offline">Something doesn't load</a>
    <a href="#write">I'd like to write to you</a>
  </nav>

  <h2 id="find">I can't find an article again</h2>
  <p>Articles stand under <em>I'm pregnant</em> or <em>I'm a mother</em>, each with its subjects at the top of the list. Where there is a search field, one word
    is enough: "sleep" finds everything in which sleep occurs.</p>

  <h2 id="checklist">My ticks are gone</h2>
  <p>A checklist keeps your ticks when you press <strong>Save</strong> at the bottom. Without it they are gone when you leave the list. What is saved stays on
    this phone, also when the app is closed.</p>

  <h2 id="submitted">I have submitted a checklist too early</h2>
  <p>A submitted list can still be read, but no longer be changed. Nothing is lost: take the <a href="/birth-plan.pdf">birth plan to print</a> for what has changed
    since, or tell your midwife.</p>

  <h2 id="night">The screen is too bright at night</h2>
  <p>Go to <em>more</em>, then <em>look</em>, and choose <em>Night</em>. The app starts again in dark, warm colours.</p>

  <h2 id="language">I'd rather read in another language</h2>
  <p>Go to <em>more</em>, then <em>language</em>. Texts that nobody has translated yet stay in English.</p>

  <h2 id="offline">Something doesn't load</h2>
  <ol>
    <li>See whether another app finds the internet.</li>
    <li>Press <strong>Try again</strong>, or open the page anew.</li>
    <li>Still nothing? Then it is probably our fault, and we are already awake.</li>
  </ol>

  <h2 id="write">I'd like to write to you</h2>
  <p>Write to <a href="mailto:${MAIL}">${MAIL}</a>. We are midwives and mothers, and we answer within two days. What you write is read by us alone.</p>
  <p>Before you call somebody, have a look at <a href="/help/calling">what a midwife will ask you</a>.</p>
`);

export const calling = page('What a midwife will ask you', `
  <p class="lead">Nobody minds if you don't know it all. Call anyway.</p>
  <ul>
    <li>Your name, your date of birth, and where you are</li>
    <li>How many weeks pregnant you are, or how old your baby is</li>
    <li>What has changed, and since when</li>
    <li>Whether you bleed, have pain or a temperature</li>
    <li>Whether your baby moves as usual</li>
    <li>What you take: medicines, vitamins</li>
  </ul>
  <p>You call too early rather than too late. Nobody will be cross with you.</p>
  <p><a href="/help#write">Write to us</a></p>
`);
