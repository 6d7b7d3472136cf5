import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Bundle } from '@/platform/api/generated/schema';
import { CommentsCount } from '@/platform/components/comments/CommentsCount';
import { MorePopup } from '@/platform/components/dialogs/MorePopup';
import { TextInfo } from '@/platform/components/elementary/TextInfo';
import { BookmarkAE } from '@/platform/components/flags/Bookmark';
import { Like, LIKE_SUPPORTED_BUNDLES } from '@/platform/components/flags/Like';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { CardType } from '@/platform/config/types/fonts';
import type { ColorName } from '@/platform/config/types/palette';
import { Box } from '@/platform/device/box';
import { isDownload } from '@/platform/offline/media';
import { useTranslations } from '@/platform/translations/useTranslations';
import { BulletedRow } from './BulletedRow';
import type { CardItem } from './cardItem';
import { PointsMetadata } from './PointsMetadata';

type Props = {
  data: CardItem;
  uuid?: string | null;
  duration?: string | null;
  cardType?: CardType;
  colorName?: ColorName;
  invertedColors?: boolean;
  /** Number of lines that a subtitle may take */
  numberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  hideLikes?: boolean;
  hideBookmark?: boolean;
  hidePoints?: boolean;
  hideCommentsCounter?: boolean;
  /** Called when the download is pressed; with this, it shares a menu with the bookmark */
  onDownloadPress?: (id: string) => void;
  testID?: string;
};

const showsComments =
  platformConfigStore.platformConstants.card['card-metadata'].showCommentIcon && platformConfigStore.featureToggle.showComments;
const looks = platformConfigStore.platformStyles.card['card-metadata'];
// Where also inverted cards are light, marks for dark grounds would vanish on them.
const invertedMarks =
  platformConfigStore.platformStyles.common.like.secondaryColor.inactive === colors.cardBg2 ? 'primaryColor' : 'secondaryColor';

/** What an item is and takes, and what people do with it */
export function CardMetadata({
  data,
  uuid,
  duration,
  cardType,
  colorName,
  invertedColors,
  numberOfLines,
  containerStyle,
  hideLikes,
  hideBookmark,
  hidePoints,
  hideCommentsCounter,
  onDownloadPress,
  testID = '',
}: Props) {
  const { bundleLocale } = useTranslations();
  const { bundle, subtitle, points } = data;
  const isAsset = bundle === Bundle.ClientelingAsset;
  const color = colorName && colors[colorName];
  const colorType = invertedColors ? invertedMarks : 'primaryColor';
  return (
    <Box>
      <BulletedRow colorName={colorName} containerStyle={containerStyle} testID={`${testID}-metadata`}>
        {isAsset && subtitle ? (
          <TextInfo
            color={colorName}
            numberOfLines={numberOfLines}
            style={cardType === 'secondary' && looks?.secondary?.subtitle}
            testID={`${testID}-type`}
          >
            {subtitle}
          </TextInfo>
        ) : (
          !isAsset &&
          !!bundle && (
            <TextInfo color={colorName} testID={`${testID}-type`}>
              {bundleLocale({ ...data, bundle })}
            </TextInfo>
          )
        )}
        {!isAsset && !!duration && (
          <TextInfo color={colorName} testID={`${testID}-duration`}>
            {duration}
          </TextInfo>
        )}
        {!isAsset && !hidePoints && !!points && <PointsMetadata value={points} color={color} testID={testID} />}
      </BulletedRow>
      <Box style={[containerStyle, styles.icons, cardType && looks?.[cardType]?.icons]}>
        {!hideLikes && !!uuid && LIKE_SUPPORTED_BUNDLES.includes(bundle) && (
          <Like entity={data} uuid={uuid} color={color} colorType={colorType} testID={`${testID}-like`} />
        )}
        {!hideCommentsCounter && showsComments && (
          <CommentsCount entityId={data.id} commentCount={data.commentCount} color={color} testID={`${testID}-comments`} />
        )}
        {!hideBookmark &&
          !isAsset &&
          (onDownloadPress && isDownload(data) ? (
            <MorePopup entity={data} isDownloadable onDownloadPress={() => onDownloadPress(data.id)} testID={`${testID}-more`} />
          ) : (
            <BookmarkAE entity={data} color={color} colorType={colorType} testID={`${testID}-bookmark`} />
          ))}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 24, rowGap: 8, marginTop: 9 },
});
