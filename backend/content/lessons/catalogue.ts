import type { BrandKey } from '../../../platform/constants/brands.ts';

/** More courses: what they are called, and by whom. Their texts come from their category. */
export const topics: [name: string, category: string, topic: string, brand: BrandKey][] = [
  ['Foundation Matching in Shop Light', 'Artistry', 'Colour', 'Lumeth'],
  ['Ingredients Everybody Asks About', 'Skin science', 'Ingredients', 'Kelvara'],
  ['The Five Minute Face', 'Artistry', 'Colour', 'ZAQ'],
  ['Gifts Under Pressure', 'Selling skills', 'Seasonal', 'Solenne'],
  ['Listening for the Real Question', 'Selling skills', 'Service', 'ZAQ'],
  ['Sun Care All Year Round', 'Skin science', 'Skin', 'Orvex'],
  ['Brushes: Which, Why and How to Wash Them', 'Product knowledge', 'Colour', 'Forgeline'],
  ['Sensitive Skin, Calm Advice', 'Skin science', 'Skin', 'Curaline'],
  ['Smoky Eyes Without the Smoke', 'Artistry', 'Colour', 'Shimmerly'],
  ['Perfume for People Who Wear None', 'Fragrance school', 'Scent', 'Alembra'],
  ['The Scalp Conversation', 'Service', 'Skin', 'Rootwell'],
  ['Refill, Reuse, Return', 'Product knowledge', 'Sustainability', 'ZAQ'],
  ['Layering Scents', 'Fragrance school', 'Scent', 'Castellor'],
  ['Hand Massage in Three Minutes', 'Service', 'Service', 'Ardenvale'],
  ['Grooming Advice for Men', 'Selling skills', 'Skin', 'VantoQuillon'],
  ['Powder Without the Cake', 'Artistry', 'Colour', 'Velquist'],
  ['Oils, and Who Loves Them', 'Product knowledge', 'Ingredients', 'Orsolan'],
  ['Serving Two Clients at Once', 'Service', 'Service', 'ZAQ'],
  ['Reading an Ingredient List', 'Skin science', 'Ingredients', 'Plainfold'],
  ['Nails in Seven Days', 'Artistry', 'Colour', 'Pintrove'],
  ['Candles: Wicks, Wax and Wonder', 'Fragrance school', 'Scent', 'Marrowind'],
  ['A Routine in Two Minutes', 'Selling skills', 'Skin', 'Brevane'],
  ['Travellers at the Counter', 'Service', 'Service', 'UlvoZevuriv'],
  ['Holiday Looks', 'Artistry', 'Seasonal', 'Duovisa'],
  ['Sea Minerals Explained', 'Skin science', 'Ingredients', 'Navarine'],
  ['Curls, Coils and Care', 'Product knowledge', 'Skin', 'Tamsel'],
  ['Red Lips, Three Sisters', 'Product knowledge', 'Colour', 'Sorelle'],
  ['Your First Week', 'Service', 'Service', 'ZAQ'],
];

/** Brands that have a course about themselves. */
export const introduced: BrandKey[] = [
  'ZAQ',
  'Solvane',
  'Tessaly',
  'VantoQuillon',
  'Sorelle',
  'Lumeth',
  'Kelvara',
  'Marrowind',
  'Tamsel',
  'Brevane',
  'Pintrove',
  'Orvex',
  'Duovisa',
  'Shimmerly',
  'Castellor',
];

type Pattern = { picture: string; description: string; highlights: string[]; modules: [name: string, idea: string][] };

export const patterns: Record<string, Pattern> = {
  'Product knowledge': {
    picture: 'scenes/podium-blush.jpg',
    description: 'Know it, feel it, explain it: what is inside, whom it suits and the **one sentence** that makes it stick.',
    highlights: ['What makes it different', 'Whom it suits, and whom it doesn’t', 'The sentence to remember'],
    modules: [
      ['What it is', 'Touch it, smell it, put it on. Knowledge begins in the fingers.'],
      ['Whom it suits', 'Think of three clients of the last week. Which of them would have liked it?'],
      ['Say it in one sentence', 'If you need two sentences, you are still searching. Go on.'],
    ],
  },
  'Selling skills': {
    picture: 'scenes/counter-evening.jpg',
    description: 'Good advice sells by itself. Here is how to find out **what somebody really needs**, and how to show it.',
    highlights: ['Questions that open doors', 'Two offers instead of ten', 'A clear, friendly close'],
    modules: [
      ['Ask', 'Open questions begin with what, how and when.'],
      ['Offer', 'Two products side by side make a choice. Ten make a headache.'],
      ['Close', 'Say what you would do, and be quiet.'],
    ],
  },
  Artistry: {
    picture: 'scenes/vanity-mirror.jpg',
    description: 'A technique to practise on yourself today and on a client tomorrow. **Watch, try, teach.**',
    highlights: ['The technique, step by step', 'The three most common mistakes', 'How to teach it to a client'],
    modules: [
      ['Watch', 'Look at where the light falls. Colour follows light.'],
      ['Try', 'Do one half of the face, then compare.'],
      ['Teach', 'Put the brush in your client’s hand. What they have done once, they can do at home.'],
    ],
  },
  'Skin science': {
    picture: 'textures/cream-swirl.jpg',
    description: 'What happens in skin, in words that **fit on a sample card**.',
    highlights: ['The science in three pictures', 'What studies show, and what they don’t', 'Answers to difficult questions'],
    modules: [
      ['The picture', 'A good picture explains more than a long word.'],
      ['The proof', 'Ask how many people took part, and for how long.'],
      ['The answer', '“I don’t know, but I will find out” is a strong answer.'],
    ],
  },
  Service: {
    picture: 'scenes/training-room.jpg',
    description: 'Small gestures, done every time. That is what people **tell their friends** about.',
    highlights: ['Gestures that cost nothing', 'Staying calm when it gets full', 'Turning a wait into a moment'],
    modules: [
      ['Notice', 'See who came in while you were talking.'],
      ['Care', 'A chair, a glass of water, a mirror at the right height.'],
      ['Remember', 'One detail, kept until the next visit.'],
    ],
  },
  'Fragrance school': {
    picture: 'scenes/garden-steps.jpg',
    description: 'Train your nose and your words. Both get better **with every blotter**.',
    highlights: ['A vocabulary of your own', 'How a scent changes over the hours', 'Finding a match in three steps'],
    modules: [
      ['Smell', 'Breathe in shortly, three times. Long breaths tire the nose.'],
      ['Describe', 'Say a colour, a place and a time of day.'],
      ['Match', 'Begin with a perfume they loved and stay in its family.'],
    ],
  },
};

