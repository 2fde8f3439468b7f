/**
 * Arabic share messages. Line breaks inside the backticks are part of the text, so indenting those
 * lines would show up in it.
 */
export const nuvelle = {
  shareButtonTitle: 'مشاركة',
  shareArticleAndAppMessage: `وجدت هذا المقال في {{app}} وأردت أن أشاركه معك:
{{title}}

اكتشفي المزيد ونزّلي {{app}} مجانًا من هنا:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
  shareAppMessage: `كان هذا التطبيق رفيقًا رائعًا في رحلة حملي وأمومتي! 🤰💕
نزّليه الآن وانضمي إلى مجتمع من الأمهات والحوامل:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
};
