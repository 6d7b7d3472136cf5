/*
 * Renders the body of a status page from one row of `LABEL_KEYS`: title, description, at most one
 * main button, and a link that sends the mail again. `params.type` picks the row, while `useMail`
 * tells whether a mail can be sent, how many seconds are left and which failure to show. The main
 * button leads to support for a blocked account and otherwise resets navigation to the login page.
 * The link and the timer below it share one countdown, so the link is disabled exactly while the
 * timer shows.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Link } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { HelpDialog } from '@/platform/components/language/HelpDialog';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { AuthErrorType } from '@/platform/constants/screens';
import { useSupportLinks } from '@/platform/settings/supportLinks';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_SMALL_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { fill2Digit } from '@/platform/utils/text';
import { LABEL_KEYS } from './labels';
import { StatusButton } from './StatusButton';
import { StatusText } from './StatusText';
import { useMail } from './useMail';

const brandTitle = platformConfigStore.platformFonts['auth-error'].title;
const brandStyles = platformConfigStore.platformStyles['auth-error'];
const { hideHelp } = platformConfigStore.platformConstants.help;

/**
 * These kinds take 'heading-m' in place of the brand's title font. Small screens override both
 * with 'heading-xs'.
 */
const plainTitles: readonly AuthErrorType[] = [AuthErrorType.LinkExpired, AuthErrorType.LinkActivated, AuthErrorType.AccountIsBlocked];

/**
 * The intersection narrows `type` to the keys of `LABEL_KEYS`, so the lookup below finds a row.
 * AuthErrorScreen proves this with `hasLabels` before it renders the component.
 */
type Props = { params: AllRoutes['Auth error'] & { type: keyof typeof LABEL_KEYS }; color: ColorName };

/** What stands between somebody and the app, and what to do about it */
export function AccountStatus({ params, color }: Props) {
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  // Called for each kind, as hooks cannot be conditional. For UpdatePassword with an address,
  // mounting already sends a mail.
  const { canSend, send, countdown, failure } = useMail(params);
  const { type, isEmployeeId } = params;
  // Kinds without a wording for employee ids fall back on the common description, so CheckEmail
  // reads the same whether or not `isEmployeeId` is set.
  const { id, title, description, employeeIdDescription = description, button, width } = LABEL_KEYS[type];
  // The main button and the resend link both add '-button' to this id. They do not clash, because
  // the kinds that can send, CheckEmail and UpdatePassword, have no `button` in their rows.
  const testID = `auth-error-${id}`;
  const isThankYou = type === AuthErrorType.ThankYou;
  const titleType = plainTitles.includes(type) ? 'heading-m' : brandTitle;

  return (
    <>
      <StatusText
        title={f(title)}
        titleType={IS_SMALL_SCREEN() ? 'heading-xs' : titleType}
        titleStyle={isThankYou ? brandStyles?.thankYouTitle : brandStyles?.title}
        // Nobody should wait for a mail that did not go out.
        description={f(failure ?? (isEmployeeId ? employeeIdDescription : description))}
        descriptionStyle={isThankYou && styles.thankYou}
        width={width}
        color={color}
        testID={testID}
      />
      {type === AuthErrorType.AccountIsBlocked && <SupportButton testID={testID} />}
      {type !== AuthErrorType.AccountIsBlocked && button && (
        <StatusButton label={f(button)} onPress={() => navigation.reset({ index: 0, routes: [{ name: routes.LOGIN }] })} testID={testID} />
      )}
      {canSend && (
        <Link
          label={f('actions.resendEmail')}
          color={color}
          disabled={countdown > 0}
          onPress={send}
          containerStyle={styles.resend}
          testID={`${testID}-button`}
        />
      )}
      {canSend && countdown > 0 && (
        <Text type="body" color="inactive1" style={styles.timer} testID={`${testID}-timer`}>
          {`00:${fill2Digit(countdown)}`}
        </Text>
      )}
    </>
  );
}

/**
 * Being a component of its own, it runs `useSupportLinks` only for a blocked account, the one kind
 * that renders it.
 */
function SupportButton({ testID }: { testID: string }) {
  const { f } = useTranslations();
  const { supportEmails, hideHelpButton, isHelpDialogVisible, onPressHelp, onCloseHelpDialog } = useSupportLinks();
  // This flag removes button and dialog together, while the brand's `hideHelp` drops just the
  // dialog and leaves the button calling `onPressHelp`. The return has to stay below the hooks,
  // whose order must not change between renders.
  if (hideHelpButton) return null;
  return (
    <>
      <StatusButton label={f('pages.login.blocked.support')} onPress={onPressHelp} testID={testID} />
      {!hideHelp && (
        <HelpDialog visible={isHelpDialogVisible} onClose={onCloseHelpDialog} supportAreas={supportEmails} testID="auth-error" />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  resend: { marginTop: screenSized({ small: 16, default: 32 }) },
  thankYou: { paddingHorizontal: screenSized({ small: 10, default: 4 }) },
  timer: { marginTop: 16 },
});
