import { ScrollView, StyleSheet } from 'react-native';
import { ModalOverlay } from '@/platform/components/dialogs/ModalOverlay';
import { ModalUnderlay } from '@/platform/components/dialogs/ModalUnderlay';
import { Button } from '@/platform/components/elementary/Button';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import type { DrawingProps } from '@/platform/config/drawings/drawing';
import { platformConfigStore } from '@/platform/config/store';
import type { RegistrationData } from '@/platform/screens/registration/loadInitialData';
import { toKeySegment } from '@/platform/translations/keys';
import { useTranslations } from '@/platform/translations/useTranslations';

const { beautyAdvisorTranslation } = platformConfigStore.platformConstants.registration.role as { beautyAdvisorTranslation?: string };
const titleFont = platformConfigStore.platformFonts.registration.role.title;
const look = platformConfigStore.platformStyles.registration.role;

type Props = { roles: RegistrationData['roles']; visible: boolean; onClose: () => void };

export function RoleDescriptions({ roles, visible, onClose }: Props) {
  const { f, t, translateIfPossible } = useTranslations();
  const title = f('pages.registration.roleDescriptions');
  return (
    <ModalUnderlay visible={visible} onCancel={onClose} label={title} style={look.modalBackground} testID="registration-roles">
      <ModalOverlay style={[styles.panel, look.modalContent]} testID="registration-roles">
        <ScrollView style={styles.scroll}>
          <Text type={titleFont} color="primaryBlack" accessibilityRole="header" testID="registration-roles-title">
            {title}
          </Text>
          {roles.map(({ id }) => {
            const key = `roles.${toKeySegment(id)}`;
            return (
              <Text key={id} type="body" color={look.descriptionTextColor} style={[styles.role, look.roleItem]}>
                {t(`${key}.description`, {
                  role: (words) => <Text type="body-bold">{words}</Text>,
                  roleTranslation: f(key),
                  beautyAdvisorTranslation: translateIfPossible(beautyAdvisorTranslation, 'BA') ?? 'BA',
                })}
              </Text>
            );
          })}
        </ScrollView>
        <Button label={f('action.close')} onPress={onClose} style={[styles.button, look.closeButton]} testID="registration-roles-close" />
        <TouchableOpacity accessibilityLabel={f('action.close')} hitSlop={10} onPress={onClose} style={styles.cross}>
          <Icon.ColorSVG name="Close" style={look.icon as DrawingProps} />
        </TouchableOpacity>
      </ModalOverlay>
    </ModalUnderlay>
  );
}

const styles = StyleSheet.create({
  panel: { maxHeight: '100%' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  role: { marginTop: 16 },
  button: { alignSelf: 'center' },
  cross: { position: 'absolute', top: 16, end: 16 },
});
