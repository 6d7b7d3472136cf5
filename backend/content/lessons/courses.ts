import type { BrandKey } from '../../../platform/constants/brands.ts';
import type { BadgeKey } from './badges.ts';

export type ModuleSeed = { name: string; slides: string[] };

export type CourseSeed = {
  name: string;
  subtitle?: string;
  brand?: BrandKey;
  category: string;
  topic: string;
  picture: string;
  minutes: number;
  description: string;
  highlights: string[];
  modules: ModuleSeed[];
  /** The modules open one after the other. */
  isOrdered?: boolean;
  /** Names of the courses that must be completed first. */
  after?: string[];
  /** How many modules everyone has behind them when they first sign in. */
  done?: number;
  importance?: string;
  badge?: BadgeKey;
};

/** The courses that people see first. */
export const courses: CourseSeed[] = [
  {
    name: 'The First Hello',
    subtitle: 'Thirty seconds that decide the rest',
    brand: 'ZAQ',
    category: 'Selling skills',
    topic: 'Service',
    picture: 'scenes/counter.jpg',
    minutes: 25,
    description:
      'Nobody comes to a counter to be sold to. They come to be **seen**. In this course you learn to open a conversation without “Can I help you?”, to read the first signals, and to leave people room to look around.',
    highlights: [
      'Three openings that never sound rehearsed',
      'What hands, bags and eyes tell you',
      'How to step back without walking away',
      'What to say to somebody who is in a hurry',
    ],
    modules: [
      {
        name: 'Before you speak',
        slides: [
          'Look up. A glance and a nod within ten seconds say: I have seen you, take your time.',
          'Stand beside the counter, not behind it. Furniture between two people makes strangers of them.',
          'Notice one true thing: a scarf, a colour, a product in the hand. It will be your first sentence.',
        ],
      },
      {
        name: 'Three openings that work',
        slides: [
          'The observation: “That shade is from the new range. It looks quite different on skin.”',
          'The invitation: “I’m just mixing two reds. Which one do you like better?”',
          'The gift: “You have found the one that I wear myself.” Then pause, and let them answer.',
        ],
      },
      {
        name: 'Reading the answer',
        slides: [
          '“Just looking” is an answer, not a refusal. Say where you are, and go there.',
          'A question about price is often a question about worth. Tell what the product does first.',
          'Who touches a tester twice wants to try it. Offer a mirror.',
        ],
      },
      {
        name: 'When time is short',
        slides: [
          'Ask one question only: “Is it for you, or for somebody else?”',
          'Offer two products, never five.',
          'Write the name on a card. People in a hurry come back when they know what to ask for.',
        ],
      },
      {
        name: 'Your own way',
        slides: [
          'Choose the opening that sounds most like you.',
          'Try it on ten people today and count the smiles, not the sales.',
          'Tell a colleague what you found. You will remember it twice as well.',
        ],
      },
    ],
    done: 2,
    importance: 'Must know',
    badge: 'first-steps',
  },
  {
    name: 'Finding the Right Red',
    subtitle: 'Undertones, courage and a good mirror',
    brand: 'ZAQ',
    category: 'Artistry',
    topic: 'Colour',
    picture: 'textures/lipstick-swatches.jpg',
    minutes: 18,
    description:
      'Everybody can wear red. The question is **which**. Learn to see undertones in shop light, to narrow eighteen shades down to two, and to let your client fall in love with the second.',
    highlights: ['Undertones in one minute', 'From eighteen shades to two', 'The safe one and the brave one', 'Making it last past lunch'],
    modules: [
      {
        name: 'What undertone means',
        slides: [
          'Skin has a surface colour and a temperature beneath it. The temperature decides.',
          'Hold silver and gold to the wrist. One of them makes the skin look rested.',
          'No clear winner? Then both work, and your client is lucky.',
        ],
      },
      {
        name: 'Two shades on the table',
        slides: [
          'Put the safe shade on first, so that trust can grow.',
          'Leave the brave one open beside it. Curiosity does the rest.',
          'Ask how it feels before you ask how it looks.',
        ],
      },
      {
        name: 'Red that stays',
        slides: [
          'Line, fill, blot, repeat.',
          'A touch of powder through a tissue adds two hours.',
          'Show how to renew it without a mirror.',
        ],
      },
    ],
    importance: 'New',
    badge: 'colour-artist',
  },
  {
    name: 'Skin, Day and Night',
    subtitle: 'Why the same face needs two routines',
    brand: 'Solvane',
    category: 'Skin science',
    topic: 'Skin',
    picture: 'textures/gel-drops.jpg',
    minutes: 32,
    description:
      'By day skin defends itself, by night it repairs. Once you can explain that in **two sentences**, you can explain every routine at the counter. This course gives you the sentences, and the science behind them.',
    highlights: [
      'The barrier, without the jargon',
      'What belongs in a morning',
      'What only works at night',
      'Four questions for every skin',
    ],
    modules: [
      {
        name: 'The wall and the weather',
        slides: [
          'Picture a brick wall. The bricks are cells, the mortar is made of lipids.',
          'Washing, wind and heating carry mortar away.',
          'Care does not build a new wall. It brings mortar.',
        ],
      },
      {
        name: 'Morning: defend',
        slides: [
          'Cleanse softly, moisten, protect.',
          'Sun protection is the last step, every day of the year.',
          'Three products are enough to begin with.',
        ],
      },
      {
        name: 'Night: repair',
        slides: [
          'Skin is warmer at night, and takes in more.',
          'Rich textures belong here, where nobody has to put foundation on top.',
          'Strong ingredients: start with two nights a week.',
        ],
      },
      {
        name: 'Four questions',
        slides: [
          'How does your skin feel an hour after washing?',
          'What do you do on a lazy evening?',
          'What did you stop using, and why? And what would you like to see in the mirror in a month?',
        ],
      },
    ],
    isOrdered: true,
    done: 1,
    badge: 'skincare-expert',
  },
  {
    name: 'Telling Scent Stories',
    subtitle: 'Words for what nobody can see',
    brand: 'Tessaly',
    category: 'Fragrance school',
    topic: 'Scent',
    picture: 'scenes/fragrance-bar.jpg',
    minutes: 20,
    description:
      'Top, heart and base notes are useful words for us, and empty ones for most clients. Learn to speak of perfume in **places, seasons and people** instead.',
    highlights: ['Five families, five pictures', 'Never more than three scents at once', 'From “too strong” to “tell me more”'],
    modules: [
      {
        name: 'Five families, five places',
        slides: [
          'Citrus is a kitchen window in June.',
          'Woody is a library after rain.',
          'Amber is a wool coat that somebody left for you.',
        ],
      },
      {
        name: 'The order of three',
        slides: [
          'Begin with the lightest.',
          'Always ask which memory comes up.',
          'After three scents the nose needs air, and so does the conversation.',
        ],
      },
    ],
    done: 2,
    badge: 'fragrance-nose',
  },
  {
    name: 'The Second Visit',
    subtitle: 'How clients become regulars',
    brand: 'ZAQ',
    category: 'Service',
    topic: 'Service',
    picture: 'scenes/gift-table.jpg',
    minutes: 22,
    description:
      'The most valuable sentence at the counter is said at the end: the one that gives somebody **a reason to come back**. Build on the first hello, keep notes that help, and write messages that people like to get.',
    highlights: ['Notes that help, and notes that don’t', 'A message after three weeks', 'Solving a complaint in three steps'],
    modules: [
      {
        name: 'A good goodbye',
        slides: [
          'Repeat what you chose together, and why.',
          'Name the next step: “When the serum is half empty, let us look again.”',
          'Use the name, once.',
        ],
      },
      {
        name: 'Notes that help',
        slides: [
          'Write down the shade, the skin and one thing they told you.',
          'Leave out what you would not read aloud to them.',
          'Ask before you write.',
        ],
      },
      {
        name: 'When something went wrong',
        slides: ['Thank them for coming back with it.', 'Solve it first, explain later.', 'Call after a week. Hardly anyone does.'],
      },
    ],
    after: ['The First Hello'],
    badge: 'service-star',
  },
];
