import type { Article, Translated } from '../../types';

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
        <li>Pasa una tarde en la cama con tu bebé, piel con piel.</li>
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
      <p><strong>Llama ahora a tu comadrona o a tu médico, de día o de noche,</strong> si tienes 38 °C o más, o escalofríos, y hoy si tienes una parte
      del pecho caliente y dura.</p>
      <h2>Prueba así</h2>
      <ol>
        <li>Pon a tu bebé bien pegado a ti, barriga con barriga, con la oreja, el hombro y la cadera en línea.</li>
        <li>Empieza con la nariz, no la boca, frente al pezón.</li>
        <li>Espera a que abra mucho la boca, como en un bostezo, y eche la cabeza un poco hacia atrás.</li>
        <li>Lleva a tu bebé al pecho, primero la barbilla. No lleves el pecho a tu bebé.</li>
      </ol>
      <p>Está bien cuando la barbilla se hunde en el pecho, la nariz queda libre, las mejillas están redondas y ves más areola por encima del labio de
      arriba que por debajo del de abajo.</p>
      <p>Si después de unas respiraciones sigue doliendo, mete un dedo por la comisura de su boca, retíralo y empieza otra vez. Las veces que haga
      falta.</p>
      <h2>Para los pezones doloridos</h2>
      <ul>
        <li>Unas gotas de leche después de la toma, y aire</li>
        <li>Empieza por el lado que duela menos.</li>
        <li>Toma paracetamol (acetaminofén) o ibuprofeno media hora antes, si normalmente te sientan bien.</li>
      </ul>
      <h2>Deja que alguien mire</h2>
      <p>Pide a tu comadrona o a una asesora de lactancia que se quede contigo una toma entera. Si sigue doliendo, puede buscar otras causas, como
      hongos o un frenillo corto.</p>
      <h2>Puedes dejarlo</h2>
      <p>Cada toma cuenta, y tú también. Si cada una te da miedo, puedes sacarte la leche, combinar o pasar al biberón. Tu bebé necesita leche y te
      necesita a ti, y tendrá las dos cosas.</p>`,
  },
];
