export const navigation = {
  shortcuts: {
    '6752b3c619874e442aac701c': 'হোম', // home
    '60d319cafd5d6277a7ab661d': 'গর্ভবতী 🤰🏽', // I'm pregnant
    '60db1a537d0ced76ac83cbe0': 'গর্ভের শিশু', // the unborn child
    '60d319d279eeeb77a553d9e7': 'আমি', // me
    '60e80e662ea9fa76d6ce6878': 'প্রসবের প্রস্তুতি', // prepare for giving birth
    '61405449bd96731249a860c7': 'আমার চেকলিস্ট ✅', // my checklist
    '6817811181cbf6a32a235b42': 'মা 🤱', // I'm a mother
    '68d811fc49b1af238230fe94': 'প্রথম কয়েক সপ্তাহ 🌙', // the first weeks
    '61504497440b7d0c859c0684': 'আমার স্বাস্থ্য ❤️‍🩹', // my health
    '6150476b4deb3d0c64d7108e': 'আমার আনন্দ 🥰', // my happiness
    '637b5b47e94f113b7112c2f9': 'আমার পেলভিক ফ্লোর 👙', // my pelvic floor
    '65ba0d6ac8d9f25ec8791da0': 'আমার নিরাপত্তা 👩🏽‍⚕️', // my safety
    '61503c26440b7d0c859c016c': 'আমার মানসিক স্বাস্থ্য 🧘🏽‍♀️', // my mental health
    '65ba1197ed1b7f5edf257cc9': 'আমার আর্থিক নিরাপত্তা', // my financial security
    '683f6dfe83ce3ecda2a059e4': 'আরও', // more
    '6898961b70c4ce200d74dc03': 'পড়ুন', // read
    '6874d2141205cf1fbb43c049': 'বই', // books
    '685e807d1306a00f674df6b2': 'আমার বই', // my books
    '68715659685f7eccf0003907': 'বিশেষজ্ঞ', // experts
    '683504f6384892e9c1762e21': 'অফার', // offers
    '6894d3e5f7a1c2b460835d01': 'অফার', // deals
    '6896f1a2d3b4c5e6f7081923': 'খুঁজুন', // search 🔎
    '68a1c4e7d2f05b9361e7a401': 'আমার কার্ড', // my card
    '68a1c4e7d2f05b9361e7a402': 'সহযোগী দোকান', // partner shops
    '68a1c4e7d2f05b9361e7a403': 'পুরস্কার', // rewards
    '68a1c4e7d2f05b9361e7a404': 'স্ট্যাম্প কার্ড', // stamp cards
    '68235c702fa7b5c74e561c3d': 'দোকান', // shop
    '0144aa227415e57abd343973': 'আমি', // me
    '712503766672656fc1896e1c': 'আমার প্রোফাইল', // my profile
    '68a5c2e7f0b94d13c86e5a71': 'সদস্যরা', // members
    '68a5c2e7f0b94d13c86e5a72': 'যাঁদের ব্লক করেছেন', // blocked members
    '68e90cf4b126c048942d01af': 'ভাষা', // language
    '68f098f512b0a6fd614271ed': 'থিম', // look
    '2cf7cc4a09219908b69d8c97': 'লগ আউট', // log out
    '6861f3a0c27be915d04a8c10': 'আশপাশে', // near me
    '6861f3a0c27be915d04a8c11': 'জায়গা', // places
    '6861f3a0c27be915d04a8c12': 'আমার জায়গা', // my places
    '6861f3a0c27be915d04a8c13': 'অনুষ্ঠান', // events
    '6861f3a0c27be915d04a8c14': 'আমাদের শহরে',
    '6861f3a0c27be915d04a8c15': 'ঘুমপাড়ানি গানের আসর',
    '6861f3a0c27be915d04a8c20': 'আমাদের কথা', // about us
    '68452ccb300e831591ca5fb4': 'সাহায্য', // help
    '68a5c2e7f0b94d13c86e5a70': 'আড্ডা 💬', // community
    '6894b5f0a2c7e91d3f60b811': 'দেখুন ও শুনুন',
    '6894b5f0a2c7e91d3f60b812': 'শান্তির শব্দ 🎧',
    '6894b5f0a2c7e91d3f60b813': 'আমার শব্দ',
    '6894c7d1b3e8fa2e40719c01': 'ভিডিও', // videos
    '6894c7d1b3e8fa2e40719c02': 'আমার ভিডিও', // my videos
    '6894c7d1b3e8fa2e40719c03': 'ছবি', // photos
    '6894c7d1b3e8fa2e40719c04': 'শান্ত ছবি',
    '6894c7d1b3e8fa2e40719c05': 'ধীর সকাল',
    '6894c7d1b3e8fa2e40719c06': 'মিডওয়াইফদের খাতা',
    '6894c7d1b3e8fa2e40719c07': 'এক বাবার ব্লগ',
    '6894c7d1b3e8fa2e40719c08': 'মিডওয়াইফের ভিডিও',
    b2eca91becc1c3db3fe1ae44: 'বার্তা', // messages
    '4295023278611375f142cc9b': 'ইনবক্স', // inbox
    '35387fe1b3580dcdf067f331': 'বিষয়', // topics
    dfdbc9e1169a935f2d8a851a: 'রিমাইন্ডার', // reminders
    '5c4706b34b98f22bdd69fea9': 'সবাইকে লিখুন', // send a message
  },
  noContentScreenName: 'কিছু নেই',
  noScreensMessage: 'দুঃখিত, এই অ্যাপে খোলার মতো কিছু নেই।',
  androidExitMessage: 'বেরিয়ে যেতে পেছনের বোতামটি আবার চাপুন।',
  backButton: 'ফিরে যান',
  closeButton: 'বন্ধ করুন',
  menuButton: 'মেনু',
  discardChangesTitle: 'পরিবর্তনগুলো ফেলে দেবেন?',
  discardChangesMessage: 'আপনি এখানে যা বদলেছেন তা এখনও সেভ হয়নি।',
  discardChangesButton: 'ফেলে দিন',
  keepEditingButton: 'বদলানো চালিয়ে যান',
};
