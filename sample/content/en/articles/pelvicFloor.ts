import type { Article } from '../../types';

const categories = ['2804105'];

export const pelvicFloor: readonly Article[] = [
  {
    id: '2501',
    categories,
    title: 'Finding your pelvic floor, and training it',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-11-27T08:20:00Z',
    image: 'lotus.webp',
    relatedArticles: ['2503', '2504', '2102'],
    sources: ['surrey-pelvic-floor', 'royal-free-cauda-equina'],
    checkedOn: '2026-12-24',
    keywords: 'pelvic floor',
    body: `<p>Imagine that you need to hold in wind and stop yourself peeing, both at once, and draw everything up inside you. Those muscles are your
      pelvic floor. They hold up your bladder, womb and bowel. Train them three times a day, and you are less likely to leak, both in pregnancy and
      afterwards.</p>
      <h2>Try it now</h2>
      <ol>
        <li>Sit or lie comfortably. As you breathe out, squeeze and lift, from back to front.</li>
        <li>Hold for as long as you can, up to ten seconds, and keep breathing.</li>
        <li>Let go completely, and count to ten. Letting go is half the exercise.</li>
        <li>Repeat up to ten times. Then do ten quick ones: lift, and let go.</li>
      </ol>
      <p>Your tummy, bottom and thighs stay relaxed, so nobody can see it. If you can only hold for two seconds, start with two.</p>
      <h2>Good moments</h2>
      <p>While you brush your teeth, wait for the kettle or feed your baby. And squeeze just before you cough, sneeze or lift something.</p>
      <p>Don't practise while you are peeing. It stops your bladder from emptying properly.</p>
      <h2>After the birth</h2>
      <p>You can start as soon as it feels comfortable, often within days, even with stitches or after a caesarean. At first you may feel nothing at
      all. It comes back. Give it three months before you judge.</p>
      <h2>When to get help</h2>
      <p>See a physiotherapist if you can't find the muscles, if it hurts, or if nothing has changed after three months. Some women's muscles are too
      tight rather than too weak, and they need to learn to let go first.</p>
      <p><strong>Go to a hospital straight away</strong> if you can't pee, if you can't feel when your bladder is full, or if the skin between your
      legs feels numb.</p>`,
  },
  {
    id: '2503',
    categories,
    title: 'When you leak',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-09-26T09:35:00Z',
    image: 'umbrella.webp',
    relatedArticles: ['2501', '2504'],
    sources: ['hse-weak-pelvic-floor', 'royal-free-cauda-equina'],
    checkedOn: '2026-12-24',
    keywords: 'leak, sneeze leak, sneeze pee',
    body: `<p><strong>If you are pregnant and watery fluid comes that you can't hold back, call the maternity ward now.</strong> It may be your
      waters, even if it only trickles.</p>
      <p>About one woman in three leaks a little after having a baby: when she laughs, coughs, jumps or doesn't make it in time. It's common, but it
      isn't something you have to live with. With the right training, most women get much better.</p>
      <p><strong>Go to a hospital straight away</strong> if you can't feel when your bladder is full, if you can't pee or can't empty your bladder, if
      the skin between your legs is numb, or if you suddenly can't feel or hold your poo. A nerve in your back may be trapped, and the sooner it is
      freed, the better it heals.</p>
      <h2>Call your midwife or doctor this week if</h2>
      <ul>
        <li>you leak a little poo now and then</li>
        <li>you can't hold in wind</li>
      </ul>
      <p><strong>If it burns when you pee, or you have a fever, call now, day or night:</strong> it may be an infection.</p>
      <h2>What helps</h2>
      <ul>
        <li>Train your pelvic floor three times a day, for at least three months.</li>
        <li>Squeeze just before you sneeze or lift.</li>
        <li>Drink as much as usual. Dark, strong pee irritates your bladder.</li>
        <li>Don't go "just in case" every half hour. Your bladder gets used to it.</li>
        <li>Try a week with less coffee and fewer fizzy drinks.</li>
      </ul>
      <h2>When you have to go right now</h2>
      <p>Stand still or sit down. Squeeze quickly a few times, and give your mind something to do, such as the months of the year backwards. The urge
      passes after a minute. Then walk, don't run.</p>
      <h2>In the meantime</h2>
      <p>Pads made for leaks stay drier than period pads. Dark trousers, and a spare pair in your bag, have saved many a walk.</p>
      <h2>If it doesn't go away</h2>
      <p>Ask for a pelvic floor physiotherapist, after three months or after three years. It's never too late. If training isn't enough, there are
      supports that you put in like a tampon, medicines and small operations.</p>
      <blockquote>I told a friend, and she said: me too, since 2019. We laughed, and then we both had to run.</blockquote>`,
  },
  {
    id: '2504',
    categories,
    title: 'A heavy feeling below',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-05-12T10:50:00Z',
    image: 'feather.webp',
    relatedArticles: ['2501', '2503'],
    sources: ['borders-prolapse', 'cdc-warning-signs'],
    checkedOn: '2026-12-24',
    keywords: 'prolapse',
    body: `<p>If it feels as if something were falling out of you, or you can see or touch a bulge in your vagina, then your womb, bladder or bowel
      may have dropped a little. This is called a prolapse. It isn't dangerous, it's common after a birth, and it often improves within the first
      year.</p>
      <p><strong>Go to a hospital straight away if you can't pee.</strong> <strong>Call your midwife or doctor now, day or night,</strong> if you have
      a temperature of 38 °C (100.4 °F) or more. See a doctor today if the bulge hurts or bleeds.</p>
      <h2>What makes it lighter</h2>
      <ul>
        <li>Lie down for ten minutes at midday, with a cushion under your bottom.</li>
        <li>Train your pelvic floor every day.</li>
        <li>Breathe out as you lift. Let your older child climb into the car seat alone.</li>
        <li>Put your feet on a stool when you are on the toilet, and don't strain.</li>
        <li>Have a cough seen to if it won't go away.</li>
      </ul>
      <h2>Why it's worse in the evening</h2>
      <p>Whatever you carry during the day pulls downwards, and lying down at night takes the weight off. So how it feels at six o'clock says little
      about tomorrow. Many women also notice it more before a period, or while they are breastfeeding.</p>
      <h2>What can be done</h2>
      <p>Your midwife or doctor can tell what it is within a few minutes. A physiotherapist can show you the right exercises. A soft ring in your
      vagina, called a pessary, can hold everything up while you run after a child. Surgery is for later, and only if nothing else is enough.</p>
      <h2>Keeping active</h2>
      <p>Keep moving, and let the heaviness tell you how much. Walking, swimming and cycling are good. Jumping and heavy weights can wait.</p>
      <h2>It's still your body</h2>
      <p>Many women feel broken, or don't want to be touched. You can have sex with a prolapse. It won't make it worse, as long as it feels good to
      you.</p>`,
  },
  {
    id: '2505',
    categories,
    title: 'Running again',
    newsAuthor: 'Nuvelle',
    timeUpdated: '2026-03-30T06:15:00Z',
    relatedArticles: ['2501', '2503'],
    sources: ['goom-running'],
    checkedOn: '2026-12-24',
    keywords: 'run, exercise, after birth',
    body: `<p>Wait at least three months before you run or jump, even if you feel strong sooner. Until then, walk, a little faster each week. With
      every step of a run your pelvic floor catches more than your whole weight, and it's still healing.</p>
      <h2>Are you ready?</h2>
      <p>Try this at home. If you can do it all without leaking, pain or a heavy feeling, you can start.</p>
      <ol>
        <li>Walk for half an hour.</li>
        <li>Stand on one leg for ten seconds, then on the other.</li>
        <li>Jog on the spot for a minute.</li>
        <li>Hop ten times on each leg.</li>
      </ol>
      <h2>The first four weeks</h2>
      <table>
        <tr><th>Week</th><th>Three times a week</th></tr>
        <tr><td>1</td><td>Run 1 minute, walk 2, five times</td></tr>
        <tr><td>2</td><td>Run 2 minutes, walk 2, five times</td></tr>
        <tr><td>3</td><td>Run 3 minutes, walk 1, five times</td></tr>
        <tr><td>4</td><td>Run 10 minutes, take a break, run 5</td></tr>
      </table>
      <p>Feed your baby or pump before you go, and wear a firm bra. Don't run with a pram until your baby is at least six months old, and only with
      one that is made for it.</p>
      <h2>When to do less</h2>
      <p>Go back a week if you leak, or if you feel a dragging downwards. If you bleed and it isn't your period, stop, and ask your midwife or doctor
      before you run again. If it is heavy, call now, day or night. <strong>Stop and call the emergency number of your country</strong> if you have
      chest pain or can't get your breath back.</p>
      <h2>Why wait, if I feel fine?</h2>
      <p>Because you feel strong long before the muscles and ligaments inside have healed. Women who start too early often leak later, and then have
      to stop for longer. After a caesarean or a bad tear, or if you hardly sleep, give yourself more than three months.</p>`,
  },
];
