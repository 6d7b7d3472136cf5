/*
 * Shows a term as a row that can be pressed, with the searched text in bold wherever it occurs.
 * The title is split by a capturing group, which keeps the matches in the array: `Lip Oil` and
 * `lip` give an empty string, `Lip` and ` Oil`, so the odd indexes are the bold ones. Escaping
 * comes first, so that signs such as `*` or `(` count as themselves.
 */
import { escapeRegExp } from 'es-toolkit/string';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';

const arrowColor = platformConfigStore.platformConstants.search.link?.arrowColor ?? colors.primary3;

type Props = {
  title: string;
  /**
   * Gets the whole title, whatever part of it matched.
   */
  onLinkPress: (title: string) => void;
  /** Searched text, which stands out in the title */
  searchValue?: string;
  testID?: string;
};

/** A term to search for */
export function SearchLink({ title, onLinkPress, searchValue = '', testID = '' }: Props) {
  // Every second part is a match.
  const parts = searchValue ? title.split(new RegExp(`(${escapeRegExp(searchValue)})`, 'giu')) : [title];
  // A single part means no match. A title with a match may wrap, so that the bold part isn't cut
  // off, while the others keep to one line.
  const isMatching = parts.length > 1;
  // One arrow icon serves both reading directions, turned a quarter one way or the other.
  return (
    <TouchableOpacity onPress={() => onLinkPress(title)} style={styles.row} testID={testID}>
      <Text
        type="body"
        color="primaryBlack"
        numberOfLines={isMatching ? undefined : 1}
        style={styles.title}
        testID={isMatching ? `${testID}-match` : undefined}
      >
        {parts.map((part, index) =>
          index % 2 ? (
            <Text key={index} type="body-bold">
              {part}
            </Text>
          ) : (
            part
          ),
        )}
      </Text>
      <View style={{ transform: [{ rotate: isRightToLeft() ? '90deg' : '270deg' }] }}>
        <Icon.ColorSVG name="ArrowSort" style={{ width: 16, height: 16, stroke: arrowColor }} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, paddingVertical: 8 },
  title: { flexShrink: 1 },
});
