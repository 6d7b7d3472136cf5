export { HomeContextProvider, useHomeContext } from './HomeContext';
export { HomeScreen } from './HomeScreen';
export { HomeScreenComponents } from './HomeScreenComponents';
export { HeaderButtons, PageHeader } from './header/PageHeader';
export { rootTestID } from './testIds';
export { HomeScreenConstants } from './trapdoors/HomeScreenConstants';
export { TrapdoorBackground } from './trapdoors/TrapdoorBackground';
export { type HomeSections, useHomePage } from './useHomePage';
