import { setApplicationType, setPlatformConstants } from '@/platform/config/store';

// Tests import this first: texts are chosen for the build that is known when they are first loaded.
setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
setPlatformConstants({ language: { supportedLangs: ['en', 'ko', 'es', 'fr'] } } as Parameters<typeof setPlatformConstants>[0]);
