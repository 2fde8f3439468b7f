/**
 * Spanish share messages. Line breaks and blank lines inside the backticks are part of the text,
 * so reindenting them would change what is shared.
 */
export const nuvelle = {
  shareButtonTitle: 'Compartir',
  shareArticleAndAppMessage: `Encontré este artículo en {{app}} y quería compartirlo contigo:
{{title}}

Descubre más y descarga {{app}} gratis aquí:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
  shareAppMessage: `¡Esta app ha sido una compañera maravillosa en mi embarazo y en mi camino como mamá! 🤰💕
Descárgala y únete a una comunidad de mamás y futuras mamás:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
};
