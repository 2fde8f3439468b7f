export const navigation = {
  shortcuts: {
    '6752b3c619874e442aac701c': 'inicio', // home
    '60d319cafd5d6277a7ab661d': 'embarazada 🤰🏽', // I'm pregnant
    '60db1a537d0ced76ac83cbe0': 'el bebé en camino', // the unborn child
    '60d319d279eeeb77a553d9e7': 'yo', // me
    '60e80e662ea9fa76d6ce6878': 'antes del parto', // prepare for giving birth
    '61405449bd96731249a860c7': 'mi lista ✅', // my checklist
    '6817811181cbf6a32a235b42': 'mamá 🤱', // I'm a mother
    '68d811fc49b1af238230fe94': 'primeras semanas 🌙', // the first weeks
    '61504497440b7d0c859c0684': 'mi salud ❤️‍🩹', // my health
    '6150476b4deb3d0c64d7108e': 'mi felicidad 🥰', // my happiness
    '637b5b47e94f113b7112c2f9': 'mi suelo pélvico 👙', // my pelvic floor
    '65ba0d6ac8d9f25ec8791da0': 'mi seguridad 👩🏽‍⚕️', // my safety
    '61503c26440b7d0c859c016c': 'mi salud mental 🧘🏽‍♀️', // my mental health
    '65ba1197ed1b7f5edf257cc9': 'mi economía', // my financial security
    '683f6dfe83ce3ecda2a059e4': 'más', // more
    '6898961b70c4ce200d74dc03': 'leer', // read
    '6874d2141205cf1fbb43c049': 'libros', // books
    '685e807d1306a00f674df6b2': 'mis libros', // my books
    '68715659685f7eccf0003907': 'expertos', // experts
    '683504f6384892e9c1762e21': 'ofertas', // offers
    '6894d3e5f7a1c2b460835d01': 'ofertas', // deals
    '6896f1a2d3b4c5e6f7081923': 'buscar', // search 🔎
    '68a1c4e7d2f05b9361e7a401': 'mi tarjeta', // my card
    '68a1c4e7d2f05b9361e7a402': 'tiendas amigas', // partner shops
    '68a1c4e7d2f05b9361e7a403': 'recompensas', // rewards
    '68a1c4e7d2f05b9361e7a404': 'tarjetas de sellos', // stamp cards
    '68235c702fa7b5c74e561c3d': 'tienda', // shop
    '0144aa227415e57abd343973': 'yo', // me
    '712503766672656fc1896e1c': 'mi perfil', // my profile
    '68a5c2e7f0b94d13c86e5a71': 'miembros', // members
    '68a5c2e7f0b94d13c86e5a72': 'bloqueados', // blocked members
    '68e90cf4b126c048942d01af': 'idioma', // language
    '68f098f512b0a6fd614271ed': 'aspecto', // look
    '2cf7cc4a09219908b69d8c97': 'salir', // log out
    '6861f3a0c27be915d04a8c10': 'cerca de mí', // near me
    '6861f3a0c27be915d04a8c11': 'lugares', // places
    '6861f3a0c27be915d04a8c12': 'mis lugares', // my places
    '6861f3a0c27be915d04a8c13': 'eventos', // events
    '6861f3a0c27be915d04a8c14': 'en nuestra ciudad',
    '6861f3a0c27be915d04a8c15': 'canciones de cuna',
    '6861f3a0c27be915d04a8c20': 'quiénes somos', // about us
    '68452ccb300e831591ca5fb4': 'ayuda', // help
    '68a5c2e7f0b94d13c86e5a70': 'comunidad 💬', // community
    '6894b5f0a2c7e91d3f60b811': 'ver y escuchar',
    '6894b5f0a2c7e91d3f60b812': 'sonidos para calmar 🎧',
    '6894b5f0a2c7e91d3f60b813': 'mis sonidos',
    '6894c7d1b3e8fa2e40719c01': 'vídeos', // videos
    '6894c7d1b3e8fa2e40719c02': 'mis vídeos', // my videos
    '6894c7d1b3e8fa2e40719c03': 'fotos', // photos
    '6894c7d1b3e8fa2e40719c04': 'películas tranquilas',
    '6894c7d1b3e8fa2e40719c05': 'mañanas lentas',
    '6894c7d1b3e8fa2e40719c06': 'cuaderno de comadronas',
    '6894c7d1b3e8fa2e40719c07': 'el blog de un papá',
    '6894c7d1b3e8fa2e40719c08': 'la comadrona enseña',
    b2eca91becc1c3db3fe1ae44: 'avisos', // messages
    '4295023278611375f142cc9b': 'buzón', // inbox
    '35387fe1b3580dcdf067f331': 'temas', // topics
    dfdbc9e1169a935f2d8a851a: 'recordatorios', // reminders
    '5c4706b34b98f22bdd69fea9': 'escribir a todas', // send a message
  },
  noContentScreenName: 'Sin contenido',
  noScreensMessage: 'Lo sentimos, esta app no tiene nada que abrir.',
  androidExitMessage: 'Toca otra vez el botón de atrás para salir.',
  backButton: 'Atrás',
  closeButton: 'Cerrar',
  menuButton: 'Menú',
  discardChangesTitle: '¿Descartar los cambios?',
  discardChangesMessage: 'Lo que has cambiado aquí todavía no está guardado.',
  discardChangesButton: 'Descartar',
  keepEditingButton: 'Seguir editando',
};
