/*
 * Supplies the Spanish articles on breastfeeding, bottles and night feeds as a constant list, with
 * no logic of its own. Each entry carries its complete HTML fragment, from a single pair of
 * paragraphs up to sections with headings, lists, a quotation or an external link, so whatever
 * displays a body has to treat it as markup and not as escaped text. Safety advice is written into
 * the fragments themselves, mostly in strong tags, and no separate field marks it as urgent. Code
 * that shortens a body or strips its tags would therefore lose that emphasis or the warning
 * itself.
 */
import type { Article, Translated } from '../../types';

/**
 * Figures in the prose are literals that must stay consistent when edited. The fever limit appears
 * in two units, and 38 × 9 / 5 + 32 gives the 100.4 shown beside it. The formula amount is per
 * kilo and per day: a 4 kg baby gets 4 × 150 = 600 to 4 × 200 = 800 ml, or 75 to 100 ml in each of
 * eight feeds. The alcohol wait scales with the amount, so two small beers mean four to six hours.
 * Emergency advice names the reader's own country instead of a number, because the text is not
 * tied to one country.
 */
export const feeding: readonly Translated<Article>[] = [
  {
    id: '2808',
    title: '¿Toma mi bebé suficiente leche?',
    body: `<p>Mira a tu bebé, no el reloj. Si come de ocho a doce veces en 24 horas, lo oyes tragar, se suelta solo y desde el quinto día moja seis
      pañales bien llenos al día, está tomando suficiente.</p>
      <h2>Llama hoy a tu comadrona o a tu médico si tu bebé</h2>
      <ul>
        <li>moja menos pañales que esos</li>
        <li>siempre se duerme al minuto. Si tiene tanto sueño que se salta tomas, que lo vea un médico ahora, de día o de noche.</li>
        <li>come durante una hora y se queda con hambre, una y otra vez</li>
        <li>ha perdido más de la décima parte de su peso, o a las dos o tres semanas no ha recuperado el peso que tenía al nacer</li>
      </ul>
      <h2>Señales que engañan</h2>
      <p>Unos pechos blandos, un sacaleches que saca poco, un bebé que por la tarde quiere comer cada media hora: nada de eso significa que te falte
      leche. Muchos bebés se llenan para la noche. Y de vez en cuando quieren mucho más durante dos o tres días. Así encargan la leche de mañana.</p>
      <h2>Si quieres tener más leche</h2>
      <ul>
        <li>Ofrece el pecho más a menudo, y los dos lados.</li>
        <li>Aprieta suavemente el pecho cuando tu bebé chupe más despacio.</li>
        <li>Pasa una tarde en la cama con tu bebé, piel con piel, cuando estés bien despierta.</li>
        <li>Pide a alguien que sepa de lactancia que mire una toma entera. La mayoría de los problemas viene de cómo se agarra el bebé.</li>
      </ul>
      <h2>Si de verdad no alcanza</h2>
      <p>Entonces tu bebé necesita algo más, y lo necesita ya: tu propia leche extraída, leche donada o de fórmula. No es el fin de la lactancia, y no
      has fracasado. Un bebé con la barriga llena tiene más fuerza para chupar.</p>
      <p>En muchos países y en muchos idiomas hay grupos de madres que ayudan a otras madres. Puedes encontrar uno en
      <a href="https://llli.org">llli.org</a>.</p>`,
  },
  {
    id: '2809',
    title: 'Cuando duele dar el pecho',
    body: `<p>Un tirón en los primeros segundos es normal durante la primera semana. Un dolor que dura toda la toma, las grietas y la sangre no lo
      son. Lo más probable es que tu bebé no tenga suficiente pecho en la boca. Casi siempre se puede corregir, muchas veces en un día.</p>
      <p><strong>Llama ahora a tu comadrona o a tu médico, de día o de noche,</strong> si tienes 38 °C (100,4 °F) o más, o escalofríos. Llama hoy si
      tienes una parte del pecho caliente y dura.</p>
      <h2>Prueba así</h2>
      <ol>
        <li>Pon a tu bebé bien pegado a ti, barriga con barriga, con la oreja, el hombro y la cadera en línea.</li>
        <li>Empieza con la nariz, no la boca, frente al pezón.</li>
        <li>Espera a que abra mucho la boca, como en un bostezo, y eche la cabeza un poco hacia atrás.</li>
        <li>Lleva a tu bebé al pecho, primero la barbilla. No lleves el pecho a tu bebé.</li>
      </ol>
      <p>Está bien cuando la barbilla se hunde en el pecho, la nariz queda libre, las mejillas están redondas y ves más areola por encima del labio de
      arriba que por debajo del de abajo.</p>
      <p>Si después de unas respiraciones sigue doliendo, mete un dedo por la comisura de su boca, retíralo y empieza otra vez.</p>
      <h2>Para los pezones doloridos</h2>
      <ul>
        <li>Unas gotas de leche después de la toma, y aire</li>
        <li>Empieza por el lado que duela menos.</li>
        <li>Toma paracetamol (acetaminofén) o ibuprofeno media hora antes, si normalmente te sientan bien, pero no codeína: puede frenar la
        respiración de tu bebé.</li>
      </ul>
      <h2>Deja que alguien mire</h2>
      <p>Pide a tu comadrona o a una asesora de lactancia que se quede contigo una toma entera. Si sigue doliendo, puede buscar otras causas, como
      hongos o un frenillo corto.</p>
      <h2>Puedes dejarlo</h2>
      <p>Cada toma cuenta, y tú también. Si cada una te da miedo, puedes sacarte la leche, combinar o pasar al biberón. Tu bebé necesita leche y te
      necesita a ti, y tendrá las dos cosas.</p>`,
  },
  {
    id: '2811',
    title: 'Dar el biberón',
    body: `<p>Tu bebé va a crecer bien con leche de fórmula, y no le debes explicaciones a nadie.</p>
      <h2>Cómo preparar un biberón</h2>
      <ol>
        <li>Lávate las manos. El biberón y la tetina deben estar limpios y esterilizados.</li>
        <li>Hierve agua que no hayas hervido antes, y deja que se enfríe media hora como mucho. Todavía debe estar a 70 °C, porque el propio polvo
        puede llevar gérmenes.</li>
        <li>Echa primero el agua y después el polvo: medidas rasas, tantas como diga el envase.</li>
        <li>Ciérralo, agítalo y enfríalo bajo el grifo hasta que una gota en la muñeca no se sienta ni caliente ni fría.</li>
      </ol>
      <p>Prepara cada biberón en el momento, y tira lo que quede después de la toma.</p>
      <p><strong>Nunca pongas más polvo para que tu bebé se llene, ni más agua para que la leche dure más.</strong> Las dos cosas pueden ponerlo
      enfermo. Si el dinero no alcanza, díselo a tu comadrona o a tu médico. Hay ayuda.</p>
      <h2>¿Cuánta leche?</h2>
      <p>Los primeros días son unas cucharadas. Después de una semana, entre 150 y 200 mililitros al día por cada kilo que pesa tu bebé, en seis a
      ocho tomas o más. Los pañales mojados y un peso que sube poco a poco dicen más que un biberón vacío.</p>
      <h2>Sin prisa</h2>
      <ul>
        <li>Sostén a tu bebé bastante erguido, y el biberón casi horizontal.</li>
        <li>Deja que tome la tetina por sí mismo, y haz una pausa de vez en cuando.</li>
        <li>Para cuando aparte la cara.</li>
        <li>Nunca dejes el biberón apoyado para irte. Tu bebé podría ahogarse.</li>
      </ul>
      <h2>¿Cuál?</h2>
      <p>Cualquier leche de inicio, la que lleva el número 1 y sirve desde el nacimiento, vale para todo el primer año, y las caras no son mejores. La
      leche de vaca, las bebidas vegetales y las mezclas caseras no pueden sustituirla. No le des agua sola los primeros seis meses, ni miel el primer
      año: puede ponerlo muy grave.</p>
      <h2>Un poco de cada</h2>
      <p>El pecho y el biberón se llevan bien. Si quieres conservar tu leche, cambia las tomas de una en una.</p>`,
  },
  {
    id: '2812',
    title: 'La toma de las tres de la mañana',
    body: `<p>No eres la única que está despierta. En tu calle, en tu ciudad, en este mismo minuto, hay otras sentadas en la penumbra con un peso
      pequeño y tibio en el brazo. Los recién nacidos tienen el estómago pequeño y necesitan leche por la noche, durante meses. No has hecho nada
      mal.</p>
      <h2>Para que tu bebé y tú vuelvan a dormirse</h2>
      <ul>
        <li>Usa la menor luz posible: una lámpara pequeña y cálida, no la del techo.</li>
        <li>Deja la conversación para el día.</li>
        <li>Cambia el pañal a mitad de la toma, no al final.</li>
        <li>Si solo está mojado, déjalo.</li>
      </ul>
      <h2>Sin peligro</h2>
      <p>Si se te cierran los ojos, no te sientes en el sofá ni en un sillón. Dale de comer en una cama, sin almohadas ni mantas cerca de tu bebé, o
      despierta a alguien. Después, tu bebé va boca arriba a su propia cuna. En «Dormir sin peligro», más abajo, se explica cuándo es peligroso
      compartir la cama.</p>
      <h2>Reparte la noche</h2>
      <p>Si otra persona puede dar una toma, duerme durante esa, con la puerta cerrada. Cuatro horas seguidas hacen más por ti que seis a trozos. Si
      das el pecho, esa persona puede traerte a tu bebé, cambiarlo y volver a dormirlo.</p>
      <h2>¿Cuándo se acaba?</h2>
      <p>Algunos bebés duermen cinco horas seguidas a los tres meses, y muchos no lo hacen antes de cumplir un año. No tiene nada que ver con lo bueno
      que sea tu bebé, ni con lo buena que seas tú. No pongas cereales en el biberón. No ayuda, y tu bebé podría ahogarse.</p>
      <h2>Los pensamientos que llegan a esta hora</h2>
      <p>Son más grandes que de día. No decidas nada entre la medianoche y las seis. Pero <strong>si tus pensamientos te asustan, o sientes que todos
      estarían mejor sin ti, llama a alguien ahora,</strong> no por la mañana. <strong>Si piensas en quitarte la
      vida, llama ahora al número de emergencias de tu país.</strong> <a href="https://findahelpline.com">En esta lista de teléfonos de
      ayuda</a> hay gente de tu país que también está despierta.</p>
      <blockquote>Yo contaba las ventanas con luz. Eran cuatro. Las llamaba el turno de noche.</blockquote>`,
  },
  {
    id: '2814',
    title: '¿Puedo beber alcohol si doy el pecho?',
    body: `<p>Una copa de vez en cuando es poco probable que le haga daño a tu bebé. <strong>Espera de dos a tres horas por cada cerveza pequeña o
      media copa de vino antes de volver a dar el pecho.</strong> El doble necesita el doble de tiempo, y sacarte leche no lo acelera.</p>
      <p><strong>No duermas nunca al lado de tu bebé si has bebido,</strong> ni en la cama ni en un sofá.</p>`,
  },
];
