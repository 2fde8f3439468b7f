import type { Article } from '../../types';

const categories = ['3317600'];

export const money: readonly Article[] = [
  {
    id: '2701',
    categories,
    title: 'Money of your own',
    newsAuthor: 'Nuvelle money advisers',
    timeUpdated: '2026-11-10T12:15:00Z',
    image: 'purse.webp',
    relatedArticles: ['2702', '2703', '2704'],
    body: `<p>Whoever stays at home with a child earns less, today and in old age. That is work for the whole family, so it should be paid for by the
      whole family. The first step is an account in your own name, to which only you have the key.</p>
      <h2>This week</h2>
      <ul>
        <li>Open an account of your own, if you have none. In many countries every resident has a right to a simple one.</li>
        <li>Put your papers together: identity card, birth certificates, tenancy agreement, last payslips, insurance. Take a picture of each.</li>
        <li>Write down what comes in and what goes out in a month. Rough figures will do.</li>
      </ul>
      <h2>If there are two of you</h2>
      <p>Talk about it before the birth, and put it in writing:</p>
      <ol>
        <li>Who stays at home for how long, and what do both live on?</li>
        <li>How does the one who earns less get money of their own each month, without asking?</li>
        <li>Who pays into a pension for the one at home?</li>
      </ol>
      <p>If you aren't married, find out what would be yours if you parted, or if one of you died. It is often less than people think.</p>
      <h2>If you are on your own</h2>
      <p>Ask a social worker at the maternity clinic what you have a right to: child benefit, support from the other parent, help with the rent. Some
      of it is only paid from the day on which you apply.</p>
      <h2>A little every month</h2>
      <p>Even a small sum adds up to the first thing that you need in a crisis: the choice to wait, to say no, or to go.</p>`,
  },
  {
    id: '2702',
    categories,
    title: 'Parental leave: what to ask before you sign',
    newsAuthor: 'Nuvelle money advisers',
    timeUpdated: '2026-09-14T07:30:00Z',
    image: 'signing.webp',
    relatedArticles: ['2701', '2703'],
    body: `<p>In most countries you can't be dismissed for being pregnant, and you have a right to leave before and after the birth. How long it is
      and who pays differs a lot. Ask early, and ask for the answer in writing.</p>
      <h2>Ask your employer</h2>
      <ul>
        <li>By when do I have to tell you, and in what form?</li>
        <li>How much is paid, by whom, and for how long?</li>
        <li>Do I come back to the same job, at the same pay?</li>
        <li>What happens to my holidays, my bonus and my pension meanwhile?</li>
        <li>May I go to check-ups during working hours?</li>
      </ul>
      <h2>Ask the authorities or your union</h2>
      <ul>
        <li>How many days are mine, how many the other parent's, and which of them are lost if they aren't taken?</li>
        <li>What do I get if I work for myself, by the hour or without a fixed contract?</li>
        <li>Does it count for my pension?</li>
      </ul>
      <h2>Plan the way back while you are leaving</h2>
      <p>Agree on how you want to stay in touch: not at all, once a month, or by the news that everybody gets. Ask about shorter hours, a place to
      pump milk and days on which you can work from home. In many countries you have a right to some of it. Childcare often has a waiting list, so put
      your name down early.</p>
      <h2>Share it, if you can</h2>
      <p>When both parents take some months alone with their child, both know how it works, and neither falls far behind at work.</p>
      <h2>If you are treated unfairly</h2>
      <p>Write down what was said, when and by whom. Don't sign anything on the same day, above all not an agreement to leave. Unions, equality
      offices and many advice centres help free of charge. There are often deadlines of a few weeks, so ask soon.</p>`,
  },
  {
    id: '2703',
    categories,
    title: 'What a baby costs, and what it does not have to',
    newsAuthor: 'Nuvelle money advisers',
    timeUpdated: '2026-07-02T16:20:00Z',
    image: 'shopping.webp',
    gallery: ['teddy.webp'],
    relatedArticles: ['2701', '2811'],
    body: `<p>In the beginning a baby needs milk, nappies, something to wear, a safe place to sleep and your arms. Much of the rest can be borrowed,
      bought second-hand or left out.</p>
      <table>
        <tr><th>Thing</th><th>Second-hand?</th><th>Good to know</th></tr>
        <tr><td>Clothes</td><td>Yes</td><td>Six of each in the first size; it fits for weeks</td></tr>
        <tr><td>Cot</td><td>Yes</td><td>With a firm mattress that fits, best a new one</td></tr>
        <tr><td>Pram or sling</td><td>Yes</td><td>Try the brakes and the buckles</td></tr>
        <tr><td>Car seat</td><td>Only from people you know</td><td>Never after an accident</td></tr>
        <tr><td>Nappies</td><td>Cloth ones, yes</td><td>Own brands of the shops are as good</td></tr>
        <tr><td>Changing table</td><td>Not needed</td><td>A towel on the floor is safer</td></tr>
      </table>
      <h2>Before you buy anything</h2>
      <p>Wait until your baby is there. Many things turn out to be useless for this child, and shops are open afterwards, too. If people ask what to
      give, name something real: nappies in the second size, a voucher for the pharmacy, a warm meal, an hour of ironing.</p>
      <h2>What nobody needs</h2>
      <p>Wipe warmers, shoes for babies who can't walk, special washing powder, pillows and nests for the cot. The last ones are even dangerous.</p>
      <h2>Where to ask</h2>
      <ul>
        <li>Friends with a child half a year older. They are glad of the space.</li>
        <li>Family centres, places of worship and charities: many have a room full of clothes.</li>
        <li>Your midwife, about vouchers, grants and a starter box for newborns</li>
      </ul>
      <h2>If it isn't enough for milk or food</h2>
      <p>Don't stretch formula with water, and don't go hungry yourself. Tell your midwife today. It happens to many families, and she knows where
      there is help this week.</p>`,
  },
  {
    id: '2704',
    categories,
    title: 'When one person holds the purse',
    newsAuthor: 'Nuvelle money advisers',
    timeUpdated: '2026-05-20T11:00:00Z',
    image: 'lock.webp',
    relatedArticles: ['2607', '2701'],
    body: `<p>If you have to ask for every purchase, show receipts, hand over your wages or sign things that you can't read, somebody is using money
      to control you. That is a form of violence, also when nobody has ever raised a hand.</p>
      <p><strong>If you are in danger, call the emergency number of your country.</strong> If somebody looks at your phone, close this article after
      reading.</p>
      <h2>Other signs</h2>
      <ul>
        <li>You don't know what your household earns or owes.</li>
        <li>Loans or contracts run in your name, and you didn't want them.</li>
        <li>You are kept from working or learning, for example because nobody looks after the child on that day.</li>
        <li>You get less when you have "behaved badly".</li>
      </ul>
      <h2>If you aren't sure</h2>
      <p>Ask yourself: could I buy a ticket to my sister's today, without explaining it? Do I hide small things that I have bought? What would happen
      if I said no? You needn't call it by any name in order to get advice.</p>
      <h2>Small steps that nobody sees</h2>
      <ol>
        <li>Take pictures of papers and payslips, send them to a person you trust, and delete them on your phone.</li>
        <li>Learn your own tax and insurance numbers by heart.</li>
        <li>Ask for a bank account with letters to another address, or without letters.</li>
        <li>Put a little aside outside the home, with a friend or at work.</li>
      </ol>
      <p>Do only what is safe for you. You know best how this person reacts.</p>
      <h2>Who helps</h2>
      <p>Helplines against violence at home also know about money, loans and rights of residence. You find those of your country in
      <a href="https://nomoredirectory.org">this list</a>. Debts that somebody forced on you can often be fought. If your permit to stay hangs on your
      partner, ask a lawyer or an advice centre first: in many countries there are rules that protect you.</p>`,
  },
];
