import { FlatListForm, SectionListForm } from './lists';
import { ScrollViewForm } from './ScrollViewForm';

/** The containers that screens are drawn in */
export const Form = { ScrollView: ScrollViewForm, FlatList: FlatListForm, SectionList: SectionListForm };
