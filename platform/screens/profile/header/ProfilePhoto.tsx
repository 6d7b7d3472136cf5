/*
 * Puts a profile photo and the caller's content side by side in a row. `NoPhoto` sits inside
 * `Photo` with the same size and receives the names. The width of the row comes from a function in
 * the platform config.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoPhoto } from '@/platform/components/avatars/NoPhoto';
import { Photo } from '@/platform/components/avatars/Photo';
import { platformConfigStore } from '@/platform/config/store';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { screenSized } from '@/platform/utils/responsive/screenSized';

type Props = {
  firstName?: string | null;
  lastName?: string | null;
  photo?: ComponentProps<typeof Photo>['photo'];
  /** Called on a press on the camera, which the photo has only with this */
  onUpdatePhoto?: () => void;
  testID: string;
  /** Content beside the photo */
  children?: ReactNode;
};

/**
 * Fixed when the module loads, whereas the width of the row is worked out anew from `screenWidth`
 * on each render.
 */
const SIZE = screenSized({ small: 103, default: 120 });
const { textColor } = platformConfigStore.platformConstants['user-profile']['user-info']['no-photo'];
/**
 * Holds `getWrapperWidth` beside the plain styles, so a platform has to supply this function too.
 */
const look = platformConfigStore.platformStyles['user-profile']['user-info'];

export function ProfilePhoto({ firstName, lastName, photo, onUpdatePhoto, testID, children }: Props) {
  const { screenWidth } = useOrientationContext();
  // The camera icon depends on the handler alone, so it can't appear without an action behind it.
  // The width is last in the style array and wins over one in `photoWrapper`.
  return (
    <View style={[styles.row, look.photoWrapper, { width: look.getWrapperWidth(screenWidth) }]}>
      <Photo
        photo={photo}
        size={SIZE}
        showTitle={false}
        showButton={false}
        showIcon={Boolean(onUpdatePhoto)}
        onAddPress={onUpdatePhoto}
        testID={testID}
      >
        <NoPhoto
          size={SIZE}
          firstName={firstName}
          lastName={lastName}
          textType="heading-m"
          textColor={textColor}
          style={look['no-photo']}
          testID={`${testID}-no-photo`}
        />
      </Photo>
      {children}
    </View>
  );
}

/**
 * `flex-end` lines the content up with the lower edge of the photo.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 } });
