import { FlatListForm, SectionListForm } from './lists';
import { ScrollViewForm } from './ScrollViewForm';

/** Frames for screens that draw their own header; all others take `ScrollPage` or `ListPage`. */
export const Form = { ScrollView: ScrollViewForm, FlatList: FlatListForm, SectionList: SectionListForm };
