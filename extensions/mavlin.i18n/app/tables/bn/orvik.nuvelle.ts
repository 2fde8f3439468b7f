/**
 * Bengali share messages. The article text fills {{app}} twice and {{title}} once; both messages
 * end with the {{android}} and {{ios}} slots.
 */
export const nuvelle = {
  shareButtonTitle: 'শেয়ার করুন',
  shareArticleAndAppMessage: `{{app}}-এ এই লেখাটি পেলাম, আপনাকে জানাতে চাইলাম:
{{title}}

আরও জানুন, আর এখান থেকে বিনামূল্যে {{app}} ডাউনলোড করুন:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
  shareAppMessage: `গর্ভাবস্থা আর মাতৃত্বের পথে এই অ্যাপটি আমার চমৎকার এক সঙ্গী! 🤰💕
এখনই ডাউনলোড করুন, আর মা ও হবু মায়েদের সঙ্গে যুক্ত হোন:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
};
