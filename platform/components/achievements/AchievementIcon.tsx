/*
 * Draws an achievement's image cropped to a circle, with a lock over it while isAchievementLocked
 * holds. The requested size is the outer one: a ring takes its width from the picture, so icons
 * with and without it fill the same space. An achievement without an image draws nothing.
 */
import { StyleSheet, View } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Icon } from '@/platform/components/elementary/Icon';
import { Image } from '@/platform/components/elementary/Image';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { Achievement } from '@/platform/constants/routeParams';
import { getImageOrThumbnailBffUri } from '@/platform/offline/media';
import { isAchievementLocked } from './achievement';
import { type AchievementSize, sizeSelector } from './sizes';

type Props = {
  data: Achievement;
  size?: AchievementSize;
  /** Whether the icon stands on a raised white ring */
  withShadow?: boolean;
  testID?: string;
};

const { lockedContainer } = platformConfigStore.platformStyles['recent-badges'];

/**
 * Half the diameter as radius makes the square a circle.
 */
const round = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });

/** The round picture of a badge or certificate, veiled until it is earned */
export function AchievementIcon({ data, size = 'small', withShadow = false, testID = '' }: Props) {
  if (!data.image) return null;
  const frame = size === 'large' ? 6 : 4;
  // With a ring, medium on a normal screen gives 120 - 4 = 116 for the picture, and the ring adds
  // the 4 back, which leaves 2 visible on each side.
  const diameter = sizeSelector(size) - (withShadow ? frame : 0);
  // A badge with no date counts as locked even when isLocked is unset, while a certificate needs
  // isLocked.
  const isLocked = isAchievementLocked(data);
  const picture = (
    <View style={[styles.circle, round(diameter)]} testID={`${testID}-locked`}>
      <Image
        uri={getImageOrThumbnailBffUri(data.image)?.uri}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
        testID={`${testID}-icon`}
      />
      {isLocked && (
        <View style={[styles.veil, lockedContainer]} testID={testID}>
          <Icon.ColorSVG name="Locked" style={{ width: diameter * 0.3, height: diameter * 0.3, stroke: colors.primaryWhite }} />
        </View>
      )}
    </View>
  );
  return withShadow ? <View style={[styles.ring, round(diameter + frame)]}>{picture}</View> : picture;
}

const styles = StyleSheet.create({
  circle: { overflow: 'hidden' },
  ring: { ...commonStyles.tileShadow, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.whiteAbsolute },
  veil: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.badgeLocked, opacity: 0.8 },
});
