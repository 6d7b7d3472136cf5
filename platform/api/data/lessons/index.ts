export * from './homeLessons';
export * from './useLazyLessonsFacets';
export * from './useLessons';
export * from './useLessonsIds';
