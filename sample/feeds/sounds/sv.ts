import type { SoundTexts } from './sounds';

export const texts: SoundTexts = {
  quiet:
    'Ha det inte högre än en dusch i rummet intill, och låt telefonen ligga minst två meter från spjälsängen.',
  stop: 'Andas som vanligt igen om du blir yr eller om det sticker i fingrarna.',
  sounds: {
    'breath-calm': {
      title: 'En lugn minut',
      body: '<p>Andas in medan tonen stiger och ut medan den sjunker. Låt axlarna falla för varje utandning.</p>',
    },
    'breath-labour': {
      title: 'Till nästa värk',
      body: '<p>En lång utandning är det som hjälper mest när värken kommer. Slappna av i käken, och brumma lågt om du vill.</p><p>Öva från vecka 34: då minns kroppen det av sig själv.</p>',
    },
    'breath-sleep': {
      title: 'Somna om',
      body: '<p>För stunden efter en matning, när barnet sover och du ligger vaken. Lägg dig på sidan och följ tonen. Om tankar kommer, låt dem passera och gå tillbaka till tonen.</p>',
    },
    'sound-womb': {
      title: 'Som det lät där inne',
      body: '<p>Ett hjärta som slår och ett mjukt brus: ljudet som ditt barn känner bäst. Många kommer till ro med det under de första veckorna.</p>',
    },
    'sound-rain': {
      title: 'Regn på taket',
      body: '<p>Ett jämnt regn döljer husets ljud, för barnet och för dig.</p>',
    },
    'sound-waves': {
      title: 'Långsamma vågor',
      body: '<p>De kommer och går ungefär så som en sovande andas. Andas med, eller bara lyssna.</p>',
    },
    'sound-fan': {
      title: 'Den gamla fläkten',
      body: '<p>Ett lågt, jämnt surr. Ingenting händer, och det är just det som är meningen.</p>',
    },
    'sound-box': {
      title: 'Speldosan',
      body: '<p>En liten melodi när dagen är slut. Är den likadan varje kväll säger den snart "nu sover vi".</p>',
    },
  },
};
