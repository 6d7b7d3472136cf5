import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Image } from '@/platform/components/elementary/Image';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { getImageOrThumbnailBffUri } from '@/platform/offline/media';
import { type AchievementItem, isAchievementLocked } from './achievement';
import { type AchievementSize, sizeSelector } from './sizes';

type Props = { data: AchievementItem; size?: AchievementSize; testID?: string };

const { lockedContainer } = platformConfigStore.platformStyles['recent-badges'];

/** The round picture of a badge or certificate, veiled until it is earned */
export function AchievementIcon({ data, size = 'small', testID = '' }: Props) {
  if (!data.image) return null;
  const diameter = sizeSelector(size);
  const isLocked = isAchievementLocked(data);
  return (
    <View
      style={[styles.circle, { width: diameter, height: diameter, borderRadius: diameter / 2 }]}
      testID={isLocked ? `${testID}-locked` : testID}
    >
      <Image
        uri={getImageOrThumbnailBffUri(data.image)?.uri}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
        testID={`${testID}-icon`}
      />
      {isLocked && (
        <View style={[styles.veil, lockedContainer]}>
          <Icon.ColorSVG name="Locked" style={{ width: diameter * 0.3, height: diameter * 0.3, stroke: colors.primaryWhite }} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.badgeLocked, opacity: 0.8 },
});