export type PathSeed = {
  name: string;
  description: string;
  courses: string[];
  extras: ('film' | 'guide')[];
  isOrdered?: boolean;
  picture: string;
};

/** Courses in an order that makes sense, with a film or a guide in between. */
export const paths: PathSeed[] = [
  {
    name: 'From Hello to See You Soon',
    description:
      'The whole arc of a visit in four steps: **greet, understand, show, follow up**. Take it at your own pace. Most people need two weeks, and use it from the first day.',
    courses: ['The First Hello', 'Finding the Right Red', 'The Second Visit'],
    extras: ['film', 'guide'],
    picture: 'scenes/counter.jpg',
  },
  {
    name: 'Skin Advisor',
    description: 'Become the colleague whom everyone asks about skin. Four courses, a film and a guide for your pocket.',
    courses: ['Skin, Day and Night', 'Ingredients Everybody Asks About', 'Sensitive Skin, Calm Advice', 'Sun Care All Year Round'],
    extras: ['film', 'guide'],
    isOrdered: true,
    picture: 'scenes/spa-stones.jpg',
  },
  {
    name: 'Colour Artist',
    description: 'Red lips, even skin, bright eyes: the three looks that **clients ask for most**.',
    courses: ['Finding the Right Red', 'Foundation Matching in Shop Light', 'Smoky Eyes Without the Smoke'],
    extras: ['film'],
    picture: 'scenes/podium-arches.jpg',
  },
  {
    name: 'A Nose for Perfume',
    description: 'Learn the families, then the stories, and at last the art of wearing two at once.',
    courses: ['Telling Scent Stories', 'Perfume for People Who Wear None', 'Layering Scents'],
    extras: ['guide'],
    picture: 'scenes/fragrance-bar.jpg',
  },
  {
    name: 'Ready for the Holidays',
    description: 'Gifts, looks and a cool head for the busiest weeks of the year.',
    courses: ['Gifts Under Pressure', 'Holiday Looks', 'Serving Two Clients at Once'],
    extras: ['film'],
    picture: 'scenes/gift-table.jpg',
  },
  {
    name: 'Welcome to the Team',
    description: 'Everything for your first month, in the order in which you will need it.',
    courses: ['Your First Week', 'Meet Zaq', 'The First Hello'],
    extras: ['guide'],
    picture: 'scenes/training-room.jpg',
  },
  {
    name: 'Hair from Root to Tip',
    description: 'Scalp first, then length, then curls.',
    courses: ['The Scalp Conversation', 'Meet Tamsel', 'Curls, Coils and Care'],
    extras: [],
    picture: 'textures/silk-folds.jpg',
  },
  {
    name: 'Beautiful and Responsible',
    description: 'Honest answers about packaging, ingredients and what happens to an empty jar.',
    courses: ['Refill, Reuse, Return', 'Reading an Ingredient List'],
    extras: ['guide'],
    picture: 'scenes/window-light.jpg',
  },
  {
    name: 'Hands and Nails',
    description: 'The two places where everybody has time for you.',
    courses: ['Hand Massage in Three Minutes', 'Nails in Seven Days'],
    extras: ['film'],
    picture: 'textures/pearls.jpg',
  },
  {
    name: 'Advice for Men',
    description: 'Short routines, plain words.',
    courses: ['Grooming Advice for Men', 'A Routine in Two Minutes', 'Meet Vanto Quillon'],
    extras: [],
    picture: 'scenes/podium-blush.jpg',
  },
  {
    name: 'Tools of the Trade',
    description: 'Brushes, powders and oils, and what each of them is really for.',
    courses: ['Brushes: Which, Why and How to Wash Them', 'Powder Without the Cake', 'Oils, and Who Loves Them'],
    extras: [],
    picture: 'textures/powder-shades.jpg',
  },
  {
    name: 'Guests from Everywhere',
    description: 'For airports, city centres and every counter where languages meet.',
    courses: ['Travellers at the Counter', 'Listening for the Real Question'],
    extras: ['film'],
    picture: 'scenes/event-stage.jpg',
  },
];
