import { StyleSheet, View } from 'react-native';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { Icon } from '@/platform/components/elementary/Icon';
import { Link } from '@/platform/components/elementary/Link';
import { platformConfigStore } from '@/platform/config/store';
import { openLink } from '@/platform/links/openLink';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = { icsFile?: string | null; visible: boolean; onClose: () => void; testID: string };

const { calendarButtonWrapper } = platformConfigStore.platformStyles.event['event-button'];

/** Tells somebody who registers to keep the time free. */
export function ReminderDialog({ icsFile, visible, onClose, testID }: Props) {
  const { f } = useTranslations();
  return (
    <ConfirmDialog
      visible={visible}
      title={f('pages.events.registrationDialog.title')}
      subTitle={f('pages.events.registrationDialog.subtitle')}
      confirmLabel={f('actions.gotIt')}
      onConfirm={onClose}
      cancelType="right-top"
      onCancel={onClose}
      testID={`${testID}-reg-reminder`}
    >
      {!!icsFile && (
        <View style={[styles.calendar, calendarButtonWrapper]}>
          <Icon.ColorSVG name="CalendarFilled" />
          <Link
            label={f('actions.addToCalendar')}
            fontType="body-bold"
            onPress={() => void openLink(icsFile)}
            testID={`${testID}-calendar-link`}
          />
        </View>
      )}
    </ConfirmDialog>
  );
}

const styles = StyleSheet.create({ calendar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 } });
