/*
 * Draws one row of a learning path: a card that takes the press, the unit's number on the card's
 * top edge and a line down to the next row. The row and its number read the same unit data, and
 * getPartState turns status and lock into one state, which styles the number here and is put into
 * words by describePart for screen readers. Brand styles are read once, as the module loads, and
 * stand after the local ones in each style list, so they win where both set a property. The
 * exported component is the row wrapped by withPressNavigation.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { CardMetadata } from '@/platform/components/cards/CardMetadata';
import { withPressNavigation } from '@/platform/components/cards/withPressNavigation';
import { Icon } from '@/platform/components/elementary/Icon';
import { Image } from '@/platform/components/elementary/Image';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { BookmarkAE } from '@/platform/components/flags/Bookmark';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { ANIMATION_FADE_IN_OUT } from '@/platform/constants/limits';
import { getImageOrThumbnailBffUri, getPreviewBff } from '@/platform/offline/media';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import type { Lesson } from './LessonContext';
import { describePart, getPartState } from './lessonState';

type Props = {
  /**
   * One element of the lesson's units, with the null that the list itself may have taken away.
   */
  data: NonNullable<Lesson['units']>[number];
  /**
   * Counts from 0, while the row shows index + 1: the unit at index 0 carries the number 1.
   */
  index: number;
  /**
   * The last row has no line below it and takes a bottom margin of 64 instead.
   */
  isLast: boolean;
  /**
   * Sets the opacity of the glowing frame to 1 or 0. The frame stays mounted in both cases,
   * because a transition needs a view that is already there to fade.
   */
  isHighlighted: boolean;
  /**
   * Goes to the metadata and to the spoken label. A null or empty value drops out of the label
   * without leaving a stray comma.
   */
  duration?: string | null;
  onPress: () => void;
  testID: string;
};

const look = platformConfigStore.platformStyles['lesson-details']['units-section'].unit;
/**
 * The default applies only where the constant is undefined. It reads `look`, so that has to be
 * declared first.
 */
const { dashedBorderUnitInProgress, cardMetadataColorName = look.cardMetadataColorName } =
  platformConfigStore.platformConstants['lesson-details'];

/**
 * The number and the line are siblings of the card, not children, so neither is part of the
 * pressable area. The number comes after the card in order to be painted over its top edge.
 */
function UnitRow({ data, index, isLast, isHighlighted, duration, onPress, testID }: Props) {
  // A falsy value disables the card, so a row takes no press while the internet is out of reach.
  const { isInternetReachable } = useInternetContext();
  // The spoken label runs name, kind, duration, state. bundleLocale is called only for a unit that
  // has a bundle, and the spread with `bundle` repeated lets the type checker see that it is set.
  const { f, bundleLocale } = useTranslations();
  return (
    <View style={isLast && styles.last}>
      <TouchableOpacity
        accessibilityRole="link"
        accessibilityLabel={describePart(f, data, data.name, data.bundle && bundleLocale({ ...data, bundle: data.bundle }), duration)}
        disabled={!isInternetReachable || Boolean(data.isLocked)}
        onPress={onPress}
        style={[styles.card, look.card]}
        testID={testID}
      >
        <Animated.View
          style={[
            styles.light,
            { opacity: isHighlighted ? 1 : 0, transitionProperty: 'opacity', transitionDuration: ANIMATION_FADE_IN_OUT },
          ]}
        />
        <View style={[styles.picture, look.cardImageWrapper]}>
          <Image
            uri={getImageOrThumbnailBffUri(getPreviewBff(data.preview), 'md')?.uri}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
          />
          {data.isLocked && (
            <View style={styles.veil} testID={`${testID}-locked`}>
              <Icon.ColorSVG name="Locked" style={{ stroke: colors.primaryWhite }} />
            </View>
          )}
        </View>
        <View style={styles.words}>
          <Text type="body-bold" color="primaryBlack" testID={`${testID}-name`}>
            {data.name}
          </Text>
          <CardMetadata
            data={data}
            duration={duration}
            colorName={cardMetadataColorName}
            hideBookmark
            hideCommentsCounter
            testID={testID}
          />
        </View>
        <BookmarkAE entity={data} colorType="primaryColor" containerStyle={styles.bookmark} testID={`${testID}-bookmark`} />
      </TouchableOpacity>
      <UnitNumber number={index + 1} unit={data} />
      {!isLast && <View style={[styles.connector, look.verticalBorder]} />}
    </View>
  );
}

/**
 * Later styles override earlier ones, so the black of a completed unit beats the brand's number
 * style. Locked and open units both keep the base look, and one in progress gets its own border
 * only if the brand's constant turns it on.
 */
function UnitNumber({ number, unit }: { number: number; unit: Props['data'] }) {
  const state = getPartState(unit);
  return (
    <View
      style={[
        styles.number,
        look.cardNumber,
        state === 'inProgress' && dashedBorderUnitInProgress && look.cardNumberInProgress,
        state === 'completed' && styles.completedNumber,
      ]}
    >
      <Text type="body-small-bold" style={[look.cardNumberText, state === 'completed' && styles.completedText]}>
        {number}
      </Text>
    </View>
  );
}

/** One unit on the line of a learning path. A press opens it. */
export const Unit = withPressNavigation(UnitRow);

/**
 * The offsets depend on each other. The number starts at 46 and is 32 wide, so its centre is at 46
 * + 16 = 62, which is the connector's margin and also the middle of the picture (12 padding + 100
 * / 2). A top of -16 is half the number's height and centres it on the card's edge. Change one of
 * these and the line no longer meets the numbers.
 */
const styles = StyleSheet.create({
  last: { marginBottom: 64 },
  card: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.primaryWhite, borderRadius: 4, padding: 12 },
  light: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    borderRadius: 4,
    borderWidth: 2,
    borderColor: colors.accent1,
    boxShadow: `0 6px 16px ${colors.opacity(colors.accent1, 30)}`,
  },
  picture: { width: 100, height: 78, borderRadius: 2, overflow: 'hidden' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.opacity(colors.primary1, 60),
  },
  words: { flex: 1, marginHorizontal: 12, gap: 4 },
  bookmark: { alignSelf: 'flex-start' },
  number: {
    position: 'absolute',
    top: -16,
    start: 46,
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primaryWhite,
  },
  completedNumber: { backgroundColor: colors.primaryBlack, borderColor: colors.primaryBlack },
  completedText: { color: colors.primaryWhite },
  connector: { height: 40, marginStart: 62, borderStartWidth: 1 },
});
