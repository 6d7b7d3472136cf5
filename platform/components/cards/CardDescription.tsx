import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Bundle } from '@/platform/api/generated/schema';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Label } from '@/platform/components/elementary/Label';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { CardType } from '@/platform/config/types/fonts';
import { isEventBundle } from '@/platform/content/bundles';
import { Box } from '@/platform/device/box';
import { useCardDataContext } from './CardDataContext';
import { CardDescriptionIcons } from './CardDescriptionIcons';
import { CardMetadata } from './CardMetadata';
import { CardTitle } from './CardTitle';
import { DownloadError } from './download/DownloadError';
import { ProgressBar } from './ProgressBar';
import { useItemDuration } from './useItemDuration';

type Props = {
  title?: string | null;
  cardType: Exclude<CardType, 'event-preview' | 'article-preview'>;
  wrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  progressBarStyle?: StyleProp<ViewStyle>;
  hideProgress?: boolean;
  invertedColors?: boolean;
  testID?: string;
};

const { primaryColor, secondaryColor } = platformConfigStore.platformConstants.card['card-description'];
const look = platformConfigStore.platformStyles.card['card-description'];

/** The words of a card */
export function CardDescription({
  title,
  cardType,
  wrapperStyle,
  containerStyle,
  titleStyle,
  progressBarStyle,
  hideProgress = false,
  invertedColors,
  testID = '',
}: Props) {
  const { data, hideBrand, themed, offlineMode, offline, isLesson, onDownloadPress } = useCardDataContext();
  const { bundle, progress, brand } = data;
  const isAsset = bundle === Bundle.ClientelingAsset;
  const descriptionID = `${testID}-description`;
  const duration = useItemDuration(data);
  const showsBrand = !hideBrand && !!brand?.name;

  const titleText = (
    <CardTitle
      title={title}
      cardType={cardType}
      color={primaryColor(invertedColors)}
      style={[styles.title, isAsset && !showsBrand && styles.assetTitle, titleStyle]}
      testID={descriptionID}
    />
  );

  const brandName = showsBrand && (
    <Label
      type="body-small-bold"
      color={secondaryColor(invertedColors)}
      numberOfLines={1}
      style={offlineMode && styles.fill}
      testID={`${descriptionID}-brand`}
    >
      {brand.name}
    </Label>
  );

  return (
    <>
      <Box style={[styles.wrapper, commonStyles.tileShadowSmall, wrapperStyle]}>
        <Box style={[styles.container, containerStyle]}>
          {showsBrand ? (
            <Box>
              {offlineMode ? (
                <Box style={styles.row}>
                  {brandName}
                  <CardDescriptionIcons testID={testID} />
                </Box>
              ) : (
                brandName
              )}
              {titleText}
            </Box>
          ) : (
            <Box style={styles.row}>
              {titleText}
              {offlineMode && <CardDescriptionIcons iconContainerStyle={look?.iconContainer?.(cardType)} testID={testID} />}
            </Box>
          )}
          <CardMetadata
            data={data}
            uuid={data.uuid}
            duration={duration}
            cardType={cardType}
            colorName={secondaryColor(invertedColors)}
            invertedColors={invertedColors}
            onDownloadPress={onDownloadPress}
            numberOfLines={isAsset ? 3 : undefined}
            hideCommentsCounter={isAsset || isEventBundle(bundle) || bundle === Bundle.RecordedEvent}
            testID={descriptionID}
          />
        </Box>
        {!hideProgress && isLesson && progress != null && (
          <ProgressBar
            progress={progress}
            containerStyle={[styles.progress, look?.progressBar, progressBarStyle]}
            progressStyle={themed && { backgroundColor: themed.colors?.cardProgressActive }}
            testID={`${descriptionID}-progress-bar`}
          />
        )}
      </Box>
      {offlineMode && !!offline.status && <DownloadError style={[styles.message, look?.message]} testID={testID} />}
    </>
  );
}

const roundBottom = { borderBottomLeftRadius: 4, borderBottomRightRadius: 4 };

const styles = StyleSheet.create({
  wrapper: { flexGrow: 1, backgroundColor: colors.whiteAbsolute, ...roundBottom },
  container: { flexGrow: 1, justifyContent: 'space-between', padding: 24, backgroundColor: colors.whiteAbsolute, ...roundBottom },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  fill: { flex: 1 },
  title: { flexShrink: 1, marginBottom: 16 },
  assetTitle: { minHeight: 24, marginBottom: 8 },
  progress: { flexGrow: 0, ...roundBottom },
  message: { marginTop: 8, marginStart: 8 },
});
