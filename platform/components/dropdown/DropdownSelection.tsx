import { memo, use, useRef, useState } from 'react';
import { FlatList, type GestureResponderEvent, Platform, StyleSheet, View } from 'react-native';
import { DialogButtons } from '@/platform/components/dialogs/DialogButtons';
import { DimmedModal } from '@/platform/components/dialogs/DimmedModal';
import { OptionKeys } from '@/platform/components/dialogs/OptionKeys';
import { CheckboxItem } from '@/platform/components/elementary/CheckboxItem';
import { Loading } from '@/platform/components/elementary/Loading';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { capitalizeFirst } from '@/platform/utils/text';
import { DropdownContext, type DropdownOption } from './DropdownContext';
import { SingleOption } from './SingleOption';
import { type SelectionType, useDropdownSelection } from './useDropdownSelection';

type Props = {
  title: string;
  preSelected: readonly string[];
  selectType: SelectionType;
  visible: boolean;
  /** Called with the press that cancels, or with nothing for the back key */
  onCancel: (event?: GestureResponderEvent) => void;
  onSubmit: (selected: DropdownOption[], event: GestureResponderEvent) => void;
  isLoading?: boolean;
  /** Label of a row that ticks every option; without it there is no such row */
  all?: string;
  testID?: string;
};

const { titleFont, linkText } = platformConfigStore.platformFonts.dropdown['dropdown-selection'];
const look = platformConfigStore.platformStyles.dropdown['dropdown-selection'];

/** More than fit into the panel */
const SCREENFUL = 30;
/** More than there are countries. Drawing a thousand at once would hold up the panel. */
const QUICKLY_DRAWN = 300;

/** The options of a dropdown field over the whole screen */
export function DropdownSelection({ title, preSelected, selectType, visible, onCancel, onSubmit, isLoading, all, testID = '' }: Props) {
  const { items, totalCount = 0, onLoadMore, isLoading: isPageLoading } = use(DropdownContext);
  const { selected, areAllSelected, toggle, toggleAll, getSelectedOptions } = useDropdownSelection(preSelected, selectType);
  const list = useRef<FlatList>(null);
  /** The option that the list has scrolled to */
  const shown = useRef<number>(undefined);
  // All options down to the chosen one are drawn at once, or down to where keys lead. The others follow as the list scrolls.
  const [reach, setReach] = useState(() => items.slice(0, QUICKLY_DRAWN).findIndex(({ id }) => preSelected.includes(id)));
  const heading = capitalizeFirst(title.toLowerCase());

  const renderOption = ({ item, index }: { item: DropdownOption; index: number }) => {
    const row = { ...item, type: selectType, isSelected: selected.has(item.id), onToggle: toggle, testID: `${testID}-${index}-item` };
    const option = <Option {...row} />;
    // Browsers scroll to where the focus begins.
    if (Platform.OS === 'web' || index !== reach) return option;
    const show = () => {
      // Its size changes with its mark, and when the phone turns.
      if (shown.current === index) return;
      shown.current = index;
      list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false });
    };
    return <View onLayout={show}>{option}</View>;
  };

  return (
    <DimmedModal visible={visible} onCancel={() => onCancel()} label={heading} style={styles.panel}>
      <View style={styles.header}>
        <Text type={titleFont} accessibilityRole="header" style={look.title} testID={`${testID}-title`}>
          {heading}
        </Text>
      </View>
      <OptionKeys names={items.map(({ name }) => name)} drawAround={(index) => setReach(Math.max(reach, index))}>
        <FlatList
          key={reach}
          ref={list}
          // Without it, a row that is not measured yet would end the page.
          onScrollToIndexFailed={() => undefined}
          keyboardShouldPersistTaps="handled"
          data={items}
          keyExtractor={({ id }) => id}
          renderItem={renderOption}
          initialNumToRender={reach + SCREENFUL}
          maxToRenderPerBatch={SCREENFUL}
          onEndReachedThreshold={0.75}
          onEndReached={() => {
            if (totalCount > items.length) onLoadMore?.();
          }}
          ListHeaderComponent={
            all ? (
              <>
                <CheckboxItem
                  label={all}
                  textType="body-bold"
                  isChecked={areAllSelected}
                  isCountable={false}
                  onPress={toggleAll}
                  style={styles.row}
                  testID={`${testID}-all-item`}
                />
                <Separator />
              </>
            ) : undefined
          }
          ListFooterComponent={isLoading || isPageLoading ? <Loading style={styles.loading} testID={`${testID}-loading`} /> : undefined}
          style={styles.list}
        />
      </OptionKeys>
      <DialogButtons
        onCancel={onCancel}
        onConfirm={(event) => onSubmit(getSelectedOptions(), event)}
        color={linkText.color}
        labelStyle={styles.link}
        cancelTestID={`${testID}-cancel`}
        confirmTestID={`${testID}-confirm`}
      />
    </DimmedModal>
  );
}

type OptionProps = DropdownOption & { type: SelectionType; isSelected: boolean; onToggle: (id: string) => void; testID: string };

/** A press changes one or two of perhaps a thousand, and draws no others anew. */
const Option = memo(function Option({ id, name, type, isSelected, onToggle, testID }: OptionProps) {
  const row = { label: name, onPress: () => onToggle(id), style: styles.row, testID };
  if (type === 'multi') return <CheckboxItem {...row} isChecked={isSelected} isCountable={false} />;
  return <SingleOption {...row} isSelected={isSelected} />;
});

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.primaryWhite },
  header: { paddingVertical: 16, paddingHorizontal: 24, borderBottomWidth: 1, borderBottomColor: colors.borderDark },
  list: { flex: 1 },
  row: { paddingVertical: 8, paddingHorizontal: 24 },
  loading: { padding: 16 },
  link: { fontWeight: '400' },
});
