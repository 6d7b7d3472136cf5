/*
 * Feeds one workplace dropdown through a context provider: the provider carries the options and
 * their loading state, while the field gets the name, label and change handler. A given onLoadMore
 * makes the total one higher than the loaded count, so 20 options report 21; without it there is
 * no total. An empty list disables the field.
 */
import { StyleSheet } from 'react-native';
import { DropdownContextProvider } from '@/platform/components/dropdown/DropdownContext';
import { FormikDropdownField } from '@/platform/components/form-fields/FormikDropdownField';
import type { ErrorAnchorListener } from '@/platform/components/form-fields/ErrorAnchor';
import type { WorkPlaceOption } from '@/platform/workplace/useWorkPlaceData';

type Props = {
  name: string;
  label: string;
  /** Words after the label that say whether the field may stay empty */
  hint: string;
  items: readonly WorkPlaceOption[];
  isLoading?: boolean;
  onLoadMore?: () => void;
  onChange: (value: string) => void;
  disabled?: boolean;
  onRef?: ErrorAnchorListener;
  testID: string;
};

/** One choice of a workplace */
export function Selector({ label, hint, items, isLoading, onLoadMore, disabled, ...props }: Props) {
  // The copy turns a missing name into an empty string, so each option handed on has a string for
  // its name.
  const options = items.map((item) => ({ ...item, name: item.name ?? '' }));
  const title = `${label} ${hint}`;
  return (
    <DropdownContextProvider data={{ items: options, isLoading, onLoadMore, totalCount: onLoadMore && options.length + 1 }}>
      <FormikDropdownField
        {...props}
        field={label}
        label={title}
        placeholder={title}
        selectionType="single"
        disabled={disabled || items.length === 0}
        styleWrapper={styles.field}
      />
    </DropdownContextProvider>
  );
}

const styles = StyleSheet.create({ field: { marginBottom: 16 } });
