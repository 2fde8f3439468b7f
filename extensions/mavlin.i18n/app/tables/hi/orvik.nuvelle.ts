/**
 * Builds the Hindi share messages. Template literals keep line breaks and leading spaces, so the
 * lines stay unindented. {{app}}, {{title}}, {{android}} and {{ios}} are plain text here, to be
 * filled in later.
 */
export const nuvelle = {
  shareButtonTitle: 'शेयर करें',
  shareArticleAndAppMessage: `मुझे {{app}} पर यह लेख मिला, शायद आपके काम आए:
{{title}}

और भी बहुत कुछ पढ़ें और {{app}} यहाँ से मुफ़्त डाउनलोड करें:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
  shareAppMessage: `गर्भावस्था और माँ बनने के मेरे सफ़र में यह ऐप एक बहुत प्यारा साथी रहा है! 🤰💕
इसे अभी डाउनलोड करें और माँओं और होने वाली माँओं के समुदाय से जुड़ें:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
};
