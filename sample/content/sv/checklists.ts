import type { Checklist, Translated } from '../types';

export const checklists: readonly Translated<Checklist>[] = [
  {
    id: '3002',
    title: 'De första tre månaderna',
    description:
      '<p>Inget av det här måste göras i dag, utom att ta folsyra och fråga om medicinerna du tar.</p>',
    checklistItems: [
      '<p>Ta folsyra, <b>400 mikrogram</b> om dagen</p>',
      '<p>Hitta en barnmorskemottagning och boka det första besöket</p>',
      '<p>Fråga en läkare eller på apoteket om medicinerna du tar</p>',
      '<p>Bestäm om du vill göra fosterdiagnostik, och i så fall vilken</p>',
      '<p>Fråga om du kan få ett tidigt ultraljud, mellan vecka 11 och 14</p>',
      '<p>Berätta för en person som kan hålla en hemlighet</p>',
      '<p>Spara numret till förlossningen i telefonen</p>',
      '<p>Ta reda på när du senast måste berätta för din arbetsgivare</p>',
    ],
  },
  {
    id: '3003',
    title: 'Före förlossningen',
    description: '<p>Mellan vecka 28 och 36 brukar det finnas både tid och ork för det här.</p>',
    checklistItems: [
      '<p>Skriv ner dina önskemål inför förlossningen, på en sida</p>',
      '<p>Be någon följa med dig, och någon mer ifall den första blir sjuk</p>',
      '<p>Planera hur du tar dig dit, även mitt i natten eller i snöoväder</p>',
      '<p>Läs på om föräldrapenningen hos Försäkringskassan. Barnbidraget kommer av sig självt</p>',
      '<p>Ta reda på hur ni bekräftar föräldraskapet, om ni inte är gifta</p>',
      '<p>Gör i ordning en spjälsäng: en fast, plan madrass och inget annat</p>',
      '<p>Laga dubbla portioner ett tag, och frys in hälften</p>',
      '<p>Hitta någon som tar hand om dina andra barn, eller katten</p>',
      '<p>Lär dig när du ska ringa: <b>du blöder, vattnet går, barnet rör sig mindre, du har svår huvudvärk</b></p>',
    ],
  },
  {
    id: '3001',
    title: 'BB-väskan',
    description: '<p>Packa den runt vecka 35, och ställ den där alla hittar den.</p>',
    checklistItems: [
      '<p>Din legitimation, och papperen från barnmorskan om du har fått några</p>',
      '<p>Ett nattlinne som går att knäppa upp framtill</p>',
      '<p>Varma sockor och tofflor</p>',
      '<p>Förlossningsbindor och sköna trosor</p>',
      '<p>Cerat, en vattenflaska och något att äta</p>',
      '<p>En laddare med <b>lång</b> sladd</p>',
      '<p>Två små ombyten, en mössa och en filt till bebisen</p>',
      '<p>Babyskyddet till bilen, provat en gång: bakåtvänt, <b>aldrig framför en aktiv krockkudde</b></p>',
      '<p>Medicinerna du tar varje dag</p>',
      '<p>Sidan med dina önskemål</p>',
    ],
  },
  {
    id: '3004',
    title: 'Första veckan hemma',
    description: '<p>Listan är kort med flit. Äta, sova och gosa gör ni ändå.</p>',
    checklistItems: [
      '<p>Sätt upp numret som du kan ringa på natten på kylskåpet</p>',
      '<p>Bestäm tid för BVC-sköterskans första hembesök</p>',
      '<p>Räkna kissblöjor: minst sex per dygn från den femte dagen</p>',
      '<p>Sov <b>fyra timmar i sträck</b>, en gång per dygn</p>',
      '<p>Låt någon komma med mat</p>',
      '<p>Säg nej till ett besök</p>',
      '<p>Anmäl barnets namn till Skatteverket, senast inom tre månader</p>',
      '<p>Ta en bild där <b>du</b> är med</p>',
    ],
  },
];
