export const navigation = {
  shortcuts: {
    '6752b3c619874e442aac701c': 'होम', // home
    '60d319cafd5d6277a7ab661d': 'गर्भवती 🤰🏽', // I'm pregnant
    '60db1a537d0ced76ac83cbe0': 'गर्भ में पल रहा शिशु', // the unborn child
    '60d319d279eeeb77a553d9e7': 'मैं', // me
    '60e80e662ea9fa76d6ce6878': 'प्रसव की तैयारी', // prepare for giving birth
    '61405449bd96731249a860c7': 'मेरी चेकलिस्ट ✅', // my checklist
    '6817811181cbf6a32a235b42': 'माँ 🤱', // I'm a mother
    '68d811fc49b1af238230fe94': 'पहले कुछ हफ़्ते 🌙', // the first weeks
    '61504497440b7d0c859c0684': 'मेरी सेहत ❤️‍🩹', // my health
    '6150476b4deb3d0c64d7108e': 'मेरी ख़ुशी 🥰', // my happiness
    '637b5b47e94f113b7112c2f9': 'मेरा पेल्विक फ़्लोर 👙', // my pelvic floor
    '65ba0d6ac8d9f25ec8791da0': 'मेरी सुरक्षा 👩🏽‍⚕️', // my safety
    '61503c26440b7d0c859c016c': 'मेरी मानसिक सेहत 🧘🏽‍♀️', // my mental health
    '65ba1197ed1b7f5edf257cc9': 'मेरी आर्थिक सुरक्षा', // my financial security
    '683f6dfe83ce3ecda2a059e4': 'और भी', // more
    '6898961b70c4ce200d74dc03': 'पढ़ें', // read
    '6874d2141205cf1fbb43c049': 'किताबें', // books
    '685e807d1306a00f674df6b2': 'मेरी किताबें', // my books
    '68715659685f7eccf0003907': 'विशेषज्ञ', // experts
    '683504f6384892e9c1762e21': 'ख़रीदारी', // offers
    '6894d3e5f7a1c2b460835d01': 'ऑफ़र', // deals
    '6896f1a2d3b4c5e6f7081923': 'खोजें', // search 🔎
    '68a1c4e7d2f05b9361e7a401': 'मेरा कार्ड', // my card
    '68a1c4e7d2f05b9361e7a402': 'साथी दुकानें', // partner shops
    '68a1c4e7d2f05b9361e7a403': 'इनाम', // rewards
    '68a1c4e7d2f05b9361e7a404': 'स्टैंप कार्ड', // stamp cards
    '68235c702fa7b5c74e561c3d': 'दुकान', // shop
    '0144aa227415e57abd343973': 'मैं', // me
    '712503766672656fc1896e1c': 'मेरी प्रोफ़ाइल', // my profile
    '68a5c2e7f0b94d13c86e5a71': 'सदस्य', // members
    '68a5c2e7f0b94d13c86e5a72': 'ब्लॉक किए गए', // blocked members
    '68e90cf4b126c048942d01af': 'भाषा', // language
    '68f098f512b0a6fd614271ed': 'थीम', // look
    '2cf7cc4a09219908b69d8c97': 'लॉग आउट', // log out
    '6861f3a0c27be915d04a8c10': 'मेरे पास', // near me
    '6861f3a0c27be915d04a8c11': 'जगहें', // places
    '6861f3a0c27be915d04a8c12': 'मेरी जगहें', // my places
    '6861f3a0c27be915d04a8c13': 'कार्यक्रम', // events
    '6861f3a0c27be915d04a8c14': 'हमारे शहर में',
    '6861f3a0c27be915d04a8c15': 'लोरी के कार्यक्रम',
    '6861f3a0c27be915d04a8c20': 'हमारे बारे में', // about us
    '68452ccb300e831591ca5fb4': 'मदद', // help
    '68a5c2e7f0b94d13c86e5a70': 'साथ-साथ 💬', // community
    '6894b5f0a2c7e91d3f60b811': 'देखें और सुनें',
    '6894b5f0a2c7e91d3f60b812': 'सुकून की आवाज़ें 🎧',
    '6894b5f0a2c7e91d3f60b813': 'मेरी आवाज़ें',
    '6894c7d1b3e8fa2e40719c01': 'वीडियो', // videos
    '6894c7d1b3e8fa2e40719c02': 'मेरे वीडियो', // my videos
    '6894c7d1b3e8fa2e40719c03': 'तस्वीरें', // photos
    '6894c7d1b3e8fa2e40719c04': 'शांत फ़िल्में',
    '6894c7d1b3e8fa2e40719c05': 'धीमी सुबहें',
    '6894c7d1b3e8fa2e40719c06': 'नर्सों की डायरी',
    '6894c7d1b3e8fa2e40719c07': 'एक पापा का ब्लॉग',
    '6894c7d1b3e8fa2e40719c08': 'नर्स के वीडियो',
    b2eca91becc1c3db3fe1ae44: 'संदेश', // messages
    '4295023278611375f142cc9b': 'इनबॉक्स', // inbox
    '35387fe1b3580dcdf067f331': 'विषय', // topics
    dfdbc9e1169a935f2d8a851a: 'रिमाइंडर', // reminders
    '5c4706b34b98f22bdd69fea9': 'सबको लिखें', // send a message
  },
  noContentScreenName: 'कुछ नहीं है',
  noScreensMessage: 'माफ़ कीजिए, इस ऐप में खोलने के लिए कुछ नहीं है।',
  androidExitMessage: 'बाहर निकलने के लिए पीछे वाला बटन फिर से दबाएँ।',
  backButton: 'वापस',
  closeButton: 'बंद करें',
  menuButton: 'मेन्यू',
  discardChangesTitle: 'बदलाव मिटा दें?',
  discardChangesMessage: 'आपने यहाँ जो बदला है, वह अभी सेव नहीं हुआ है।',
  discardChangesButton: 'मिटा दें',
  keepEditingButton: 'बदलना जारी रखें',
};
