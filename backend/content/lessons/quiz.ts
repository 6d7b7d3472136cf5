import { cycle } from '../items.ts';
import type { Module } from './index.ts';

type Quiz = { question: string; answers: string[]; right: number };

/** Which thought was in this module, and which are from others? A single thought needs no question. */
export function quizFor(module: Module, all: Module[]): Quiz | undefined {
  const [first, ...more] = module.slides;
  if (!first || more.length === 0) return undefined;
  const others = [...new Set(all.flatMap(({ name, slides }) => (name === module.name ? [] : slides.slice(0, 1))))];
  const place = Number(module.id);
  const answers = [cycle(others, place), cycle(others, place + 1)];
  const right = place % 3;
  answers.splice(right, 0, first);
  return { question: 'Which of these did you just read?', answers, right };
}
