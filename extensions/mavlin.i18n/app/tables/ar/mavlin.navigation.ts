export const navigation = {
  shortcuts: {
    '6752b3c619874e442aac701c': 'الرئيسية', // home
    '60d319cafd5d6277a7ab661d': 'حامل 🤰🏽', // I'm pregnant
    '60db1a537d0ced76ac83cbe0': 'طفلي المنتظر', // the unborn child
    '60d319d279eeeb77a553d9e7': 'أنا', // me
    '60e80e662ea9fa76d6ce6878': 'الاستعداد للولادة', // prepare for giving birth
    '61405449bd96731249a860c7': 'قائمتي ✅', // my checklist
    '6817811181cbf6a32a235b42': 'أم 🤱', // I'm a mother
    '68d811fc49b1af238230fe94': 'الأسابيع الأولى 🌙', // the first weeks
    '61504497440b7d0c859c0684': 'صحتي ❤️‍🩹', // my health
    '6150476b4deb3d0c64d7108e': 'سعادتي 🥰', // my happiness
    '637b5b47e94f113b7112c2f9': 'قاع الحوض 👙', // my pelvic floor
    '65ba0d6ac8d9f25ec8791da0': 'سلامتي 👩🏽‍⚕️', // my safety
    '61503c26440b7d0c859c016c': 'صحتي النفسية 🧘🏽‍♀️', // my mental health
    '65ba1197ed1b7f5edf257cc9': 'استقراري المالي', // my financial security
    '683f6dfe83ce3ecda2a059e4': 'المزيد', // more
    '6898961b70c4ce200d74dc03': 'قراءة', // read
    '6874d2141205cf1fbb43c049': 'كتب', // books
    '685e807d1306a00f674df6b2': 'كتبي', // my books
    '68715659685f7eccf0003907': 'خبراء', // experts
    '683504f6384892e9c1762e21': 'عروض', // offers
    '6894d3e5f7a1c2b460835d01': 'العروض', // deals
    '6896f1a2d3b4c5e6f7081923': 'بحث', // search 🔎
    '68a1c4e7d2f05b9361e7a401': 'بطاقتي', // my card
    '68a1c4e7d2f05b9361e7a402': 'متاجر شريكة', // partner shops
    '68a1c4e7d2f05b9361e7a403': 'مكافآت', // rewards
    '68a1c4e7d2f05b9361e7a404': 'بطاقات الأختام', // stamp cards
    '68235c702fa7b5c74e561c3d': 'المتجر', // shop
    '0144aa227415e57abd343973': 'أنا', // me
    '712503766672656fc1896e1c': 'ملفي', // my profile
    '68a5c2e7f0b94d13c86e5a71': 'العضوات', // members
    '68a5c2e7f0b94d13c86e5a72': 'المحظورات', // blocked members
    '68e90cf4b126c048942d01af': 'اللغة', // language
    '68f098f512b0a6fd614271ed': 'المظهر', // look
    '2cf7cc4a09219908b69d8c97': 'خروج', // log out
    '6861f3a0c27be915d04a8c10': 'بالقرب مني', // near me
    '6861f3a0c27be915d04a8c11': 'أماكن', // places
    '6861f3a0c27be915d04a8c12': 'أماكني', // my places
    '6861f3a0c27be915d04a8c13': 'فعاليات', // events
    '6861f3a0c27be915d04a8c14': 'في مدينتنا',
    '6861f3a0c27be915d04a8c15': 'حفلات التهويدات',
    '6861f3a0c27be915d04a8c20': 'من نحن', // about us
    '68452ccb300e831591ca5fb4': 'المساعدة', // help
    '68a5c2e7f0b94d13c86e5a70': 'مجتمعنا 💬', // community
    '6894b5f0a2c7e91d3f60b811': 'شاهدي واستمعي',
    '6894b5f0a2c7e91d3f60b812': 'أصوات هادئة 🎧',
    '6894b5f0a2c7e91d3f60b813': 'أصواتي',
    '6894c7d1b3e8fa2e40719c01': 'فيديوهات', // videos
    '6894c7d1b3e8fa2e40719c02': 'فيديوهاتي', // my videos
    '6894c7d1b3e8fa2e40719c03': 'صور', // photos
    '6894c7d1b3e8fa2e40719c04': 'أفلام هادئة',
    '6894c7d1b3e8fa2e40719c05': 'صباحات بطيئة',
    '6894c7d1b3e8fa2e40719c06': 'دفتر القابلات',
    '6894c7d1b3e8fa2e40719c07': 'مدونة أب',
    '6894c7d1b3e8fa2e40719c08': 'فيديوهات القابلة',
    b2eca91becc1c3db3fe1ae44: 'الرسائل', // messages
    '4295023278611375f142cc9b': 'الوارد', // inbox
    '35387fe1b3580dcdf067f331': 'المواضيع', // topics
    dfdbc9e1169a935f2d8a851a: 'التذكيرات', // reminders
    '5c4706b34b98f22bdd69fea9': 'اكتبي للجميع', // send a message
  },
  noContentScreenName: 'لا يوجد محتوى',
  noScreensMessage: 'عذرًا، لا يوجد في هذا التطبيق ما يمكن فتحه.',
  androidExitMessage: 'اضغطي زر الرجوع مرة أخرى للخروج.',
  backButton: 'رجوع',
  closeButton: 'إغلاق',
  menuButton: 'القائمة',
  discardChangesTitle: 'هل تريدين تجاهل التغييرات؟',
  discardChangesMessage: 'ما غيّرتِه هنا لم يُحفظ بعد.',
  discardChangesButton: 'تجاهل',
  keepEditingButton: 'متابعة التعديل',
};
