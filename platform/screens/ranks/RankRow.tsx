/*
 * Draws one rank as an image beside its name and the points it takes. The first rank gets a
 * "starting rank" text in place of its threshold.
 */
import { StyleSheet, View } from 'react-native';
import { GEM_SIZE } from '@/platform/components/achievements/sizes';
import { Image } from '@/platform/components/elementary/Image';
import { Text } from '@/platform/components/elementary/Text';
import { getImageOrThumbnailBffUri } from '@/platform/offline/media';
import type { useRanks } from '@/platform/profile/ranks';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

/**
 * Derived from what useRanks returns, so the row follows its shape. The import is type-only and
 * adds nothing at run time.
 */
type Props = { rank: ReturnType<typeof useRanks>['ranks'][number]; isFirst: boolean; testID: string };

export function RankRow({ rank: { name, threshold, image }, isFirst, testID }: Props) {
  // f gives plain text, while t can set an element into the sentence, here the threshold in bold.
  const { f, t } = useTranslations();
  return (
    <View style={styles.row} testID={testID}>
      <Image uri={getImageOrThumbnailBffUri(image, 'sm')?.uri} resizeMode="contain" style={styles.gem} testID={`${testID}-image`} />
      <View style={styles.words}>
        <Text type="body-large">{name}</Text>
        <Text type="body-small">
          {isFirst
            ? f('pages.allRanks.startingRank')
            : t('pages.allRanks.rankThreshold', { threshold: <Text type="body-small-bold">{threshold}</Text> })}
        </Text>
      </View>
    </View>
  );
}

/**
 * The image's margin of 9 and the gap of 9 put 18 between the gem and the words. Long names wrap,
 * as the words take only the width that is left.
 */
const styles = StyleSheet.create({
  row: { width: IS_TABLET_SCREEN ? '50%' : '100%', minHeight: 112, flexDirection: 'row', alignItems: 'center', gap: 9 },
  gem: { width: GEM_SIZE, height: GEM_SIZE, margin: 9 },
  words: { flex: 1 },
});
