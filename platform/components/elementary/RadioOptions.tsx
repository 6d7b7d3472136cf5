import { View } from 'react-native';
import { useTranslations } from '@/platform/translations/useTranslations';
import { RadioItem } from './RadioItem';

type Props<Key extends string> = {
  /** Message keys of the labels */
  options: readonly Key[];
  selected?: Key | null;
  onChange: (option: Key) => void;
  testID?: string;
};

export function RadioOptions<Key extends string>({ options, selected, onChange, testID }: Props<Key>) {
  const { f } = useTranslations();
  return (
    <View accessibilityRole="radiogroup">
      {options.map((option, index) => (
        <RadioItem
          key={option}
          label={f<string>(option)}
          isSelected={selected === option}
          onPress={() => onChange(option)}
          testID={testID && `${testID}-option-${index}-text`}
        />
      ))}
    </View>
  );
}
