import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { RadioItem } from './RadioItem';

type RadioOption = { id: string | number; label: string };

type Props<Option extends RadioOption> = {
  options: readonly Option[];
  selected?: Option | null;
  onChange: (option: Option) => void;
  optionsFontType?: TextStyleKey;
  /** Style of the list's content */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function RadioOptionsWithIds<Option extends RadioOption>({
  options,
  selected,
  onChange,
  optionsFontType,
  style,
  testID,
}: Props<Option>) {
  return (
    <ScrollView accessibilityRole="radiogroup" contentContainerStyle={style}>
      {options.map((option, index) => (
        <RadioItem
          key={option.id}
          label={option.label}
          isSelected={selected?.id === option.id}
          onPress={() => onChange(option)}
          fontType={optionsFontType}
          testID={testID && `${testID}-option-${index}-text`}
        />
      ))}
    </ScrollView>
  );
}
