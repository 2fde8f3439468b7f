/**
 * Keeps the details of the pages that back the articles in one place, so that an address is
 * corrected once and not in each text. `Source` is the shape of an entry, `sources` holds the
 * entries by key, and `SourceId` is the union of those keys. `signs.ts` cites a page by such a
 * key, which the compiler checks. All of it is fixed data: nothing here opens a page or tests
 * whether it still exists. `isUnopened` can only be `true` or absent, so an entry loses the whole
 * line once its page has been read.
 */
export interface Source {
  /**
   * Who answers for what the page says, which isn't always who hosts it: 'nct-nappies' and
   * 'ilo-maternity' are read from copies on other sites, and 'baltic-fish' names both the
   * authority and the foundation that quotes it. Brackets add the country or the health service
   * where the name alone doesn't tell. This is text for people, not a key: many entries share the
   * same publisher, and one body can appear under several spellings, with or without a department
   * or region, so grouping by this string would split what belongs together.
   */
  publisher: string;
  /**
   * Stays in the language of the page, so the Swedish titles of 'karolinska-movements' and
   * 'baltic-fish' aren't translated. Brackets at the end hold what a reader should know about the
   * edition: a year, or that it is a copy. No other field records either, so they would be lost if
   * the brackets were cut off. A title doesn't identify a page: 'nhs-abortion' and 'who-abortion'
   * have the same one and differ in their publisher, so both fields are needed to tell them apart.
   */
  title: string;
  /**
   * A complete web address with its scheme, so it can be used as it stands. To the compiler it is
   * any string, so a typing error or a dead page goes unnoticed here. Characters that mean
   * something in an address have to stay encoded: the title in 'nct-nappies' contains a question
   * mark, written as %3F, since a bare one would begin the query. In 'anaesthetists-eating' and
   * 'leeds-milk-after-loss' the bare question mark is meant, and the page is chosen by what
   * follows it, so the query mustn't be trimmed.
   */
  address: string;
  /** Nobody could open the page yet, so that no article has been compared with it. */
  isUnopened?: true;
}

