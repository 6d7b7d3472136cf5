import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FlagType } from '@/platform/api/generated/schema';
import { useCardDataContext } from '@/platform/components/cards/CardDataContext';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { Icon } from '@/platform/components/elementary/Icon';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import type { SVGName } from '@/platform/config/types/drawings';
import { useMark } from '@/platform/marks/marks';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { CircularProgress } from './CircularProgress';

type Props = { containerStyle?: StyleProp<ViewStyle>; testID?: string };

type Tap = 'save' | 'pause' | 'resume' | 'askToRemove';

/** What a status shows and what a tap on it does; without an icon it shows the ring */
const statuses: Partial<Record<string, { icon?: SVGName; tap?: Tap }>> = {
  ignore: { icon: 'DownloadStart', tap: 'save' },
  to_remove: { icon: 'DownloadStart', tap: 'save' },
  none: {},
  in_progress: { tap: 'pause' },
  paused: { tap: 'resume' },
  error: { icon: 'DownloadError', tap: 'resume' },
  error_network: { icon: 'DownloadError', tap: 'resume' },
  error_no_space: { icon: 'DownloadError', tap: 'resume' },
  success: { icon: 'DownloadDone', tap: 'askToRemove' },
};

const look = platformConfigStore.platformStyles.download['download-status'];

/** How far the copy of an item on this device is, with the next thing to do about it */
export function DownloadStatus({ containerStyle, testID = '' }: Props) {
  const { data, offline } = useCardDataContext();
  const { f } = useTranslations();
  const bookmark = useMark(FlagType.Bookmark, data.uuid ?? '');
  const { offlineManager } = useOfflineContext();
  const [isRemoving, setIsRemoving] = useState(false);
  // Only the library keeps copies.
  if (data.uuid && !bookmark?.status?.flagged) return null;

  const { status = '', progress = 0 } = offline;
  const { icon, tap } = statuses[status] ?? {};
  if (!(status in statuses)) console.debug('Unknown state of a copy:', status);
  const actions: Record<Tap, () => void> = {
    save: () => void offlineManager.saveItemToOffline(data),
    pause: () => void offlineManager.pauseItemDownloading(data),
    resume: () => void offlineManager.resumeItemDownloading(data),
    askToRemove: () => setIsRemoving(true),
  };

  async function remove() {
    await offlineManager.ignoreOfflineItem(data);
    setIsRemoving(false);
  }

  return (
    <>
      <TouchableOpacity
        accessibilityLabel={f('actions.download')}
        hitSlop={10}
        onPress={() => tap && actions[tap]()}
        style={containerStyle}
        testID={testID}
      >
        {icon ? (
          <Icon.SVG name={icon} style={{ width: 18, height: 18, ...look.icon } as object} testID={`${testID}-${status}`} />
        ) : (
          status in statuses && (
            <CircularProgress
              size={14}
              strokeWidth={2}
              progressPercent={progress * 100}
              paused={status === 'paused'}
              style={look.circularProgress}
            />
          )
        )}
      </TouchableOpacity>
      <ConfirmDialog
        visible={isRemoving}
        title={f('pages.offline.remove.dialog.title')}
        subTitle={f('pages.offline.remove.dialog.subTitle')}
        confirmLabel={f('actions.remove')}
        onConfirm={() => void remove()}
        cancelLabel={f('actions.cancel')}
        onCancel={() => setIsRemoving(false)}
        testID={`${testID}-remove-dialog`}
      />
    </>
  );
}
