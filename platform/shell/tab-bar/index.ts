export { bottomTabListener } from './bottomTabListener';
export { Dashboard } from './Dashboard';
export { NewFeaturesContent } from './NewFeaturesContent';
export { NewFeaturesTooltip } from './NewFeaturesTooltip';
export { tabBarVisibleVar, useTabBarVisible } from './tabBarVisible';
export { useFlatListTabNavigation, useTabNavigation } from './tabScroll';
