import { uuidOf } from '../identity.ts';
import { cycle, daysBefore, item, type Item } from '../items.ts';
import { pictureMedia } from '../media.ts';
import { term } from '../terms.ts';
import type { Module } from './index.ts';

export type Microlearning = Item & { modules: Module[] };

/** A name, and the thoughts that it is made of: one module each. */
const seeds: [name: string, picture: string, ...thoughts: string[]][] = [
  ['One minute, one red', 'textures/lipstick-swatches.jpg', 'Blue undertone: teeth look whiter.', 'Orange undertone: skin looks warmer.'],
  ['The ten second greeting', 'scenes/counter.jpg', 'See them within ten seconds.', 'Smile first, speak second.', 'Then leave room.'],
  ['Sun cream: how much?', 'products/sun-cream.jpg', 'Two finger lengths for face and neck.', 'Again after two hours outdoors.'],
  [
    'Say it with a season',
    'scenes/garden-steps.jpg',
    'Call no perfume strong. Call it October.',
    'Ask: which holiday does it remind you of?',
  ],
  ['Brush care', 'products/brush-set.jpg', 'Mild soap, lukewarm water.', 'Dry them lying flat.'],
  ['Gift in three questions', 'products/gift-set.jpg', 'Who is it for?', 'What do they do on Sundays?', 'What should they feel?'],
  ['Undertone test', 'textures/foundation-swatches.jpg', 'Silver or gold at the wrist?', 'Neither wins? Neutral.'],
  ['The kind no', 'scenes/counter-evening.jpg', 'Say what you can do.', 'Offer a next step.'],
  ['Blotters, not clouds', 'products/perfume-amber.jpg', 'Spray the paper, not the air.', 'Write the name on it.'],
  ['Mascara hygiene', 'products/mascara.jpg', 'A new spoolie for every client.', 'Three months, then goodbye.'],
  ['Two offers', 'scenes/podium-blush.jpg', 'Two make a choice.', 'Ten make a headache.'],
  ['A better goodbye', 'scenes/gift-table.jpg', 'Say the name.', 'Say the next step.'],
];

export const createMicrolearnings = (startedAt: Date): Microlearning[] =>
  seeds.map(([name, picture, ...thoughts], place) => {
    const id = 8001 + place;
    return {
      ...item({
        id,
        kind: 'Microlearning',
        name,
        brand: cycle(['ZAQ', 'ZAQ', 'Solvane'], place),
        created: daysBefore(startedAt, place * 2),
        preview: pictureMedia(picture),
        duration: `${thoughts.length} min`,
        points: 10,
        categoryField: 'lessonCategory',
        terms: { lessonCategory: [term('lessonCategory', 'Selling skills')] },
      }),
      modules: thoughts.map((thought, index) => ({
        id: String(id * 10 + index),
        uuid: uuidOf(`module ${id * 10 + index}`),
        name: `${name}, ${index + 1}`,
        slides: [thought],
      })),
    };
  });
