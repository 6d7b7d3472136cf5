/*
 * Shows the user's photo, optionally with a title, a camera icon on the picture and a button
 * beside it. A freshly picked file wins over the saved image, and with neither of them the
 * children take the place. The icon and the button both call onAddPress, so picking a file is left
 * to the caller, who hands it back through photo.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Image } from '@/platform/components/elementary/Image';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { IS_SMALL_SCREEN, IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { CameraIcon } from './CameraIcon';

type UserPhoto = {
  style?: { sm?: string | null } | null;
  url?: string | null;
  /** File just picked, not yet saved */
  newPhoto?: string | null;
};

type Props = {
  photo?: UserPhoto | null;
  /** Content shown in place of a missing photo */
  children?: ReactNode;
  /**
   * Outer diameter, border included.
   */
  size: number;
  borderWidth?: number;
  borderColor?: string;
  shadow?: boolean;
  showTitle?: boolean;
  showButton?: boolean;
  showIcon?: boolean;
  onAddPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const { photoWrapperBaseShadow } = platformConfigStore.platformStyles.photo;

export function Photo({
  photo,
  children,
  size,
  borderWidth = 3,
  borderColor = colors.primaryWhite,
  shadow = true,
  showTitle = true,
  showButton = true,
  showIcon = false,
  onAddPress,
  style,
  testID,
}: Props) {
  const { f } = useTranslations();
  // The camera icon shows only when the connection is known to work; null hides it like false. The
  // button ignores this.
  const { isInternetReachable } = useInternetContext();
  const saved = photo?.style?.sm;
  const address = photo?.newPhoto ?? saved;
  // Depends on the saved image alone, so a first photo that is picked but not saved still reads as
  // adding. The key itself also goes to analytics, which keeps that value the same in every
  // language.
  const buttonKey = saved ? 'pages.profile.avatar.button.changedPhoto' : 'pages.profile.avatar.button.addPhoto';
  const round = { borderRadius: size / 2 };
  // React Native counts the border within the width: size 100 with a border of 3 leaves 100 - 6 =
  // 94 for the image.
  const inner = size - 2 * borderWidth;

  return (
    <>
      {showTitle && (
        <Text type="body-bold" color="primaryBlack" style={styles.title} testID={testID && `${testID}-photo-label`}>
          {f('pages.profile.avatar.title')}
        </Text>
      )}
      <View style={[styles.row, style]}>
        <View>
          {address ? (
            <View style={[{ width: size, height: size, borderWidth, borderColor }, round, shadow && photoWrapperBaseShadow]}>
              <Image
                uri={address}
                style={[styles.photo, round, { width: inner, height: inner }]}
                testID={testID && `${testID}-profile-image`}
              />
            </View>
          ) : (
            children
          )}
          {showIcon && isInternetReachable && <CameraIcon onPress={onAddPress} style={styles.camera} />}
        </View>
        {showButton && (
          <View style={styles.button}>
            <ButtonAE
              type="secondary"
              size={IS_SMALL_SCREEN() ? 'small' : 'large'}
              label={f(buttonKey)}
              onPress={onAddPress}
              analyticsID="photo"
              analyticsParams={{ sourceNameKey: buttonKey }}
              testID={testID && `${testID}-add-photo`}
            />
          </View>
        )}
      </View>
    </>
  );
}

/**
 * The camera is placed against the view around the picture, not the whole row, and end makes it
 * switch sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  title: { marginStart: 8 },
  row: { flexDirection: 'row' },
  photo: { backgroundColor: colors.primaryWhite },
  camera: { position: 'absolute', end: -10, top: 2, zIndex: 1 },
  button: { marginStart: IS_TABLET_SCREEN ? 40 : 0, justifyContent: 'center' },
});
