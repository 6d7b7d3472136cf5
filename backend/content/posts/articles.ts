/*
 * Supplies the texts from which posts/index.ts makes articles and videos; nothing here computes
 * more than a title. The eight written articles go in as they are, while each of the twelve
 * subjects is combined with each of the six angles, which gives 72 more. Films become videos
 * twice, the second time as a part two. Ids, dates and several variations follow from an entry's
 * position, so adding or moving an entry changes the posts after it, too.
 */
import type { BrandKey } from '../../../platform/constants/brands.ts';
import type { Film } from '../media.ts';

/**
 * What one article needs before it has an id or a date. The three texts become separate
 * paragraphs, in the order opening, aside, closing, with a separator before the last. A footnote
 * mark and its note therefore belong in the same text, as in the openings below.
 */
export type ArticleSeed = {
  /**
   * Not a key: the article's id comes from its position, so a new name keeps the id. The first
   * written article is 3001 whatever it is called.
   */
  name: string;
  /**
   * Serves a second time as the caption of the gallery picture. As a captioned picture has the
   * caption in its id, the ceramides article gets 'textures/cream-swirl.jpg Because somebody will
   * ask you today', apart from the preview, whose id is the path alone. Editing a subtitle thus
   * changes that picture's id as well.
   */
  subtitle: string;
  /**
   * Has to be a key of BrandUUID. It may be missing, as in the unfinished draft; the written
   * articles name theirs, and those told from subjects get one by calculation.
   */
  brand?: BrandKey;
  /**
   * Decides alone between the targets: true puts the article under 'Trends', false or missing
   * under 'News', never both. The category has no say in it, so an entry of the category 'Trends'
   * without this flag would land in 'News'. Set the two together, as the entries below do.
   */
  isTrend?: boolean;
  /**
   * Handed to term under 'articleCategory'. The type accepts any string, so the type check won't
   * notice a misspelt category. For the articles told from subjects it comes from the angle, which
   * puts twelve neighbours in one category.
   */
  category: string;
  /**
   * Handed to term under 'topics', with no check of the spelling by the type either. A subject
   * keeps its topic through all angles, so 'Why Rose Never Leaves' yields six articles under
   * 'Ingredients'.
   */
  topic: string;
  /**
   * A path within `backend/files`, ending in .jpg. Under scenes/ and textures/ the small sizes
   * point to a second file, so 'scenes/counter-evening.jpg' also needs
   * 'scenes/counter-evening-card.jpg'. Pictures under products/ use the one file for each size.
   * The same path serves for the preview and for the gallery.
   */
  picture: string;
  /** Markdown. */
  opening: string;
  /** Beside a picture. */
  aside: string;
  /**
   * Markdown as well. A heading is optional: some entries have just a sentence or two here.
   */
  closing: string;
};

