export const nuvelle = {
  shareButtonTitle: 'Dela',
  shareArticleAndAppMessage: `Jag hittade den här artikeln i {{app}} och ville dela den med dig:
{{title}}

Upptäck mer och ladda ner {{app}} gratis här:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
  shareAppMessage: `Den här appen har varit ett underbart sällskap under min graviditet och tiden som mamma! 🤰💕
Ladda ner den nu och bli en del av en gemenskap för mammor och blivande mammor:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
};
