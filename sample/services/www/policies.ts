import { page } from './page';

interface Policy {
  title: string;
  paragraphs: readonly string[];
}

/** For the app with its sample content. A release links to its owner's own pages. */
const policies: Readonly<Record<string, { privacy: Policy; terms: Policy }>> = {
  en: {
    privacy: {
      title: 'Privacy policy',
      paragraphs: [
        'You are trying the app with its sample content. Everything happens inside your browser.',
        'What you write, tick and choose is kept in this browser alone. No server gets it, and nobody else reads it.',
        "To remove everything, delete this site's data in your browser.",
      ],
    },
    terms: {
      title: 'Terms of service',
      paragraphs: [
        'You are trying the app with its sample content. Its members, offers and shops are invented, and nothing can be bought.',
        'The articles were written for this app, and no midwife or doctor has checked them yet. Ask yours before you rely on them.',
        'In an emergency call the emergency number of your country.',
      ],
    },
  },
  sv: {
    privacy: {
      title: 'Integritetspolicy',
      paragraphs: [
        'Du provar appen med dess exempelinnehåll. Allt sker i din webbläsare.',
        'Det du skriver, bockar av och väljer sparas bara i den här webbläsaren. Ingen server får det, och ingen annan läser det.',
        'Vill du ta bort allt, radera webbplatsens data i webbläsaren.',
      ],
    },
    terms: {
      title: 'Användarvillkor',
      paragraphs: [
        'Du provar appen med dess exempelinnehåll. Medlemmar, erbjudanden och butiker är påhittade, och inget går att köpa.',
        'Artiklarna är skrivna för den här appen, och ingen barnmorska eller läkare har granskat dem än. Fråga din egen innan du litar på dem.',
        'Ring nödnumret i ditt land om det är akut.',
      ],
    },
  },
  es: {
    privacy: {
      title: 'Política de privacidad',
      paragraphs: [
        'Estás probando la aplicación con su contenido de muestra. Todo ocurre dentro de tu navegador.',
        'Lo que escribes, marcas y eliges se guarda solo en este navegador. No llega a ningún servidor y nadie más lo lee.',
        'Para borrarlo todo, elimina los datos de este sitio en tu navegador.',
      ],
    },
    terms: {
      title: 'Condiciones de uso',
      paragraphs: [
        'Estás probando la aplicación con su contenido de muestra. Los miembros, las ofertas y las tiendas son inventados, y no se puede comprar nada.',
        'Los artículos se escribieron para esta aplicación, y ninguna comadrona ni ningún médico los ha revisado todavía. Pregunta a los tuyos antes de fiarte de ellos.',
        'En una emergencia, llama al número de emergencias del lugar donde estés.',
      ],
    },
  },
  hi: {
    privacy: {
      title: 'गोपनीयता नीति',
      paragraphs: [
        'आप ऐप को नमूना सामग्री के साथ आज़मा रही हैं। सब कुछ आपके ब्राउज़र के अंदर ही होता है।',
        'आप जो लिखती, टिक करती और चुनती हैं, वह सिर्फ़ इसी ब्राउज़र में रहता है। वह किसी सर्वर पर नहीं जाता, और उसे कोई और नहीं पढ़ता।',
        'सब कुछ हटाने के लिए अपने ब्राउज़र में इस साइट का डेटा मिटा दें।',
      ],
    },
    terms: {
      title: 'सेवा की शर्तें',
      paragraphs: [
        'आप ऐप को नमूना सामग्री के साथ आज़मा रही हैं। इसके सदस्य, ऑफ़र और दुकानें काल्पनिक हैं, और कुछ भी खरीदा नहीं जा सकता।',
        'लेख इसी ऐप के लिए लिखे गए हैं, और अभी तक किसी नर्स या डॉक्टर ने उन्हें जाँचा नहीं है। उन पर भरोसा करने से पहले अपनी नर्स या डॉक्टर से पूछें।',
        'आपात स्थिति में अपने देश के आपातकालीन नंबर पर फ़ोन करें।',
      ],
    },
  },
  bn: {
    privacy: {
      title: 'গোপনীয়তা নীতি',
      paragraphs: [
        'আপনি নমুনা বিষয়বস্তু দিয়ে অ্যাপটি চালিয়ে দেখছেন। সবকিছু আপনার ব্রাউজারের ভেতরেই হয়।',
        'আপনি যা লেখেন, টিক দেন আর বেছে নেন, তা শুধু এই ব্রাউজারেই থাকে। কোনো সার্ভারে তা যায় না, অন্য কেউ তা পড়েও না।',
        'সব মুছে ফেলতে চাইলে আপনার ব্রাউজারে এই সাইটের ডেটা মুছে দিন।',
      ],
    },
    terms: {
      title: 'ব্যবহারের শর্ত',
      paragraphs: [
        'আপনি নমুনা বিষয়বস্তু দিয়ে অ্যাপটি চালিয়ে দেখছেন। এর সদস্য, অফার আর দোকান সবই কাল্পনিক, কিছুই কেনা যায় না।',
        'লেখাগুলো এই অ্যাপের জন্য লেখা, এখনও কোনো মিডওয়াইফ বা ডাক্তার এগুলো যাচাই করেননি। এগুলোর ওপর ভরসা করার আগে আপনার মিডওয়াইফ বা ডাক্তারকে জিজ্ঞাসা করুন।',
        'জরুরি অবস্থায় আপনার দেশের জরুরি নম্বরে ফোন করুন।',
      ],
    },
  },
};

export function policy(kind: 'privacy' | 'terms', language: string): string {
  const { title, paragraphs } = (policies[language] ?? policies['en']!)[kind];
  return page(title, paragraphs.map((text) => `<p>${text}</p>`).join(''), language);
}
