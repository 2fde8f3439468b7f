export const navigation = {
  shortcuts: {
    '6752b3c619874e442aac701c': 'hem', // home
    '60d319cafd5d6277a7ab661d': 'gravid 🤰🏽', // I'm pregnant
    '60db1a537d0ced76ac83cbe0': 'barnet i magen', // the unborn child
    '60d319d279eeeb77a553d9e7': 'jag själv', // me
    '60e80e662ea9fa76d6ce6878': 'inför förlossningen', // prepare for giving birth
    '61405449bd96731249a860c7': 'min checklista ✅', // my checklist
    '6817811181cbf6a32a235b42': 'mamma 🤱', // I'm a mother
    '68d811fc49b1af238230fe94': 'de första veckorna 🌙', // the first weeks
    '61504497440b7d0c859c0684': 'min hälsa ❤️‍🩹', // my health
    '6150476b4deb3d0c64d7108e': 'min glädje 🥰', // my happiness
    '637b5b47e94f113b7112c2f9': 'min bäckenbotten 👙', // my pelvic floor
    '65ba0d6ac8d9f25ec8791da0': 'min trygghet 👩🏽‍⚕️', // my safety
    '61503c26440b7d0c859c016c': 'min psykiska hälsa 🧘🏽‍♀️', // my mental health
    '65ba1197ed1b7f5edf257cc9': 'min ekonomi', // my financial security
    '683f6dfe83ce3ecda2a059e4': 'mer', // more
    '6898961b70c4ce200d74dc03': 'läs', // read
    '6874d2141205cf1fbb43c049': 'böcker', // books
    '685e807d1306a00f674df6b2': 'läslista', // my books
    '68715659685f7eccf0003907': 'experter', // experts
    '683504f6384892e9c1762e21': 'förmåner', // offers
    '6894d3e5f7a1c2b460835d01': 'erbjudanden', // deals
    '6896f1a2d3b4c5e6f7081923': 'sök', // search 🔎
    '68a1c4e7d2f05b9361e7a401': 'mitt kort', // my card
    '68a1c4e7d2f05b9361e7a402': 'poängbutiker', // partner shops
    '68a1c4e7d2f05b9361e7a403': 'belöningar', // rewards
    '68a1c4e7d2f05b9361e7a404': 'stämpelkort', // stamp cards
    '68235c702fa7b5c74e561c3d': 'butik', // shop
    '0144aa227415e57abd343973': 'jag', // me
    '712503766672656fc1896e1c': 'min profil', // my profile
    '68a5c2e7f0b94d13c86e5a71': 'medlemmar', // members
    '68a5c2e7f0b94d13c86e5a72': 'blockerade', // blocked members
    '68e90cf4b126c048942d01af': 'språk', // language
    '68f098f512b0a6fd614271ed': 'utseende', // look
    '2cf7cc4a09219908b69d8c97': 'logga ut', // log out
    '6861f3a0c27be915d04a8c10': 'nära mig', // near me
    '6861f3a0c27be915d04a8c11': 'platser', // places
    '6861f3a0c27be915d04a8c12': 'mina platser', // my places
    '6861f3a0c27be915d04a8c13': 'på gång', // events
    '6861f3a0c27be915d04a8c14': 'i vår stad',
    '6861f3a0c27be915d04a8c15': 'vaggvisor live',
    '6861f3a0c27be915d04a8c20': 'om oss', // about us
    '68452ccb300e831591ca5fb4': 'hjälp', // help
    '68a5c2e7f0b94d13c86e5a70': 'gemenskap 💬', // community
    '6894b5f0a2c7e91d3f60b811': 'titta & lyssna',
    '6894b5f0a2c7e91d3f60b812': 'lugna ljud 🎧',
    '6894b5f0a2c7e91d3f60b813': 'mina ljud',
    '6894c7d1b3e8fa2e40719c01': 'videor', // videos
    '6894c7d1b3e8fa2e40719c02': 'sparade videor', // my videos
    '6894c7d1b3e8fa2e40719c03': 'bilder', // photos
    '6894c7d1b3e8fa2e40719c04': 'stillsamma filmer',
    '6894c7d1b3e8fa2e40719c05': 'lugna morgnar',
    '6894c7d1b3e8fa2e40719c06': 'barnmorskan skriver',
    '6894c7d1b3e8fa2e40719c07': 'en pappas blogg',
    '6894c7d1b3e8fa2e40719c08': 'barnmorskan visar',
    b2eca91becc1c3db3fe1ae44: 'notiser', // messages
    '4295023278611375f142cc9b': 'inkorg', // inbox
    '35387fe1b3580dcdf067f331': 'ämnen', // topics
    dfdbc9e1169a935f2d8a851a: 'påminnelser', // reminders
    '5c4706b34b98f22bdd69fea9': 'skriv till alla', // send a message
  },
  noContentScreenName: 'Inget innehåll',
  noScreensMessage: 'Tyvärr finns det inget att öppna i den här appen.',
  androidExitMessage: 'Tryck på bakåtknappen igen för att avsluta.',
  backButton: 'Tillbaka',
  closeButton: 'Stäng',
  menuButton: 'Meny',
  discardChangesTitle: 'Kasta ändringarna?',
  discardChangesMessage: 'Det du har ändrat här är inte sparat än.',
  discardChangesButton: 'Kasta',
  keepEditingButton: 'Fortsätt ändra',
};
