import type { Article } from '../../types';

const categories = ['2536406'];

export const gettingReady: readonly Article[] = [
  {
    id: '2201',
    categories,
    title: 'Is it starting?',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-12-18T04:10:00Z',
    image: 'clock.webp',
    relatedArticles: ['2206', '2205', '2013'],
    body: `<p>If your belly gets hard at regular times, each time a little longer and stronger, it is starting. With a first baby there is plenty of
      time: you can stay at home as long as you feel safe there. If you aren't sure, call. Nobody minds a false alarm.</p>
      <h2>Call the maternity ward now</h2>
      <ul>
        <li>if you are less than 37 weeks pregnant</li>
        <li>if your waters have broken, above all if they are green, brown or smell bad</li>
        <li>if you bleed more than a streak of blood in slime</li>
        <li>if your baby moves less</li>
        <li>if the pain doesn't stop between the contractions, or you have a bad headache or fever</li>
      </ul>
      <p><strong>Call the emergency number of your country</strong> if you feel or see the cord, if you bleed heavily, or if you have to push and
      can't get to the hospital.</p>
      <h2>Practice or the real thing?</h2>
      <table>
        <tr><th>Practice</th><th>The real thing</th></tr>
        <tr><td>Comes now and then</td><td>Comes closer and closer</td></tr>
        <tr><td>Stays the same</td><td>Gets longer and stronger</td></tr>
        <tr><td>Goes when you walk, bathe or lie down</td><td>Stays, whatever you do</td></tr>
      </table>
      <h2>When to set out</h2>
      <p>With a first baby: when the contractions have come every five minutes for an hour, last about a minute, and you can't talk through them. If
      you have given birth before, live far away or were told to come early, leave sooner.</p>
      <h2>If your waters break and nothing else happens</h2>
      <p>Put on a pad, look at the colour, and call. It can be a gush or only a trickle that doesn't stop. Mostly labour begins within a day. You will
      be told when to come, and what to watch until then: your baby's movements, your temperature, and the smell.</p>
      <h2>Until then</h2>
      <p>Sleep, if it is night. Eat something. Have a warm shower. Tell the person who is coming with you, and nobody else if you don't want to get
      messages every ten minutes.</p>`,
  },
  {
    id: '2202',
    categories,
    title: 'Your wishes for the birth',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-10-27T14:00:00Z',
    image: 'wishes.webp',
    relatedArticles: ['2203', '2205', '2210'],
    body: `<p>Write down what matters to you, on one page at most, and take it with you. It isn't an order and not a promise. It tells people who meet
      you for the first time who you are, so that you don't have to explain it between two contractions.</p>
      <h2>What others have written</h2>
      <ul>
        <li>"Please tell me before you touch me."</li>
        <li>"I want to move about, and I would like to try the bath."</li>
        <li>"Don't offer me an epidural. I'll ask."</li>
        <li>"Offer me an epidural early."</li>
        <li>"My mother tongue is Bengali. Please speak slowly, and call an interpreter for decisions."</li>
        <li>"If it is possible, I want a woman to examine me."</li>
        <li>"If I have a caesarean, I want to see my baby at once."</li>
        <li>"I have lived through violence. Please ask before each examination."</li>
      </ul>
      <h2>Three questions to begin with</h2>
      <ol>
        <li>What makes me feel safe?</li>
        <li>What do I not want to happen without being asked?</li>
        <li>If it all goes another way, what is still important?</li>
      </ol>
      <h2>For the hours after</h2>
      <p>Think of them, too: who is told first, whether your baby may be bathed, what you want to feed, whether there should be visitors. And if there
      is something that your faith or your family asks for, write it down. It is easier to arrange when it is known.</p>
      <h2>Your consent counts throughout</h2>
      <p>You can ask about everything that is proposed: What is it good for? What are the risks? What else is there? What happens if we wait? You may
      say no, and you may change your mind, also in the middle.</p>
      <p>Show the page to your midwife some weeks before. She knows what is possible where you will give birth. Give one copy to the person who comes
      with you, and say which line is the most important one.</p>`,
  },
  {
    id: '2203',
    categories,
    title: 'Who will be with you',
    newsAuthor: 'Nuvelle midwives',
    timeUpdated: '2026-08-05T16:45:00Z',
    image: 'two-women.webp',
    relatedArticles: ['2202', '2108'],
    body: `<p>Choose someone who stays calm and does what you want. It can be the other parent, your mother, a friend, or a trained birth companion.
      Women who have somebody at their side the whole time need less pain relief and are happier with the birth afterwards.</p>
      <h2>It doesn't have to be your partner</h2>
      <p>Some partners faint, some talk too much, some are wonderful. You may also want someone in addition, or for a part of the time. And you can
      send anybody out of the room. If you don't dare to say it yourself, tell the midwife beforehand; she will do it for you.</p>
      <h2>Talk about it once, in peace</h2>
      <p>Ask: "What would you do if I shout at you? If I say that I want to go home? If it takes two days?" Tell them what calms you, and what makes
      you furious. Agree on one word that means: everybody out but you.</p>
      <h2>If nobody can come</h2>
      <p>Tell your midwife. In many places there are volunteers who go with women on their own, often in their language. A voice on the phone can
      help, too.</p>
      <h2>For the person who comes with you</h2>
      <ul>
        <li>Eat before, and bring something to eat.</li>
        <li>Offer water after every contraction, without asking long questions.</li>
        <li>Press hard on the lower back, if she likes it. Stop at once if she doesn't.</li>
        <li>Know the one page with her wishes, and speak for her when she can't.</li>
        <li>Don't take anything personally.</li>
        <li>Put the phone away, unless she wants photographs.</li>
      </ul>
      <p>And at the end say the sentence that many women still know after thirty years: "You did it."</p>`,
  },
  {
    id: '2210',
    categories,
    title: 'Afraid of giving birth',
    newsAuthor: 'Nuvelle psychologists',
    timeUpdated: '2026-07-08T20:30:00Z',
    image: 'ocean.webp',
    relatedArticles: ['2202', '2205', '2603'],
    body: `<p>Nearly every woman is a little afraid, and about one in seven so much that it spoils the pregnancy. Tell your midwife as early as you
      can. There is help that works, and the fear usually gets smaller as soon as it has been said.</p>
      <h2>What exactly is it?</h2>
      <p>"The birth" is too large to talk about. Finish this sentence instead: "What I fear most is that…" Some women write: that I lose control. That
      nobody listens. That I tear. That it will be like last time. That one of us dies. For each of these there is a different answer.</p>
      <h2>What can help</h2>
      <ul>
        <li>A long talk with a midwife or doctor who has time, and more than one</li>
        <li>To see the place beforehand: the door, the bed, the bath</li>
        <li>A plan for pain relief that is written in your notes</li>
        <li>Someone who stays with you throughout</li>
        <li>A few sessions with a psychologist</li>
      </ul>
      <p>If you feel that you can't bear a vaginal birth, you can ask for a caesarean. You should be heard and told about both ways, not talked
      down.</p>
      <h2>If someone has hurt you</h2>
      <p>Women who have lived through violence often fear being touched, held or unable to get away. You don't have to tell the story. One line is
      enough: "I need to be asked before anybody touches me."</p>
      <h2>When fear comes at night</h2>
      <p>Put your feet on the floor. Breathe in while you count to four, and out while you count to six. Do it ten times. Say aloud what you see:
      lamp, chair, window. You are here, and it is tonight, not the day of the birth.</p>
      <p>If you have panic attacks, hardly sleep, or think of ending the pregnancy or your life because of it, call your midwife or a doctor
      today.</p>`,
  },
];
