import type { Article } from '../../types';

const categories = ['2536406'];

export const gettingReady: readonly Article[] = [
  {
    id: '2201',
    categories,
    title: 'Is this labour?',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-12-18T04:10:00Z',
    image: 'clock.webp',
    relatedArticles: ['2206', '2205', '2013'],
    sources: ['chester-labour'],
    checkedOn: '2026-12-24',
    keywords: `
      urgent, contractions, belly contractions, contractions second trimester,
      contractions third trimester, waters broke, second trimester waters broke,
      third trimester waters broke, waters leak, pregnant leak, second trimester leak,
      third trimester leak, mucus plug, need to push, cord out, hospital bag
    `,
    body: `<p><strong>If you are less than 37 weeks pregnant and your tummy keeps tightening, or you lose fluid, call the maternity ward now,</strong>
      even if it doesn't hurt.</p>
      <p>If your tummy tightens at regular intervals, a little longer and stronger each time, then labour is starting. With a first baby there is
      usually plenty of time, and you can stay at home for as long as you feel safe there. If you aren't sure, call. Nobody minds a false alarm.</p>
      <h2>Call the maternity ward now if</h2>
      <ul>
        <li>your waters have broken, above all if they are green, brown or smell bad</li>
        <li>you are losing more blood than a streak in some mucus</li>
        <li>your baby is moving less</li>
        <li>the pain doesn't stop between contractions, or you have a bad headache or a fever</li>
      </ul>
      <p><strong>Call the emergency number of your country</strong> if you can see or feel the cord, if you soak a large pad within an hour, or if you
      need to push and can't get to the hospital. If it is the cord, kneel with your head low and your bottom high, and stay like that until help
      arrives.</p>
      <h2>Practice or the real thing?</h2>
      <table>
        <tr><th>Practice</th><th>The real thing</th></tr>
        <tr><td>Comes now and then</td><td>Comes closer and closer together</td></tr>
        <tr><td>Stays the same</td><td>Gets longer and stronger</td></tr>
        <tr><td>Eases off when you walk, bathe or lie down</td><td>Carries on, whatever you do</td></tr>
      </table>
      <h2>When to set off</h2>
      <p>With a first baby: when contractions have come every five minutes for an hour, last about a minute, and you can't talk through them. Leave
      sooner if you have given birth before, live far away, or have been told to come early.</p>
      <h2>If your waters break and nothing else happens</h2>
      <p>Put on a pad, check the colour, and call. It can be a gush or a trickle that won't stop. Labour usually starts within a day. You will be told
      when to come in, and what to watch for until then.</p>
      <h2>Is the bag packed?</h2>
      <p>What to pack stands in the list "The hospital bag": go to <em>I'm pregnant</em>, <em>my checklist</em>.</p>
      <h2>Until then</h2>
      <p>Sleep, if it's night. Eat something. Have a warm shower. Tell the person who is coming with you, and nobody else, unless you want a message
      every ten minutes.</p>`,
  },
  {
    id: '2202',
    categories,
    title: 'Your wishes for the birth',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-10-27T14:00:00Z',
    image: 'wishes.webp',
    relatedArticles: ['2203', '2205', '2210'],
    sources: ['nhs-birth-plan'],
    checkedOn: '2026-12-24',
    keywords: 'birth plan',
    body: `<p>Write down what matters to you, on one page at most, and take it with you. It isn't an order, and nobody can promise you a certain kind
      of birth. But it tells people who have never met you who you are, so that you don't have to explain it between two contractions.</p>
      <h2>What other women have written</h2>
      <ul>
        <li>"Please tell me before you touch me."</li>
        <li>"I'd like to move around, and to try the bath."</li>
        <li>"Don't offer me an epidural. I'll ask."</li>
        <li>"Offer me an epidural early."</li>
        <li>"My first language is Bengali. Please speak slowly, and get an interpreter for decisions."</li>
        <li>"I'd like a woman to examine me, if possible."</li>
        <li>"If I have a caesarean, I want to see my baby straight away."</li>
        <li>"I have been through violence. Please ask before every examination."</li>
      </ul>
      <h2>Three questions to get you started</h2>
      <ol>
        <li>What makes me feel safe?</li>
        <li>What should never happen without my being asked?</li>
        <li>If everything changes, what will still matter?</li>
      </ol>
      <h2>Think of the hours after the birth, too</h2>
      <p>Who hears the news first? How do you want to feed your baby? Would you like visitors? If your faith or your family has a custom for these
      hours, write it down. It is easier to make room for it when people know.</p>
      <h2>You can always ask, and you can always say no</h2>
      <p>What is this for? What are the risks? What else could we do? What happens if we wait? You can ask that about everything that is suggested,
      and you can change your mind halfway through.</p>
      <p>Show the page to your midwife a few weeks before the birth. She knows what is possible where you are going. Give a copy to the person who is
      coming with you, and tell them which line matters most.</p>`,
  },
  {
    id: '2203',
    categories,
    title: 'Who will be with you',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-08-05T16:45:00Z',
    image: 'two-women.webp',
    relatedArticles: ['2202', '2108'],
    sources: ['who-companion'],
    checkedOn: '2026-12-24',
    keywords: 'birth partner, companion',
    body: `<p>Choose someone who stays calm and does what you want, not what they think you should want. It can be the other parent, your mother, a
      friend or a trained birth companion. Women who have someone with them all the way through need less pain relief, and feel better about the birth
      afterwards.</p>
      <h2>It doesn't have to be your partner</h2>
      <p>Some partners faint, some talk too much, some are wonderful. You may want somebody else as well, or only for part of the time. And you can
      send anyone out of the room. If you wouldn't dare to say it yourself, tell your midwife beforehand, and she will do it for you.</p>
      <h2>Talk it through once, in peace</h2>
      <p>Ask them: "What will you do if I shout at you? If I say I want to go home? If it takes two days?" Tell them what calms you down and what
      drives you mad.</p>
      <h2>If nobody can come</h2>
      <p>Tell your midwife. In many places there are volunteers who accompany women, often in their own language. Even a voice on the phone can
      help.</p>
      <h2>For the person who comes with you</h2>
      <ul>
        <li>Eat before you go, and bring snacks.</li>
        <li>Offer water after every contraction. Don't ask long questions.</li>
        <li>Press hard on her lower back, if she likes that. Stop the second she doesn't.</li>
        <li>Know the page with her wishes, and speak up for her when she can't.</li>
        <li>Don't take anything personally.</li>
        <li>Put your phone away, unless she wants photos.</li>
      </ul>
      <p>And when it's over, say the words that women remember thirty years later: "You did it."</p>`,
  },
  {
    id: '2210',
    categories,
    title: 'Afraid of giving birth',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-07-08T20:30:00Z',
    image: 'ocean.webp',
    relatedArticles: ['2202', '2205', '2603'],
    sources: ['london-fear-of-birth', 'cdc-warning-signs'],
    checkedOn: '2026-12-24',
    keywords: 'fear of birth, afraid birth',
    body: `<p>Nearly every woman is a little afraid, and for about one in seven the fear overshadows the pregnancy. Tell your midwife as early as you
      can. There is help that works, and fear often shrinks once it has been said out loud.</p>
      <h2>What exactly are you afraid of?</h2>
      <p>"The birth" is too big to talk about. Try finishing this sentence instead: "What scares me most is…" Women say: losing control. Not being
      listened to. Tearing. That it will be like last time. That one of us will die. Each of these has a different answer.</p>
      <h2>What can help</h2>
      <ul>
        <li>A long talk with a midwife or doctor who has time, and not just once</li>
        <li>Seeing the place beforehand: the door, the bed, the bath</li>
        <li>A plan for pain relief, written in your notes</li>
        <li>Someone who stays with you throughout</li>
        <li>A few sessions with a psychologist</li>
      </ul>
      <p>If you feel that you couldn't bear a vaginal birth, you can ask for a caesarean. You should be listened to and told about both, not talked
      out of it.</p>
      <h2>If someone has hurt you</h2>
      <p>Women who have been through violence often dread being touched, held down or unable to leave. You don't have to tell the story. One sentence
      is enough: "I need to be asked before anybody touches me."</p>
      <h2>When the fear comes at night</h2>
      <p>Put your feet on the floor. Breathe in while you count to four, and out while you count to six, ten times over. Say aloud what you can see:
      lamp, chair, window. You are here, and it's tonight, not the day of the birth.</p>
      <p><strong>If you think of ending your life, call the emergency number of your country now.</strong> Call your midwife or a doctor today if you
      have panic attacks or hardly sleep.</p>`,
  },
];
