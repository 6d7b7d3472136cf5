import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Link } from '@/platform/components/elementary/Link';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { useOpenDocument } from '@/platform/components/pdf/useOpenDocument';
import { tryGetLocalURL } from '@/platform/offline/localFiles';
import { getFaqColors } from './faqColors';

export type AdditionalResource = { id: string; name?: string | null; url?: string | null };

type Props = { resources: readonly AdditionalResource[]; themed: Themed; testID: string };

/** Documents to open, their copies on the device first */
export function FAQResources({ resources, themed, testID }: Props) {
  const openDocument = useOpenDocument();
  const { text } = getFaqColors(themed);
  return (
    <View style={styles.list} testID={testID}>
      {resources.map(({ id, name, url }, index) => {
        const { isLocal } = tryGetLocalURL(url ?? '');
        const open = () => openDocument(url);
        return (
          // The icon opens it too; only the name is a link to those who can't see that.
          <TouchableOpacity
            key={id}
            accessibilityRole={undefined}
            focusable={false}
            onPress={open}
            hitSlop={{ top: 8, bottom: 8, left: 2, right: 2 }}
            style={styles.row}
            testID={`${testID}-link-${index}`}
          >
            {!isLocal && <Icon.ColorSVG name="Download" style={{ stroke: text }} />}
            <Link
              label={name ?? ''}
              numberOfLines={3}
              textStyle={{ color: text }}
              onPress={open}
              containerStyle={styles.link}
              testID={`${testID}-link-${index}-inner`}
            />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, marginStart: 4 },
  row: { flexDirection: 'row', alignSelf: 'flex-start', gap: 10 },
  link: { flexShrink: 1 },
});