/** The articles that people see first. */
export const written: ArticleSeed[] = [
  {
    name: 'The Counter That Never Sells',
    subtitle: 'In Lyon, a small team stopped counting sales, and sold more',
    brand: 'ZAQ',
    category: 'Behind the scenes',
    topic: 'Service',
    picture: 'scenes/counter-evening.jpg',
    opening:
      '## One chair, no clock\n\nWhen Inès took over the counter, the first thing she bought was a chair. *“People stand all day. If somebody sits down, they stay. If they stay, they talk.”*\n\nThe second thing was a rule: for one month, nobody would look at the day’s figures before closing time.[^1]\n\n- Week one felt strange.\n- Week two felt quiet.\n- In week three the first clients came back **with friends**.\n\n[^1]: The team kept its usual targets. It only stopped reading them aloud.',
    aside:
      '### What they do instead\n\nEvery morning the team shares **one conversation** from the day before. Not the biggest sale, but the best question.\n\n> “Who is the last person you gave lipstick to?”',
    closing:
      '## Try it for a day\n\n1. Put the list away until noon.\n2. Ask one question that has nothing to do with products.\n3. Write down the answer, and tell a colleague.',
  },
  {
    name: 'Soft Red Is Back',
    subtitle: 'Blurred edges, bitten centre: the lip of the season in four steps',
    brand: 'ZAQ',
    isTrend: true,
    category: 'Trends',
    topic: 'Colour',
    picture: 'textures/lipstick-swatches.jpg',
    opening:
      '## Less line, more life\n\nThe sharp lip had a long run. This season, red looks as if somebody had **eaten cherries** an hour ago.\n\nIt suits everyone, forgives a lot and takes forty seconds.[^1]\n\n[^1]: Measured at the counter with a kitchen timer, on eleven brave colleagues.',
    aside:
      '### How to\n\n1. Balm first, then blot.\n2. Dab colour in the middle.\n3. Pull it outwards with a fingertip.\n4. Leave the edge alone.',
    closing: '## What to say\n\n“It’s the red for people who think that red is not for them.”',
  },
  {
    name: 'Five Answers About Ceramides',
    subtitle: 'Because somebody will ask you today',
    brand: 'Kelvara',
    category: 'How to',
    topic: 'Ingredients',
    picture: 'textures/cream-swirl.jpg',
    opening:
      '## 1. What are they?\n\nFats that skin makes itself. They sit between the cells like **mortar between bricks**.\n\n## 2. Who needs them?\n\nEveryone whose skin feels tight an hour after washing.[^1]\n\n[^1]: About one client in three, if you ask. Hardly anyone, if you don’t.',
    aside:
      '## 3. Morning or night?\n\nBoth. If it has to be one: **night**.\n\n## 4. Do they go with vitamin C?\n\nYes, they get along with everybody.',
    closing:
      '## 5. How long until I see something?\n\nSkin feels better the same day and looks better after **two weeks**. Say so, and write the date on the sample card.',
  },
  {
    name: 'Perfume Moves to the Kitchen',
    subtitle: 'Tomato leaf, basil, a pinch of salt: scents that smell of lunch outdoors',
    brand: 'Tessaly',
    isTrend: true,
    category: 'Trends',
    topic: 'Scent',
    picture: 'scenes/garden-steps.jpg',
    opening:
      '## From cake to herbs\n\nAfter years of vanilla, noses want something **green and a little salty**. Perfumers reach for tomato leaf, fig and sea air.\n\nIt is easy to explain: everyone has brushed past a tomato plant.',
    aside: '### Three ways in\n\n- *Shy*: a cologne with basil\n- *Curious*: fig leaf over warm wood\n- *All in*: sea salt and smoke',
    closing: 'Offer a blotter **and a story**: “This one is the moment before lunch is ready.”',
  },
  {
    name: 'A Refill Station, Built in a Weekend',
    subtitle: 'What it cost, what went wrong, and why they would do it again',
    brand: 'ZAQ',
    category: 'News',
    topic: 'Sustainability',
    picture: 'scenes/podium-arches.jpg',
    opening:
      '## Saturday, 7 a.m.\n\nTwo colleagues, a shelf, forty empty cases and **very strong coffee**. By Sunday evening the Bristol counter had a refill station.\n\nIn the first month one lipstick in five was a refill.[^1]\n\n[^1]: Counted by hand, and then once more, because nobody believed it.',
    aside: '### Good to know\n\n- Label everything twice.\n- Keep a bin for old caps.\n- Say thank you for **every** case that comes back.',
    closing: '## Want one?\n\nYour store manual has the plan, down to the last screw.',
  },
  {
    name: 'Skin That Looks Like Skin',
    subtitle: 'Coverage goes where it is needed, and nowhere else',
    brand: 'Lumeth',
    isTrend: true,
    category: 'Trends',
    topic: 'Colour',
    picture: 'textures/foundation-swatches.jpg',
    opening: '## Spot, don’t paint\n\nThe freshest bases of the season leave **half of the face bare**. Freckles stay. Shadows go.',
    aside: '### The three spots\n\n1. Beside the nose\n2. Under the inner corner of the eye\n3. The chin',
    closing: 'Start with less than you think. It is easier to add than to take away.',
  },
  {
    name: 'Meet the Woman Who Names the Reds',
    subtitle: 'Encore, Matinée, Second Act: where do they come from?',
    brand: 'ZAQ',
    category: 'Behind the scenes',
    topic: 'Colour',
    picture: 'products/lipstick-trio.jpg',
    opening:
      '## A box of theatre tickets\n\nMaud keeps every ticket since 1987. When a new shade arrives, she wears it for a week, then goes through the box until **one evening fits the colour**.',
    aside:
      '> “A name has to be true at eight in the morning, too.”\n\nThat is why there is no *Femme Fatale* in the range, and never will be.',
    closing: '## Your turn\n\nWhich evening would your favourite red be? Tell us in the comments.',
  },
  {
    name: 'Quiet Nails, Loud Details',
    subtitle: 'One nail does the talking',
    brand: 'Pintrove',
    isTrend: true,
    category: 'Trends',
    topic: 'Colour',
    picture: 'products/nail-lacquer.jpg',
    opening:
      '## Nine plus one\n\nNine nails in one soft shade, and one in **cobalt, moss or plum**. It takes no talent, only a steady minute.',
    aside: '### Which finger?\n\nThe ring finger for elegance. The thumb for people who text.',
    closing: 'Show it on your own hand. It sells itself while you wrap something else.',
  },
];

