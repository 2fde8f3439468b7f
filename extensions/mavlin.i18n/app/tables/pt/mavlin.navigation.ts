export const navigation = {
  shortcuts: {
    '6752b3c619874e442aac701c': 'início', // home
    '60d319cafd5d6277a7ab661d': 'grávida 🤰🏽', // I'm pregnant
    '60db1a537d0ced76ac83cbe0': 'o bebê na barriga', // the unborn child
    '60d319d279eeeb77a553d9e7': 'eu', // me
    '60e80e662ea9fa76d6ce6878': 'preparação para o parto', // prepare for giving birth
    '61405449bd96731249a860c7': 'minha lista ✅', // my checklist
    '6817811181cbf6a32a235b42': 'mãe 🤱', // I'm a mother
    '68d811fc49b1af238230fe94': 'as primeiras semanas 🌙', // the first weeks
    '61504497440b7d0c859c0684': 'minha saúde ❤️‍🩹', // my health
    '6150476b4deb3d0c64d7108e': 'minha felicidade 🥰', // my happiness
    '637b5b47e94f113b7112c2f9': 'meu assoalho pélvico 👙', // my pelvic floor
    '65ba0d6ac8d9f25ec8791da0': 'minha segurança 👩🏽‍⚕️', // my safety
    '61503c26440b7d0c859c016c': 'minha saúde mental 🧘🏽‍♀️', // my mental health
    '65ba1197ed1b7f5edf257cc9': 'minha segurança financeira', // my financial security
    '683f6dfe83ce3ecda2a059e4': 'mais', // more
    '6898961b70c4ce200d74dc03': 'ler', // read
    '6874d2141205cf1fbb43c049': 'livros', // books
    '685e807d1306a00f674df6b2': 'salvos', // my books
    '68715659685f7eccf0003907': 'equipe', // experts
    '683504f6384892e9c1762e21': 'ofertas', // offers
    '6894d3e5f7a1c2b460835d01': 'ofertas', // deals
    '6896f1a2d3b4c5e6f7081923': 'pesquisar', // search 🔎
    '68a1c4e7d2f05b9361e7a401': 'meu cartão', // my card
    '68a1c4e7d2f05b9361e7a402': 'lojas parceiras', // partner shops
    '68a1c4e7d2f05b9361e7a403': 'recompensas', // rewards
    '68a1c4e7d2f05b9361e7a404': 'cartões de selos', // stamp cards
    '68235c702fa7b5c74e561c3d': 'loja', // shop
    '0144aa227415e57abd343973': 'eu', // me
    '712503766672656fc1896e1c': 'meu perfil', // my profile
    '68a5c2e7f0b94d13c86e5a71': 'participantes', // members
    '68a5c2e7f0b94d13c86e5a72': 'bloqueados', // blocked members
    '68e90cf4b126c048942d01af': 'idioma', // language
    '68f098f512b0a6fd614271ed': 'aparência', // look
    '2cf7cc4a09219908b69d8c97': 'sair', // log out
    '6861f3a0c27be915d04a8c10': 'perto de mim', // near me
    '6861f3a0c27be915d04a8c11': 'lugares', // places
    '6861f3a0c27be915d04a8c12': 'meus lugares', // my places
    '6861f3a0c27be915d04a8c13': 'eventos', // events
    '6861f3a0c27be915d04a8c14': 'na nossa cidade',
    '6861f3a0c27be915d04a8c15': 'canções de ninar',
    '6861f3a0c27be915d04a8c20': 'sobre nós', // about us
    '68452ccb300e831591ca5fb4': 'ajuda', // help
    '68a5c2e7f0b94d13c86e5a70': 'comunidade 💬', // community
    '6894b5f0a2c7e91d3f60b811': 'ver e ouvir',
    '6894b5f0a2c7e91d3f60b812': 'sons calmos 🎧',
    '6894b5f0a2c7e91d3f60b813': 'meus sons',
    '6894c7d1b3e8fa2e40719c01': 'vídeos', // videos
    '6894c7d1b3e8fa2e40719c02': 'meus vídeos', // my videos
    '6894c7d1b3e8fa2e40719c03': 'fotos', // photos
    '6894c7d1b3e8fa2e40719c04': 'filmes tranquilos',
    '6894c7d1b3e8fa2e40719c05': 'manhãs lentas',
    '6894c7d1b3e8fa2e40719c06': 'o caderno das parteiras',
    '6894c7d1b3e8fa2e40719c07': 'o blog de um pai',
    '6894c7d1b3e8fa2e40719c08': 'a parteira mostra',
    b2eca91becc1c3db3fe1ae44: 'avisos', // messages
    '4295023278611375f142cc9b': 'recebidas', // inbox
    '35387fe1b3580dcdf067f331': 'temas', // topics
    dfdbc9e1169a935f2d8a851a: 'lembretes', // reminders
    '5c4706b34b98f22bdd69fea9': 'escrever a todas', // send a message
  },
  noContentScreenName: 'Sem conteúdo',
  noScreensMessage: 'Desculpe, este app não tem nada para abrir.',
  androidExitMessage: 'Toque de novo no botão voltar para sair.',
  backButton: 'Voltar',
  closeButton: 'Fechar',
  menuButton: 'Menu',
  discardChangesTitle: 'Descartar as alterações?',
  discardChangesMessage: 'O que você mudou aqui ainda não foi salvo.',
  discardChangesButton: 'Descartar',
  keepEditingButton: 'Continuar editando',
};
