import type { StyleProp, TextStyle } from 'react-native';
import { useCardDataContext } from '@/platform/components/cards/CardDataContext';
import { Text } from '@/platform/components/elementary/Text';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = { style?: StyleProp<TextStyle>; testID?: string };

const messages = {
  error_no_space: 'pages.offline.error.noFreeSpace',
  error_network: 'pages.offline.error.connection',
  error: 'pages.offline.error.smthWrong',
} as const;

/** Why the copy of an item could not be made */
export function DownloadError({ style, testID = '' }: Props) {
  const { f } = useTranslations();
  const { status } = useCardDataContext().offline;
  if (!status || !(status in messages)) return null;
  return (
    <Text type="body-small" color="utilityError1" style={style} testID={`${testID}-offline-error`}>
      {f(messages[status as keyof typeof messages])}
    </Text>
  );
}
