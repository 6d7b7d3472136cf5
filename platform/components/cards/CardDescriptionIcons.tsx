import type { StyleProp, ViewStyle } from 'react-native';
import { useCardDataContext } from './CardDataContext';
import { DownloadStatus } from './download/DownloadStatus';

type Props = { iconContainerStyle?: StyleProp<ViewStyle>; testID?: string };

export function CardDescriptionIcons({ iconContainerStyle, testID = '' }: Props) {
  const { offlineMode, offline } = useCardDataContext();
  if (!offlineMode || !offline.status) return null;
  return <DownloadStatus containerStyle={iconContainerStyle} testID={`${testID}-description-download-status`} />;
}