/** The public health pages that articles were checked against. An article names them by their key. */
export const sources = {
  'nhs-wales-weeks-1-to-3': {
    publisher: 'NHS 111 Wales',
    title: 'You and your pregnancy at 1 to 3 weeks',
    address: 'https://111.wales.nhs.uk/livewell/pregnancy/4to8weeks/',
  },
  'chelsea-early-bleeding': {
    publisher: 'Chelsea and Westminster Hospital (NHS)',
    title: 'Pain and bleeding in early pregnancy',
    address:
      'https://chelwest.nhs.uk/your-visit/patient-leaflets/womens-services/pain-and-bleeding-in-early-pregnancy',
  },
  'uclh-first-scan': {
    publisher: 'University College London Hospitals (NHS)',
    title: '11-14 week scan',
    address: 'https://uclh.nhs.uk/patients-and-visitors/patient-information-pages/11-14-week-scan',
  },
  'tommys-miscarriage': {
    publisher: "Tommy's",
    title: 'How your miscarriage will be managed',
    address:
      'https://www.tommys.org/pregnancy-information/pregnancy-complications/pregnancy-loss/miscarriage/how-your-miscarriage-will-be-managed',
  },
  'nhs-abortion': {
    publisher: 'NHS',
    title: 'Abortion',
    address: 'https://www.nhs.uk/conditions/abortion/',
    isUnopened: true,
  },
  'who-abortion': {
    publisher: 'World Health Organization',
    title: 'Abortion',
    address: 'https://www.who.int/news-room/fact-sheets/detail/abortion',
    isUnopened: true,
  },
  'asrm-repeated-loss': {
    publisher: 'American Society for Reproductive Medicine',
    title: 'Evaluation and treatment of recurrent pregnancy loss (2012)',
    address:
      'https://www.asrm.org/practice-guidance/practice-committee-documents/evaluation-and-treatment-of-recurrent-pregnancy-loss-a-committee-opinion-2012/',
  },
  'birmingham-movements': {
    publisher: 'University Hospitals Birmingham (NHS)',
    title: 'Baby movements (2022)',
    address: 'https://www.uhb.nhs.uk/services/maternity/baby-movements.htm',
  },
  'karolinska-movements': {
    publisher: 'Karolinska universitetssjukhuset',
    title: 'Minskade fosterrörelser under graviditeten',
    address:
      'https://www.karolinska.se/for-patienter/graviditet-och-forlossning/dags-att-foda/minskade-fosterrorelser/',
  },
  'jersey-movements': {
    publisher: 'Government of Jersey',
    title: "Your baby's movements",
    address: 'https://gov.je/Health/PregnancyAndBirth/YourPregnancy/Pages/YourBabysMovements.aspx',
  },
  'cdc-noise': {
    publisher: 'CDC/NIOSH (USA)',
    title: 'Noise – Reproductive Health',
    address: 'https://www.cdc.gov/niosh/topics/repro/noise.html',
  },
  'cambridge-ultrasound': {
    publisher: 'Cambridge University Hospitals (NHS)',
    title: 'Ultrasound',
    address: 'https://cuh.nhs.uk/our-services/ultrasound',
  },
  'wales-screening': {
    publisher: 'Public Health Wales',
    title: "Down's syndrome, Edwards' syndrome and Patau's syndrome",
    address:
      'https://phw.nhs.wales/services-and-teams/screening/antenatal-screening-wales/new-information-resources/programme-leaflets/downs-syndrome-edwards-syndrome-and-pataus-syndrome/',
  },
  'new-zealand-side-sleeping': {
    publisher: 'HealthEd, New Zealand',
    title: "Sleep on side when baby's inside",
    address:
      'https://healthed.govt.nz/collections/topic-child-health/products/sleep-on-side-when-babys-inside',
  },
  'nhs-urine-infection': {
    publisher: 'NHS',
    title: 'Urinary tract infections (UTIs)',
    address: 'https://www.nhs.uk/conditions/urinary-tract-infections-utis/',
    isUnopened: true,
  },
  'nhs-lung-clot': {
    publisher: 'NHS',
    title: 'Pulmonary embolism',
    address: 'https://www.nhs.uk/conditions/pulmonary-embolism/',
    isUnopened: true,
  },
  'nhs-stroke': {
    publisher: 'NHS',
    title: 'Stroke',
    address: 'https://www.nhs.uk/conditions/stroke/',
    isUnopened: true,
  },
  'nhs-jaundice': {
    publisher: 'NHS',
    title: 'Jaundice',
    address: 'https://www.nhs.uk/conditions/jaundice/',
    isUnopened: true,
  },
  'nhs-rhesus': {
    publisher: 'NHS',
    title: 'Rhesus disease: prevention',
    address: 'https://www.nhs.uk/conditions/rhesus-disease/prevention/',
    isUnopened: true,
  },
  'nhs-chickenpox': {
    publisher: 'NHS',
    title: 'Chickenpox',
    address: 'https://www.nhs.uk/conditions/chickenpox/',
    isUnopened: true,
  },
  'rcog-breech': {
    publisher: 'Royal College of Obstetricians and Gynaecologists',
    title: 'Breech baby at the end of pregnancy',
    address:
      'https://www.rcog.org.uk/en/patients/patient-leaflets/breech-baby-at-the-end-of-pregnancy/',
  },
  'chester-labour': {
    publisher: 'Countess of Chester Hospital (NHS)',
    title: 'Signs of labour',
    address:
      'https://www.coch.nhs.uk/all-services/maternity-services/your-labour-birth/signs-of-labour.aspx',
  },
  'nhs-birth-plan': {
    publisher: 'NHS',
    title: 'Your birth plan',
    address: 'https://www.nhs.uk/Conditions/pregnancy-and-baby/pages/birth-plan.aspx',
  },
  'who-companion': {
    publisher: 'World Health Organization',
    title: 'Companion of choice at birth (2015)',
    address:
      'https://extranet.who.int/rhl/topics/improving-health-system-performance/who-recommendation-companion-choice-birth',
  },
  'london-fear-of-birth': {
    publisher: 'Pan-London Perinatal Mental Health Networks',
    title: 'Fear of childbirth and traumatic experience of childbirth (2018, a copy)',
    address: 'https://readkong.com/page/pan-london-perinatal-mental-health-networks-1091347',
  },
  'rotherham-labour': {
    publisher: 'The Rotherham NHS Foundation Trust',
    title: 'Labour and birth',
    address: 'https://therotherhamft.nhs.uk/services/maternity-services/labour-birth',
  },
  'barking-pain-relief': {
    publisher: 'Barking, Havering and Redbridge University Hospitals (NHS)',
    title: 'Pain relief',
    address: 'https://www.bhrhospitals.nhs.uk/pain-relief-',
  },
  'anaesthetists-eating': {
    publisher: "Obstetric Anaesthetists' Association",
    title: 'Oral intake in labour',
    address: 'https://www.oaa-anaes.ac.uk/ui/content/content.aspx?ID=73',
  },
  'wye-valley-birth': {
    publisher: 'Wye Valley NHS Trust',
    title: 'Your baby at birth',
    address:
      'https://wyevalley.nhs.uk/visitors-and-patients/county-hospital-acute/a-z-departments/maternity/labour-and-birth/your-baby-at-birth.aspx',
  },
  'aap-skin-to-skin': {
    publisher: 'American Academy of Pediatrics',
    title: 'Safe sleep and skin-to-skin care in the neonatal period (2016)',
    address:
      'https://publications.aap.org/pediatrics/article/doi/10.1542/peds.2016-1889/52741/Safe-Sleep-and-Skin-to-Skin-Care-in-the-Neonatal',
  },
  'sussex-induction': {
    publisher: 'Sussex Local Maternity and Neonatal System (NHS)',
    title: 'Inducing labour',
    address: 'https://sussexlmns.org/labour-and-birth/inducing-labour/',
  },
  'guys-caesarean': {
    publisher: "Guy's and St Thomas' (NHS)",
    title: 'Recovering after your caesarean birth',
    address:
      'https://www.guysandstthomas.nhs.uk/health-information/planned-elective-caesarean-birth/recovering-after-your-caesarean-birth',
  },
  'nhs-caesarean-recovery': {
    publisher: 'NHS',
    title: 'Recovery from a caesarean section',
    address: 'https://www.nhs.uk/Conditions/Caesarean-section/Pages/Recovery.aspx',
  },
  'cdc-warning-signs': {
    publisher: 'CDC (USA)',
    title: 'Recognizing urgent pregnancy-related warning signs',
    address:
      'https://www.cdc.gov/hearher/resources/news-media/recognizing-urgent-warning-signs.html',
  },
  'kent-bleeding': {
    publisher: 'Kent and Medway Local Maternity and Neonatal System (NHS)',
    title: 'Post-birth bleeding',
    address: 'https://www.kentandmedwaylms.nhs.uk/after-birth/recovering-birth/post-birth-bleeding',
  },
  'nhs-wales-after-birth': {
    publisher: 'NHS 111 Wales',
    title: 'You after the birth',
    address: 'https://111.wales.nhs.uk/livewell/pregnancy/YouAfterTheBirth/',
  },
  'nhs-ill-baby': {
    publisher: 'NHS',
    title: 'Is your baby or toddler seriously ill?',
    address: 'https://www.nhs.uk/conditions/baby/health/is-your-baby-or-toddler-seriously-ill/',
  },
  'nhs-child-fever': {
    publisher: 'NHS',
    title: 'High temperature (fever) in children',
    address: 'https://www.nhs.uk/conditions/fever-in-children/',
    isUnopened: true,
  },
  'nhs-choking': {
    publisher: 'NHS',
    title: 'How to stop a child from choking',
    address:
      'https://www.nhs.uk/baby/first-aid-and-safety/first-aid/how-to-stop-a-child-from-choking/',
    isUnopened: true,
  },
  'nhs-poisoning': {
    publisher: 'NHS',
    title: 'Poisoning',
    address: 'https://www.nhs.uk/conditions/poisoning/',
    isUnopened: true,
  },
  'nhs-burns': {
    publisher: 'NHS',
    title: 'Burns and scalds',
    address: 'https://www.nhs.uk/conditions/burns-and-scalds/',
    isUnopened: true,
  },
  'nhs-head-injury': {
    publisher: 'NHS',
    title: 'Head injury and concussion',
    address: 'https://www.nhs.uk/conditions/head-injury-and-concussion/',
    isUnopened: true,
  },
  'nhs-vomiting': {
    publisher: 'NHS',
    title: 'Diarrhoea and vomiting',
    address: 'https://www.nhs.uk/conditions/diarrhoea-and-vomiting/',
    isUnopened: true,
  },
  'frimley-child-fever': {
    publisher: 'Frimley Healthier Together (NHS)',
    title: 'Fever in children over 3 months of age',
    address:
      'https://frimley-healthiertogether.nhs.uk/parentscarers/worried-your-child-unwell/fever-high-temperature/fever-high-temperature-children-over-3-months-age',
  },
  'bristol-nights': {
    publisher: 'North Bristol NHS Trust',
    title: 'Safe sleeping and caring for your baby at night',
    address:
      'https://www.nbt.nhs.uk/maternity-services/feeding-your-baby/safe-sleeping-caring-your-baby-at-night',
  },
  'hse-safe-sleep': {
    publisher: 'HSE Ireland',
    title: 'Safe sleep for your baby',
    address:
      'https://www.hse.ie/eng/health/child/childsafety/child-safety---safe-sleep-for-your-baby.html',
  },
  'aap-safe-sleep': {
    publisher: 'American Academy of Pediatrics',
    title: 'Sleep-related infant deaths (2022)',
    address:
      'https://publications.aap.org/pediatrics/article/150/1/e2022057990/188304/Sleep-Related-Infant-Deaths-Updated-2022',
  },
  'uk-car-seats': {
    publisher: 'Government of the United Kingdom',
    title: 'Using a child car seat or booster seat',
    address: 'https://www.gov.uk/child-car-seats-the-rules/using-a-child-car-seat-or-booster-seat',
    isUnopened: true,
  },
  'brighton-crying': {
    publisher: 'Brighton and Sussex University Hospitals (NHS)',
    title: 'Coping with crying',
    address:
      'https://www.bsuh.nhs.uk/maternity/you-and-your-baby/support-at-home/coping-with-crying/',
  },
  'nct-nappies': {
    publisher: 'NCT',
    title: "What's in a nappy? (a copy)",
    address:
      'https://studylib.net/doc/8375073/what-s-in-a-nappy%3F-how-to-know-your-baby-is-feeding-well',
  },
  'awhonn-cord': {
    publisher: 'Healthy Mom&Baby (AWHONN, USA)',
    title: "How do I take care of my baby's umbilical cord?",
    address:
      'https://www.health4mom.org/ask-a-nurse/how-do-i-take-care-of-my-babys-umbilical-cord/',
  },
  'hse-neonatal-herpes': {
    publisher: 'HSE Ireland',
    title: 'Neonatal herpes',
    address: 'https://www2.hse.ie/conditions/neonatal-herpes',
  },
  'north-tees-jaundice': {
    publisher: 'North Tees and Hartlepool (NHS)',
    title: 'Neonatal jaundice',
    address: 'https://nth.nhs.uk/resources/neonatal-jaundice',
  },
  'leicestershire-jaundice': {
    publisher: 'Health for Under 5s (NHS Leicestershire)',
    title: 'Newborn jaundice',
    address: 'https://healthforunder5s.co.uk/sections/baby/newborn-jaundice',
  },
  'barking-breastfeeding': {
    publisher: 'Barking, Havering and Redbridge University Hospitals (NHS)',
    title: 'Breastfeeding',
    address: 'https://bhrhospitals.nhs.uk/breastfeeding-',
  },
  'nhs-wales-sore-nipples': {
    publisher: 'NHS 111 Wales',
    title: 'Help for sore nipples',
    address: 'https://111.wales.nhs.uk/livewell/pregnancy/sorenipples/',
  },
  'abm-mastitis': {
    publisher: 'Academy of Breastfeeding Medicine',
    title: 'The mastitis spectrum (2022)',
    address: 'https://www.liebertpub.com/doi/10.1089/bfm.2022.29207.kbm',
  },
  'nhs-making-a-feed': {
    publisher: 'NHS Start for Life',
    title: 'How to make up a feed',
    address:
      'https://www.nhs.uk/start-for-life/baby/feeding-your-baby/bottle-feeding/how-to-make-up-a-feed/',
  },
  'who-infant-feeding': {
    publisher: 'World Health Organization',
    title: 'Infant and young child feeding',
    address: 'https://www.who.int/news-room/fact-sheets/detail/infant-and-young-child-feeding',
    isUnopened: true,
  },
  'nhs-honey': {
    publisher: 'NHS',
    title: 'Foods to avoid giving babies and young children',
    address:
      'https://www.nhs.uk/conditions/baby/weaning-and-feeding/foods-to-avoid-giving-babies-and-young-children/',
    isUnopened: true,
  },
  'luton-sleeping': {
    publisher: "NHS Bedfordshire and Luton Children's Health",
    title: 'Infant sleeping',
    address: 'https://bedslutonchildrenshealth.nhs.uk/sleep/infant-sleeping',
  },
  'surrey-pelvic-floor': {
    publisher: 'Surrey and Sussex Healthcare (NHS)',
    title: 'Pelvic floor exercises',
    address:
      'https://surreyandsussex.nhs.uk/our-services/womens-services/maternity-services/your-pregnancy-journey/pelvic-floor-exercises',
  },
  'hse-weak-pelvic-floor': {
    publisher: 'HSE Ireland',
    title: 'If your pelvic floor is weak (2018)',
    address:
      'https://www2.hse.ie/wellbeing/child-health/pelvic-floor-muscle-exercises/if-your-pelvic-floor-is-weak.html',
  },
  'borders-prolapse': {
    publisher: 'NHS Scotland, Right Decisions',
    title: 'Pelvic organ prolapse',
    address:
      'https://www.rightdecisions.scot.nhs.uk/borders-ref-help-toolkit/gynaecology/pelvic-organ-prolapse',
  },
  'royal-free-cauda-equina': {
    publisher: 'Royal Free London (NHS)',
    title: 'Cauda equina syndrome',
    address:
      'https://royalfree.nhs.uk/patients-and-visitors/patient-information-leaflets/cauda-equina-syndrome',
  },
  'goom-running': {
    publisher: 'Goom, Donnelly and Brockwell',
    title: 'Returning to running postnatal (2019)',
    address:
      'https://www.researchgate.net/publication/335928424_Returning_to_running_postnatal_-_guidelines_for_medical_health_and_fitness_professionals_managing_this_population',
  },
  'nhs-iron': {
    publisher: 'NHS',
    title: 'Vitamins and minerals',
    address:
      'http://www.amazingbreastmilk.nhs.uk/home-2/thefacts/antenatal/diet-vitamins/vitamins/',
  },
  'nhs-sex-and-contraception': {
    publisher: 'NHS Healthier Together',
    title: 'Sex and contraception',
    address:
      'https://www.what0-18.nhs.uk/after-you-have-had-your-baby-2/postnatal-information/sex-and-contraception',
  },
  'who-contraception': {
    publisher: 'World Health Organization',
    title: 'Contraception after a birth',
    address: 'https://www.ncbi.nlm.nih.gov/books/NBK579650/',
  },
  'nhs-pre-eclampsia': {
    publisher: 'NHS',
    title: 'Symptoms – Pre-eclampsia',
    address: 'https://www.nhs.uk/conditions/pre-eclampsia/symptoms/',
  },
  'nhs-morning-sickness': {
    publisher: 'NHS',
    title: 'Vomiting and morning sickness in pregnancy',
    address: 'https://www.nhs.uk/conditions/pregnancy-and-baby/morning-sickness-nausea/',
  },
  'nhs-pelvic-pain': {
    publisher: 'NHS',
    title: 'Pelvic pain in pregnancy',
    address: 'https://www.nhs.uk/pregnancy/related-conditions/common-symptoms/pelvic-pain/',
  },
  'nhs-itching': {
    publisher: 'NHS',
    title: 'Itching and intrahepatic cholestasis of pregnancy',
    address:
      'https://www.nhs.uk/pregnancy/related-conditions/complications/itching-and-intrahepatic-cholestasis/',
  },
  'nhs-wales-food': {
    publisher: 'NHS 111 Wales',
    title: 'Foods to avoid',
    address: 'https://111.wales.nhs.uk/livewell/pregnancy/foodstoavoidhw',
  },
  'baltic-fish': {
    publisher: 'Livsmedelsverket, quoted by the Pelagic Foundation',
    title: 'Är det farligt att äta fisk från Östersjön?',
    address: 'https://pelagicfoundation.se/helpie_faq/ar-det-farligt-att-ata-fisk-fran-ostersjon/',
  },
  'nhs-medicines': {
    publisher: 'NHS',
    title: 'Medicines in pregnancy',
    address: 'https://www.nhs.uk/conditions/pregnancy-and-baby/medicines-in-pregnancy/',
  },
  'nhs-codeine': {
    publisher: 'NHS',
    title: 'Pregnancy, breastfeeding and fertility while taking codeine',
    address:
      'https://www.nhs.uk/medicines/codeine/pregnancy-breastfeeding-and-fertility-while-taking-codeine/',
    isUnopened: true,
  },
  'uktis-isotretinoin': {
    publisher: 'UK Teratology Information Service',
    title: 'Isotretinoin tablets (2018)',
    address: 'https://medicinesinpregnancy.org/Medicine--pregnancy/Isotretinoin-tablets/',
  },
  'wales-valproate': {
    publisher: 'Hywel Dda University Health Board (NHS Wales)',
    title: 'Sodium valproate and valproic acid',
    address:
      'https://hduhb.nhs.wales/healthcare/services-and-teams/maternity-services1/planning-a-pregnancy/services-for-pre-existing-health-conditions/pre-existing-condition-epilepsy/sodium-valproate-and-valproic-acid',
  },
  'frimley-exercise': {
    publisher: 'Frimley Health and Care (NHS)',
    title: 'Exercise in pregnancy',
    address:
      'https://www.frimleyhealthandcare.org.uk/maternity/your-pregnancy/exercise-in-pregnancy/',
  },
  'leeds-alcohol': {
    publisher: 'Forward Leeds',
    title: 'Alcohol and pregnancy guidelines',
    address:
      'https://www.forwardleeds.co.uk/health-campaigns/no-thanks-im-pregnant/alcohol-and-pregnancy-guidelines/',
  },
  'nhs-breastfeeding-alcohol': {
    publisher: 'NHS',
    title: 'Breastfeeding and drinking alcohol',
    address:
      'https://www.nhs.uk/conditions/baby/breastfeeding-and-bottle-feeding/breastfeeding-and-lifestyle/alcohol/',
    isUnopened: true,
  },
  'tommys-smoking': {
    publisher: "Tommy's",
    title: 'Get help to stop smoking',
    address:
      'https://www.tommys.org/pregnancy-information/im-pregnant/smoking-and-pregnancy/get-help-stop-smoking',
  },
  'warwickshire-smoking': {
    publisher: 'Quit4Good, Warwickshire',
    title: 'Cutting down',
    address: 'https://quit4good.warwickshire.gov.uk/frequently-asked-questions/cutting/1',
  },
  'app-psychosis': {
    publisher: 'Action on Postpartum Psychosis',
    title: 'Postpartum psychosis',
    address: 'https://www.app-network.org/postpartum-psychosis/',
  },
  'east-midlands-red-flags': {
    publisher: 'East Midlands Alliance (NHS)',
    title: 'Recognising red flags: maternal mental health',
    address: 'https://www.eastmidlandsalliance.org.uk/latest-updates/ema-news-red-flags-mbus-12856',
  },
  'psychiatrists-ocd': {
    publisher: 'Royal College of Psychiatrists',
    title: 'Perinatal OCD (2021)',
    address: 'https://www.rcpsych.ac.uk/mental-health/problems-disorders/perinatal-ocd',
  },
  'chelsea-birth-trauma': {
    publisher: 'Chelsea and Westminster Hospital (NHS)',
    title: 'Support options for birth trauma',
    address:
      'https://chelwest.nhs.uk/your-visit/patient-leaflets/womens-services/support-options-for-birth-trauma',
  },
  'leeds-milk-after-loss': {
    publisher: 'Leeds Teaching Hospitals (NHS)',
    title: 'Breast milk after a loss',
    address: 'https://leedsth.nhs.uk/?p=42105',
  },
  'mental-health-alliance': {
    publisher: 'Maternal Mental Health Alliance',
    title: 'If you are concerned that you or a loved one are unwell (2023)',
    address:
      'https://maternalmentalhealthalliance.org/resources/mums-and-families/covid-19-looking-after-your-mental-health-during-pregnancy-and-after-birth/covid-19-guidance-if-you-are-concerned-that-you-or-a-loved-one-are-unwell-with-a-maternal-mental-health-problem/',
  },
  'nhs-domestic-abuse': {
    publisher: 'NHS',
    title: 'Domestic abuse in pregnancy',
    address: 'https://www.nhs.uk/pregnancy/support/domestic-abuse-in-pregnancy/',
  },
  'ifas-strangulation': {
    publisher: 'Institute for Addressing Strangulation (UK)',
    title: 'Non-fatal strangulation',
    address: 'https://ifas.org.uk/',
    isUnopened: true,
  },
  'nhs-sexual-assault': {
    publisher: 'NHS',
    title: 'Help after rape and sexual assault',
    address: 'https://www.nhs.uk/live-well/sexual-health/help-after-rape-and-sexual-assault/',
    isUnopened: true,
  },
  'bbc-silent-calls': {
    publisher: 'BBC',
    title: 'How silent calls to 999 work',
    address: 'https://www.bbc.co.uk/newsround/47851202',
  },
  'hse-cold-sores': {
    publisher: 'HSE Ireland',
    title: 'Newborn babies – Cold sores',
    address:
      'https://www2.hse.ie/conditions/child-health/cold-sores-babies-and-children/cold-sores-and-newborn-babies.html',
  },
  'midwifery-fathers': {
    publisher: 'British Journal of Midwifery',
    title: "Fathers' perinatal mental health",
    address:
      'https://britishjournalofmidwifery.com/content/comment/fathers-perinatal-mental-health',
  },
  'eu-bank-accounts': {
    publisher: 'European Union',
    title: 'Bank accounts in the EU (2017)',
    address:
      'https://europa.eu/youreurope/citizens/consumers/financial-products-and-services/bank-accounts-eu/index_en.htm',
  },
  'ilo-maternity': {
    publisher: 'International Labour Organization',
    title: 'Maternity Protection Convention (2000, a copy)',
    address: 'https://healthydoc.waba.org.my/women/doc45.html',
  },
  'cornwall-economic-abuse': {
    publisher: "West Cornwall Women's Aid",
    title: 'Economic abuse',
    address: 'https://wcwaid.co.uk/info-advice/domestic-abuse/economic-abuse/',
  },
} as const satisfies Readonly<Record<string, Source>>;

/**
 * The exact keys, kept because `satisfies` checks each entry against `Source` without widening the
 * object to a record of strings. A sign that cites 'nhs-burns' compiles, and one that cites
 * 'nhs-burn' doesn't. A key that is renamed or removed therefore shows up at once wherever this
 * type is used, while a changed title or address doesn't touch the citations. Pages marked
 * `isUnopened` belong to the union like the rest: 'is choking' cites 'nhs-choking', which bears
 * that mark. Whoever wants only pages that have been read has to look at the entry itself.
 */
export type SourceId = keyof typeof sources;
