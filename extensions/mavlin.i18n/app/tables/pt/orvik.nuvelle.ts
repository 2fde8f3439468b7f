/**
 * Builds the Portuguese share messages. Line breaks and leading spaces inside the template
 * literals reach the recipient, so the lines stay unindented. The names in double braces are
 * placeholders and must keep their spelling.
 */
export const nuvelle = {
  shareButtonTitle: 'Compartilhar',
  shareArticleAndAppMessage: `Encontrei este artigo no {{app}} e quis compartilhar com você:
{{title}}

Descubra mais e baixe o {{app}} de graça aqui:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
  shareAppMessage: `Este app tem sido um companheiro maravilhoso na minha gravidez e na maternidade! 🤰💕
Baixe agora e faça parte de uma comunidade de mães e futuras mães:

📲 Android
{{android}}

🍏 iOS
{{ios}}`,
};
