/*
 * Turns a short list of questions with their possible answers into surveys with ids and uuids,
 * once, when the module loads.
 */
import { uuidOf } from './identity.ts';

export type Survey = { id: string; uuid: string; name: string; description: string; question: string; answers: string[] };

/**
 * Ids count up from 9501 by place, so the third seed is 9503, and a seed put on top moves the
 * others. The uuid follows the name instead and survives reordering.
 */
const seeds: Omit<Survey, 'id' | 'uuid'>[] = [
  {
    name: 'How do you learn best?',
    description: 'One question, ten seconds.',
    question: 'When do you usually open a course?',
    answers: ['On the way to work', 'In a quiet minute at the counter', 'At home'],
  },
  {
    name: 'The next masterclass',
    description: 'Help us choose the subject.',
    question: 'What would you like to see live?',
    answers: ['Eyes', 'Skin', 'Perfume', 'Difficult conversations'],
  },
  {
    name: 'Your testers',
    description: 'Tell us what is missing.',
    question: 'Do you have every tester that you need?',
    answers: ['Yes', 'Almost', 'No'],
  },
];

/** The newest first. */
export const surveys: Survey[] = seeds.map((seed, place) => ({ ...seed, id: String(9501 + place), uuid: uuidOf(`survey ${seed.name}`) }));
