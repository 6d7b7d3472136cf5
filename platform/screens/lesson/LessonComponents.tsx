/*
 * Gathers the sections of a lesson page under one object, so that a page can pick and order them
 * by name.
 */
import { MarkdownFootnotes } from '@/platform/components/markdown/footnotes/MarkdownFootnotes';
import { LessonComments } from './LessonComments';
import { rootTestID } from './LessonContext';
import { LessonMainContent } from './LessonMainContent';
import { LessonRelatedSection } from './LessonRelatedSection';

/**
 * Takes no props, like the other sections here, with padding and test ID already set.
 */
const Footnotes = () => <MarkdownFootnotes containerStyle={{ paddingBottom: 48 }} testID={`${rootTestID}-footnotes`} />;

/** What a build puts its lesson page together from */
export const LessonComponents = { LessonMainContent, LessonRelatedSection, LessonComments, Footnotes };
