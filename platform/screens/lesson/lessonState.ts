import { LessonStatus } from '@/platform/api/generated/schema';
import type { Translations } from '@/platform/translations/useTranslations';
import type { Lesson, Module } from './LessonContext';

type Part = { status?: string | null; isLocked?: boolean | null };

export const isCompleted = ({ status }: Part): boolean => status === LessonStatus.Completed;

/** What the number of a module or unit tells. What is completed stays open, whatever its lock says. */
export function getPartState(part: Part): 'completed' | 'locked' | 'inProgress' | 'open' {
  if (isCompleted(part)) return 'completed';
  if (part.isLocked) return 'locked';
  return part.status === LessonStatus.InProgress ? 'inProgress' : 'open';
}

/** A module or unit for who hears the app: its words, and what its number shows */
export function describePart(f: Translations['f'], part: Part, ...words: readonly (string | null | undefined)[]): string {
  const states: Partial<Record<string, string>> = {
    completed: f('pages.learningPath.navigation.progress', { progress: 100 }),
    locked: f('common.locked'),
  };
  return [...words, states[getPartState(part)]].filter(Boolean).join(', ');
}

/** The first that is still to be done; the first of all when all is done */
export const getNextIndex = (parts: readonly Part[]): number =>
  Math.max(
    0,
    parts.findIndex((part) => !isCompleted(part)),
  );

/** The module that a launch opens. A learning path with units to do has none. */
export function getModuleForLaunch({ modules, units }: Pick<Lesson, 'modules' | 'units'>): Module | undefined {
  const next = modules?.find((module) => !isCompleted(module));
  return next ?? (units?.every(isCompleted) === false ? undefined : modules?.[0]);
}
