export const nuvelle = {
  shareButtonTitle: 'مشاركة',
  shareArticleAndAppMessage: `ستحبين هذا المقال الذي وجدته في nuvelle:
{{title}}.

اكتشفي المزيد ونزّلي nuvelle مجانًا من هنا:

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
