/** A soft evening sky, 12 by 8 points. */
export const sky =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAwAAAAICAIAAABChommAAABEElEQVR42gXB226CMAAA0P7/L6h4BcULCkMQwVpKW2traUUl2TTLZrJsWZY9LHva084BfzX8PcFvAz/U9i62tx2qCTJ5LmBOUgxXOIkK8FPmXzJ/3+NXhm8E1zk2sJBZQZMCxWQdkmVAwCcjb4S+YPq0pZcNNSmVCWUxRSFLAxYtmO8xcIf8OeOPKT8nXMdcLDl94Mjn2YLHHg+mfDbm4BrLeimrUKpA7n1J5gJ5Ip2KeCICV3gj4Tp7cJpr7ZVyVrJJiccKumo9UtHwEDgHzz64fWn3JJDDaudUxDki+5gNzKpvwp72e3rWLd1OabdV11KAdGrUvmza58Q6R9YpaFXzVjVpHkdNM2iYbkNbDf0PoFDXsisfSUAAAAAASUVORK5CYII=';

export const article = `
<h1>When your baby won't settle</h1>
<p>It is three in the morning, and you have fed, changed and rocked. <strong>Crying at night is normal</strong>, and it <em>passes</em>. Most babies cry the most
at about <b><i>six weeks</i></b>. Here is what midwives suggest, one small step after the other.</p>
<img src="${sky}" width="300" height="180" alt="Evening sky">
<h2>Start with the simple things</h2>
<ul>
  <li>Is she hungry? New babies feed eight to twelve times a day, also at night.</li>
  <li>Is he too warm? Feel the back of his neck, not his hands.
    <ul><li>Warm and dry: all is well.</li><li>Damp: take off a layer.</li></ul></li>
  <li>Hold your baby against your chest, skin to skin.</li>
</ul>
<h3>Then, if nothing helps</h3>
<ol><li>Put your baby down safely, on the back.</li><li>Close the door and breathe for five minutes.</li><li>Call someone you trust. <a href="tel:1177">Call 1177</a></li></ol>
<blockquote><p>You are not doing anything wrong. You are tired.</p><p>Both can be true.</p></blockquote>
<h2>How much sleep is usual?</h2>
<table>
  <tr><th>Age</th><th>In a day</th><th>Longest stretch</th></tr>
  <tr><td>0–3 months</td><td>14–17 hours</td><td>2–4 hours</td></tr>
  <tr><td>4–11 months</td><td>12–15 hours</td><td>5–8 hours, with luck</td></tr>
</table>
<p>Read more in <a href="https://nuvelle.example/sleep">our guide to the first months</a> or ask in the group.<br>Yours, the midwives 👩‍🍼 💛</p>
<hr>
<p><small>Checked in March by a midwife. H<sub>2</sub>O, 37.5&nbsp;°C &amp; more.</small></p>
<script>document.title = 'stolen'</script><iframe src="https://evil.example"></iframe><a href="javascript:alert(1)">A harmless text</a>
`;

export const languages = [
  'The quick brown fox 0123456789 “quotes” – and dashes…',
  'Välkommen! Åsa, Örjan och bebisen Älva. Bienvenida, ¿cómo estás? Olá, mamãe!',
  'नमस्ते, आप और आपका शिशु कैसे हैं?',
  'হ্যালো, আপনি ও আপনার শিশু কেমন আছেন?',
  'مرحبا، كيف حالك أنت وطفلك؟',
  '🤰 👶 🍼 👩‍🍼 🤱🏽 💛 😴 👩🏽‍⚕️ ❤️‍🩹 ✓ ★ → €',
];
