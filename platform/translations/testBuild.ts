import { setApplicationType } from '@/platform/config';

// Tests import this first: texts are chosen for the build that is known when they are first loaded.
setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
