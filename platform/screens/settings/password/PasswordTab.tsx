/*
 * Shows the password tab either as the form for a new password or, outside edit mode, as a label
 * with a row of dots.
 */
import { View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { useTranslations } from '@/platform/translations/useTranslations';
import { PasswordEdit } from './PasswordEdit';

type Props = { editMode: boolean; onCancelEditMode: () => void; testID: string };

export const PasswordTab = ({ editMode, onCancelEditMode, testID }: Props) =>
  editMode ? <PasswordEdit onCancelEditMode={onCancelEditMode} testID={testID} /> : <PasswordView testID={testID} />;

/**
 * The dots are a fixed text of 18 characters that says nothing about the real length, and
 * aria-hidden keeps screen readers from reading them out.
 */
function PasswordView({ testID }: { testID: string }) {
  const { f } = useTranslations();
  return (
    <View>
      <Text type="body-bold" color="primaryBlack" testID={`${testID}-name`}>
        {f('pages.settings.tabs.password')}
      </Text>
      <Text type="body" color="primaryBlack" aria-hidden testID={`${testID}-value`}>
        {'•'.repeat(18)}
      </Text>
    </View>
  );
}
