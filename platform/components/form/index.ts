import { FlashListForm, FlatListForm, SectionListForm } from './lists';
import { ScrollViewForm } from './ScrollViewForm';

/** The containers that screens are drawn in */
export const Form = { ScrollView: ScrollViewForm, FlatList: FlatListForm, FlashList: FlashListForm, SectionList: SectionListForm };

export { FormFloatingHeader } from './FormFloatingHeader';
export { FormHeader } from './FormHeader';
export { FormStatusBar } from './FormStatusBar';
export { FormStickyHeader } from './FormStickyHeader';
export { defaultStatusBarParams, type StatusBarParams, statusBarStyleMap, useDetailsStatusBar, useStatusBarStyles } from './statusBar';
