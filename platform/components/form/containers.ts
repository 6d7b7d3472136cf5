import { FlatListForm, SectionListForm } from './lists';
import { ScrollViewForm } from './ScrollViewForm';

/**
 * Frames for screens that draw their own header; all others take `ScrollPage` or `ListPage`. A `FlashList` is a `FlatList`: lists
 * that use their cells again had the longer frames.
 */
export const Form = { ScrollView: ScrollViewForm, FlatList: FlatListForm, FlashList: FlatListForm, SectionList: SectionListForm };
