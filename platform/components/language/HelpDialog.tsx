/*
 * Shows a dialog with a link for each support area, which opens a letter to it. Whether it is open
 * is the caller's state: confirming and cancelling both call onClose, but pressing a link does
 * not.
 */
import { StyleSheet, View } from 'react-native';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { Link } from '@/platform/components/elementary/Link';
import { openLink } from '@/platform/links/openLink';
import type { BrandSettings } from '@/platform/storage/types';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';

type Props = { visible: boolean; onClose: () => void; supportAreas?: BrandSettings['supportEmails']; testID?: string };

const areaFont = screenSized({ small: 'body-small-bold-caps', default: 'body-bold-caps' } as const);

/** Lets the user choose whom to write to. Where there is no choice, callers open the letter themselves. */
export function HelpDialog({ visible, onClose, supportAreas = [], testID }: Props) {
  const { f } = useTranslations();
  // With fewer than two areas nothing is drawn, even when `visible` is true. The hook stands above
  // this return so that it runs on every render.
  if (supportAreas.length < 2) return null;
  // A link that already contains 'mailto:' is opened unchanged; otherwise the prefix is added.
  // Links are also the keys, so they must differ. A missing testID stays undefined instead of
  // becoming 'undefined-help-dialog'.
  return (
    <ConfirmDialog
      visible={visible}
      title={f('help.dialog.title')}
      confirmLabel={f('action.close')}
      onConfirm={onClose}
      cancelType="right-top"
      onCancel={onClose}
      testID={testID && `${testID}-help-dialog`}
    >
      <View style={styles.areas}>
        {supportAreas.map(({ title, link }) => (
          <Link
            key={link}
            label={title}
            fontType={areaFont}
            color="primaryBlack"
            onPress={() => void openLink(link.includes('mailto:') ? link : `mailto:${link}`)}
          />
        ))}
      </View>
    </ConfirmDialog>
  );
}

const styles = StyleSheet.create({ areas: { alignItems: 'center', gap: 24, marginTop: 24 } });
