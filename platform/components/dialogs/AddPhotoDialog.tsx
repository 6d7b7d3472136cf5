import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { showAlert } from '@/platform/device/alert';
import { UnreadablePhoto } from '@/platform/device/unreadablePhoto';
import { openAppSettings } from '@/platform/links/openLink';
import {
  checkAllMediaPermissions,
  type PermissionStatus,
  requestPlatformCameraPermissions,
  requestPlatformLibraryPermissions,
} from '@/platform/media/permissions';
import {
  findLostPhoto,
  type LibraryMedia,
  type PickedMedia,
  type PickerOptions,
  selectPhotoFromLibrary,
  takePhoto,
} from '@/platform/media/photos';
import { useTranslations } from '@/platform/translations/useTranslations';
import { BottomModalDialog, type BottomModalDialogProps } from './BottomModalDialog';

type Kind = 'camera' | 'library';
type Picked = PickedMedia | LibraryMedia | LibraryMedia[];

type Props = Omit<BottomModalDialogProps, 'onSubmit' | 'children' | 'onClose'> & {
  onClose: () => void;
  /** Called with the photo, or with a list where several were asked for */
  onSelectPhoto: (photo: Picked) => void;
  takePhotoParams?: PickerOptions;
  selectPhotoFromLibraryParams?: PickerOptions;
};

const requests = { camera: requestPlatformCameraPermissions, library: requestPlatformLibraryPermissions };

/** Offers the camera and the photo library, and asks for the permissions that they need. */
export function AddPhotoDialog({ onSelectPhoto, takePhotoParams = {}, selectPhotoFromLibraryParams = {}, ...dialog }: Props) {
  const { visible, onClose, testID } = dialog;
  const [statuses, setStatuses] = useState<Partial<Record<Kind, PermissionStatus>>>({});
  const { f } = useTranslations();

  const accept = (picked: Picked) => {
    onClose();
    onSelectPhoto(Array.isArray(picked) ? oldestFirst(picked) : picked);
  };

  const check = useEffectEvent(() => {
    void findLostPhoto(takePhotoParams).then((photo) => photo && accept(photo));
    checkAllMediaPermissions().then(setStatuses, (error: unknown) => {
      console.error('Checking media permissions error:', error);
      onClose();
    });
  });
  useEffect(() => {
    if (visible) check();
  }, [visible]);

  if (!statuses.camera || !statuses.library) return null;

  const isAllowed = async (kind: Kind): Promise<boolean> => {
    let status = statuses[kind];
    if (status === 'blocked') openAppSettings();
    if (status === 'denied') {
      status = await requests[kind]();
      setStatuses({ ...statuses, [kind]: status });
    }
    if (status === 'blocked') onClose();
    // The phone's own list of photos gives out what the person picks there, without a permission. The camera needs one.
    return status === 'granted' || (status === 'denied' && kind === 'library');
  };

  const choose = async (kind: Kind, pick: () => Promise<Picked | undefined>) => {
    try {
      if (!(await isAllowed(kind))) return;
      const picked = await pick();
      if (picked && (!Array.isArray(picked) || picked.length > 0)) accept(picked);
    } catch (error) {
      if (kind === 'camera') console.log('Taking photo error:', error);
      else console.error('Library selection error:', error);
      showAlert(error instanceof UnreadablePhoto ? f('errors.photo', { name: error.fileName }) : f('errors.default'));
    }
  };

  return (
    <BottomModalDialog {...dialog}>
      <Row
        label={f(statuses.camera === 'blocked' ? 'permissions.appSettings.enableCamera' : 'common.dialog.takePhoto')}
        onPress={() => choose('camera', () => takePhoto(takePhotoParams))}
        testID={testID && `${testID}-take-photo-button`}
      />
      <Row
        label={f(statuses.library === 'blocked' ? 'permissions.appSettings.enableLibrary' : 'common.dialog.choosePhoto')}
        onPress={() => choose('library', () => selectPhotoFromLibrary(selectPhotoFromLibraryParams))}
        testID={testID && `${testID}-choose-photo-button`}
      />
    </BottomModalDialog>
  );
}

const oldestFirst = (media: LibraryMedia[]): LibraryMedia[] =>
  [...media].sort(({ creationDate: a = 0 }, { creationDate: b = 0 }) => Number(a) - Number(b));

const Row = ({ label, onPress, testID }: { label: string; onPress: () => Promise<void>; testID?: string }) => (
  <TouchableOpacity onPress={() => void onPress()} style={styles.row} testID={testID}>
    <Text type="body" color="accent1" style={styles.label}>
      {label}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: 56,
    justifyContent: 'center',
    paddingVertical: 16,
    paddingHorizontal: 24,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.borderDark,
  },
  label: { textAlign: 'center' },
});