/** Subjects for the articles further down: a title, what it is about, and a picture. */
export const subjects: [name: string, topic: string, picture: string, thought: string][] = [
  [
    'What Clients Ask in January',
    'Skin',
    'scenes/window-light.jpg',
    'Dry air makes new questions. Three answers are enough for most of them.',
  ],
  ['A Morning at the Fragrance Bar', 'Scent', 'scenes/fragrance-bar.jpg', 'Before ten, noses are fresh and people have time. Use both.'],
  ['The Sample That Comes Back', 'Service', 'scenes/counter.jpg', 'A sample with a name and a date on it returns as a person.'],
  ['Learning from the Quiet Colleague', 'Service', 'scenes/training-room.jpg', 'Those who say little often hear the most.'],
  ['Why Rose Never Leaves', 'Ingredients', 'textures/pearls.jpg', 'It calms, it comforts, and everyone has a memory of it.'],
  ['Windows That Stop People', 'Seasonal', 'scenes/podium-blush.jpg', 'One product, one colour, one light. More is noise.'],
  ['The Art of the Ribbon', 'Seasonal', 'scenes/gift-table.jpg', 'Cut it longer than you think, and fold the ends.'],
  ['Sun Care for Cloudy Cities', 'Skin', 'products/sun-cream.jpg', 'Light finds its way through clouds, and through windows.'],
  ['Small Jars, Big Conversations', 'Ingredients', 'products/night-balm.jpg', 'The smaller the jar, the longer the story.'],
  ['Colour for People in Glasses', 'Colour', 'products/eyeshadow-palette.jpg', 'Frames are make-up, too. Work with them.'],
  ['How to Store Perfume', 'Scent', 'products/perfume-amber.jpg', 'Cool, dark and far from the bathroom.'],
  [
    'The Empty Jar Project',
    'Sustainability',
    'textures/silk-folds.jpg',
    'Four hundred jars came back in a month. Here is what became of them.',
  ],
];

/** The ways in which a subject is told; together they make many articles out of few subjects. */
export const angles: { title: (name: string) => string; subtitle: string; category: string; isTrend?: boolean }[] = [
  { title: (name) => name, subtitle: 'A short read for the way to work', category: 'News' },
  { title: (name) => `${name}: the Next Season`, subtitle: 'What we expect, and what to prepare', category: 'Trends', isTrend: true },
  { title: (name) => `${name}, Step by Step`, subtitle: 'To try out before your next shift', category: 'How to' },
  { title: (name) => `Three Voices on “${name}”`, subtitle: 'Colleagues from three cities', category: 'Behind the scenes' },
  { title: (name) => `${name}, Seen from Abroad`, subtitle: 'A look across the border', category: 'Trends', isTrend: true },
  { title: (name) => `Your Questions: ${name}`, subtitle: 'The answers of our trainers', category: 'News' },
];

/**
 * Category comes before topic here, while `subjects` has the topic right after the name; both are
 * plain strings, so a swap would pass the type check. The last value picks the sample file and
 * with it length, poster and video id: 'lipstick-turn' in second place becomes video 4002, lasts 5
 * seconds and has the brightcoveId 6300000014002. Several entries may share a file, because the
 * post's number is part of that id. The category 'At the counter' also marks a video for retail
 * operations.
 */
export const films: [name: string, category: string, topic: string, brand: BrandKey, film: Film][] = [
  ['The Serum Ritual in Real Time', 'How to', 'Skin', 'Solvane', 'serum-ritual'],
  ['One Lipstick, Three Looks', 'Looks', 'Colour', 'ZAQ', 'lipstick-turn'],
  ['A First Hello, Filmed', 'At the counter', 'Service', 'ZAQ', 'counter'],
  ['Inside the Wax Kitchen', 'Meet the makers', 'Ingredients', 'Marrowind', 'candle'],
  ['The Bitten Lip in Forty Seconds', 'How to', 'Colour', 'ZAQ', 'lipstick-turn'],
  ['Three Sisters, One Mirror', 'Meet the makers', 'Colour', 'Sorelle', 'vanity'],
  ['When Somebody Says “Too Expensive”', 'At the counter', 'Service', 'ZAQ', 'counter'],
  ['Evening Skin', 'Looks', 'Skin', 'Lumeth', 'night-balm'],
  ['Pressing, Not Rubbing', 'How to', 'Skin', 'Kelvara', 'serum-ritual'],
  ['The Perfumer’s Notebook', 'Meet the makers', 'Scent', 'Tessaly', 'fragrance'],
  ['Smoky, but Soft', 'Looks', 'Colour', 'Shimmerly', 'palette'],
  ['Wrapping a Bottle Without Tears', 'How to', 'Seasonal', 'Solenne', 'gifts'],
  ['Two Clients, One Advisor', 'At the counter', 'Service', 'ZAQ', 'counter'],
  ['A Brush Is Born', 'Meet the makers', 'Ingredients', 'Forgeline', 'brushes'],
  ['Desk to Dinner', 'Looks', 'Colour', 'Duovisa', 'vanity'],
];
