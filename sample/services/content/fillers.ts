import { wordsOf } from './words';

/** Words of every language that a question is full of, and that say nothing about its subject. */
const FILLERS = {
  en: `a am an and any are at be but by can could did do does for from get got had has have he her him his how i if in into
    is it its just me mine my of on or our she should so that the their them there they this to too up us very want was we
    were what when where which who why will with would you your yes please really im ive hes shes whats dangerous normal`,
  sv: `att av bli blir blev de dem den denna det detta dig din ditt du där efter eller en ett från för ha hade han har hon
    honom hur i in jag kan man med men mig min mina mitt mycket när och om oss på sin ska så till upp var vad varför vem vi
    vill vilken väldigt är farligt normalt`,
  es: `a al algo como con cual cuando cuanto de del donde el ella ellos en era es esta este esto estoy está están fue ha hay
    he la las le les lo los me mi mis muy o para pero por porque qué que quién quiero se ser si su sus también te tengo
    tiene tu un una uno y ya yo peligroso normal`,
  hi: `और अगर अब आप इस उस एक ऐसा कब कर करना करूँ करें का कि की के को कैसे कोई क्या क्यों था थी थे गई गए गया तक तो
    ने पर बहुत भी मुझे मेरा मेरी मेरे में मैं यह या ये रहा रही रहे वह वो से है हैं हो होता हूँ ही खतरनाक`,
  bn: `আছে আমার আমি আর আমাকে এ এই এক একটা এবং ও করব করা করে কি কী কিভাবে কীভাবে কে কেন কেমন কখন খুব জন্য তা তার তো থেকে
    নাকি বা যদি যে সে হচ্ছে হয় হয়ে হলে হয়েছে বিপজ্জনক`,
};

export const fillers: ReadonlySet<string> = new Set(Object.values(FILLERS).flatMap(wordsOf));

/** They turn round what a keyword says, and say nothing about a text that has one somewhere. */
const NEGATIONS = `no not never can't cannot won't don't isn't doesn't hasn't didn't inte aldrig ingen inget inga nunca sin
  नहीं मत না নেই`;

export const negations: ReadonlySet<string> = new Set(wordsOf(NEGATIONS));
