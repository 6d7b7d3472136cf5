import { StyleSheet, View } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Icon } from '@/platform/components/elementary/Icon';
import { Image } from '@/platform/components/elementary/Image';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { openLink } from '@/platform/links/openLink';
import type { NotificationLink, NotificationToast } from '@/platform/notifications/events';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { NotificationAuthor } from './NotificationAuthor';

const { platformConstants, platformFonts, platformStyles } = platformConfigStore;
const { horizontalSpaceValue, linkTextColor = platformStyles.elementary.link.defaultColor } = platformConstants['notification-card'];
const { header: headerFont, link: linkFont = platformFonts.elementary.link.default } = platformFonts['notification-card'];
const { cardDescription } = platformStyles['notification-center']['notification-card'] ?? {};

const TABLET_WIDTH = 380;

type Props = NotificationToast & {
  onClose: (uid: NotificationToast['uid']) => void;
  onPress: (link?: NotificationLink) => void;
};

/** One toast. A press anywhere but on its cross follows it. */
export function NotificationCard({ onClose, onPress, ...toast }: Props) {
  const { uid, header, desc, descTextType = 'body-small', link, linkLabel, openUrl } = toast;
  const { screenWidth } = useOrientationContext();
  const { f } = useTranslations();

  const follow = () => {
    onPress(link);
    if (openUrl) void openLink(openUrl);
    onClose(uid);
  };
  return (
    <View style={[styles.card, { width: IS_TABLET_SCREEN ? TABLET_WIDTH : screenWidth - 2 * horizontalSpaceValue }]} testID="notification">
      <TouchableOpacity onPress={follow} style={styles.content} testID="notification-press">
        <Visual {...toast} />
        <View style={styles.texts}>
          {header ? <Text type={headerFont}>{header}</Text> : null}
          {desc ? (
            <Text type={descTextType} style={cardDescription}>
              {desc}
            </Text>
          ) : null}
          {linkLabel ? (
            <Text type={linkFont} color={linkTextColor} style={styles.link}>
              {linkLabel}
            </Text>
          ) : null}
        </View>
      </TouchableOpacity>
      <TouchableOpacity
        onPress={() => onClose(uid)}
        accessibilityLabel={f('action.close')}
        style={styles.close}
        testID="notification-close"
      >
        <Icon.SVG name="Close" style={{ width: 16, height: 16, color: colors.primaryBlack }} />
      </TouchableOpacity>
    </View>
  );
}

function Visual({ svgName, image, author, notificationType }: NotificationToast) {
  if (!svgName && !image?.url && !author) return null;
  return (
    <View style={styles.visual}>
      {svgName ? (
        <Icon.SVG name={svgName} style={{ width: 32, color: colors.primaryBlack }} />
      ) : image?.url ? (
        <Image uri={image.url} resizeMode="contain" style={styles.image} />
      ) : (
        author && <NotificationAuthor author={author} notificationType={notificationType} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    backgroundColor: colors.whiteAbsolute,
    ...commonStyles.notificationShadow,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16, paddingStart: 16 },
  texts: { flex: 1, gap: 4 },
  link: { alignSelf: 'flex-start', textDecorationLine: 'underline' },
  visual: { width: 48, alignItems: 'center' },
  image: { width: 48, height: 48 },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
