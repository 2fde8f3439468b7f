import type { Article } from '../../types';

const categories = ['2536422'];

export const feelings: readonly Article[] = [
  {
    id: '2601',
    categories,
    title: 'Sad after the birth: a few days, or more?',
    newsAuthor: 'Nuvelle psychologists',
    timeUpdated: '2026-12-10T18:00:00Z',
    image: 'rain.webp',
    relatedArticles: ['2606', '2602', '2605'],
    body: `<p>If you cry around the third day, over everything and nothing, it is very likely the baby blues. They come with the change of hormones
      and are gone within two weeks. <strong>If it lasts longer, or gets darker, it may be a depression. More than one mother in ten has it, and it
      can be treated well.</strong></p>
      <h2>Get help at once</h2>
      <p>Call the emergency number of your country if you think of taking your life or harming your baby. Do it also if, in the first weeks, you
      hardly need sleep and your thoughts race, if you are very confused, or see, hear or believe things that others don't. That is a rare illness
      which begins suddenly, needs a hospital quickly, and gets better with treatment.</p>
      <h2>Signs of a depression</h2>
      <ul>
        <li>You are low, empty or irritable on most days.</li>
        <li>Nothing gives you pleasure.</li>
        <li>You can't sleep even when your baby sleeps.</li>
        <li>You feel guilty, or think that your child would be better off without you.</li>
        <li>You feel nothing for your baby, or are afraid of being alone with it.</li>
      </ul>
      <p>It can begin in pregnancy, and at any time in the first year. Partners can have it, too, and so can women who adopt.</p>
      <h2>What helps</h2>
      <p>Talking with a professional, medicine, or both. There are tablets that go with breastfeeding. Beside that: sleep in one piece, daylight, and
      somebody who comes by.</p>
      <h2>The first step</h2>
      <p>Answer two questions. In the last month, have you often felt down or without hope? Have you often had little interest or joy in things? If
      one answer is yes, ring your midwife or doctor this week. You don't have to be sure.</p>
      <blockquote>I had thought that depression meant crying. I was only angry, at everybody, all the time.</blockquote>`,
  },
  {
    id: '2602',
    categories,
    title: 'Thoughts that frighten you',
    newsAuthor: 'Nuvelle psychologists',
    timeUpdated: '2026-10-16T02:20:00Z',
    image: 'cloud.webp',
    relatedArticles: ['2601', '2605', '2606'],
    body: `<p>You stand on the stairs with your baby and see before you how you drop it. You look at a knife and go cold. At least half of all new
      parents have such thoughts. They are no wishes and no plans. They frighten you because you don't want this.</p>
      <h2>When it is an emergency</h2>
      <p><strong>Call the emergency number of your country, and don't stay alone with your baby,</strong> if the thoughts no longer frighten you but
      seem right, if a voice tells you to do something, if you believe that your baby is evil or in danger from something that others can't see, or if
      you fear that you may really do it.</p>
      <h2>What helps with the others</h2>
      <ul>
        <li>Give it its name: "That is one of those thoughts." Then go on with what you were doing.</li>
        <li>Don't argue with it, and don't test yourself. Both make it stronger.</li>
        <li>Go down the stairs, carefully, as you would anyway.</li>
        <li>Tell one person. Said aloud, it shrinks.</li>
      </ul>
      <h2>When it takes up the day</h2>
      <p>Some women check thirty times whether their baby breathes, wash until their hands are sore, or no longer change a nappy for fear of what they
      might do. That is an illness, it has a name, obsessive compulsive disorder, and it is treated with talking and sometimes with medicine.</p>
      <h2>"Will they take my child away?"</h2>
      <p>Almost every woman who has these thoughts is afraid of that. Midwives and doctors know them. You can begin like this: "I have pictures in my
      head that frighten me. I don't want to do any of it."</p>`,
  },
  {
    id: '2603',
    categories,
    title: 'After a birth that was too much',
    newsAuthor: 'Nuvelle psychologists',
    timeUpdated: '2026-08-17T15:10:00Z',
    image: 'tide.webp',
    relatedArticles: ['2209', '2210', '2601'],
    body: `<p>A birth can be called normal in your notes and still have been terrible for you. What counts is how you lived through it. If it keeps
      coming back, you can get help that works, also when it was long ago.</p>
      <h2>What many women tell</h2>
      <ul>
        <li>Pictures, sounds or smells that come back as if it were happening now</li>
        <li>Bad dreams, or no sleep</li>
        <li>Taking another road so as not to pass the hospital</li>
        <li>Being always on guard, jumping at every noise</li>
        <li>Feeling far away, from yourself or from your baby</li>
      </ul>
      <p>In the first weeks this is the mind's way of putting things in order. <strong>If it hasn't eased after a month, or if it gets in the way of
      your days, talk to your doctor.</strong> If you think of harming yourself, call the emergency number of your country now.</p>
      <h2>What can help</h2>
      <ul>
        <li><strong>Finding out what happened.</strong> Most hospitals offer a talk in which a midwife goes through your notes with you. You may bring
        someone, and you may stop.</li>
        <li><strong>Treatment.</strong> There are two well-tried kinds: one works with thoughts, one with eye movements while you remember. Often
        eight to twelve sessions are enough.</li>
        <li><strong>A complaint,</strong> if somebody treated you badly. Not everybody wants that. For some it puts things right.</li>
      </ul>
      <h2>When it comes over you</h2>
      <p>Look around and say where you are and which day it is. Press your feet on the floor. Hold something cold. It is a memory, and it will
      pass.</p>
      <h2>"At least the baby is healthy"</h2>
      <p>People mean well. You may be glad about your child and grieve about the birth. The one doesn't cancel the other.</p>`,
  },
  {
    id: '2604',
    categories,
    title: 'When your baby has died',
    newsAuthor: 'Nuvelle psychologists',
    timeUpdated: '2026-06-11T12:00:00Z',
    image: 'dove.webp',
    relatedArticles: ['2009', '2606'],
    body: `<p>We are so sorry. There is nothing here that makes it right. There are only a few things that other parents were glad to have known.</p>
      <h2>You have time</h2>
      <p>You can hold your baby, wash and dress it, let others meet it, or not. You can take photographs and put them away for later. A lock of hair,
      a print of a foot, the little hat. In many hospitals there is a cool cot, so that you can stay together for a day or longer.</p>
      <h2>Your body doesn't know</h2>
      <p>Milk may come on the third day. A firm bra, something cool and a painkiller help, and there are tablets that stop it. Some women give their
      milk away, and some find comfort in it. You also need rest, a check-up and leave, like every woman who has given birth.</p>
      <p><strong>Call your midwife or doctor today</strong> if you have a fever, bleed heavily, or have a hot, hard breast.</p>
      <h2>What you can leave to others</h2>
      <ul>
        <li>Telling people, and asking them not to ring</li>
        <li>Cancelling appointments, parcels and clubs for parents</li>
        <li>Looking after the cot and the clothes, until you know what you want</li>
      </ul>
      <h2>The time after</h2>
      <p>Grief comes in waves, and the waves get further apart. It can help to meet parents who know it. If you have other children, tell them in
      plain words: the baby has died, it can't come back, and it is nobody's fault.</p>
      <p>If you no longer want to live, say it to somebody today. In <a href="https://findahelpline.com">this list</a> you find people in your country
      who will listen, also at night.</p>
      <blockquote>People ask how many children I have. I say: three. Two are at school.</blockquote>`,
  },
];
