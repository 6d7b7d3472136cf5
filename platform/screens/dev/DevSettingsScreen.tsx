import { useApolloClient } from '@apollo/client/react';
import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { Bundle } from '@/platform/api/generated/schema';
import { DeleteAllNotificationsDocument } from '@/platform/api/operations';
import { clearCredentials } from '@/platform/auth/credentials';
import { __DEV__storeTokens } from '@/platform/auth/session';
import { getTokens } from '@/platform/auth/tokenStore';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { Button } from '@/platform/components/elementary/Button';
import { Input } from '@/platform/components/elementary/Input';
import { Text } from '@/platform/components/elementary/Text';
import { Form } from '@/platform/components/form/containers';
import { FormStickyHeader } from '@/platform/components/form/FormStickyHeader';
import { platformConfigStore } from '@/platform/config/store';
import { DEV_SETTINGS_DIRECTION, DEV_SETTINGS_REGISTRATION_ENABLED } from '@/platform/constants/environment';
import { commonDetailsRoutes, commonProfileRoutes, moreRoutes, routes } from '@/platform/constants/routes';
import { isRightToLeft, setRightToLeft } from '@/platform/device/layoutDirection';
import { persistentStore } from '@/platform/device/persistentStore';
import { restartApp } from '@/platform/device/restart';
import { getSetting } from '@/platform/device/settings';
import { notificationEvents } from '@/platform/notifications/events';
import { __DEV_ONLY_removeAllOffline } from '@/platform/offline/sync/allEntities';
import { Toggle } from '@/platform/screens/settings/frame/Toggle';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { deleteTranslationsFile } from '@/platform/translations/translationsFile';
import { Player } from './Player';

type Opener = { placeholder: string; route: string; getParams: (text: string, currentRoute: string) => object };

const openers: Opener[] = [
  { placeholder: 'Product ID', route: commonDetailsRoutes.SPP, getParams: (productId) => ({ productId }) },
  { placeholder: 'Article ID', route: commonDetailsRoutes.ARTICLE_DETAILS, getParams: (articleId) => ({ articleId }) },
  {
    placeholder: 'Learning path ID',
    route: commonDetailsRoutes.LESSON_DETAILS,
    getParams: (lessonId) => ({ lessonId, bundle: Bundle.LearningPath }),
  },
  { placeholder: 'Course ID', route: commonDetailsRoutes.LESSON_DETAILS, getParams: (lessonId) => ({ lessonId, bundle: Bundle.Course }) },
  { placeholder: 'Event ID', route: commonDetailsRoutes.EVENT_DETAILS, getParams: (eventId) => ({ eventId }) },
  { placeholder: 'Resource ID', route: commonDetailsRoutes.RESOURCE_DETAILS, getParams: (resourceId) => ({ resourceId }) },
  { placeholder: 'Error status code', route: moreRoutes.DEV_ERROR, getParams: (statusCode) => ({ statusCode }) },
  {
    placeholder: 'Edit Post by ID',
    route: routes.CREATE_POST,
    getParams: (postId, prevScreenName) => ({ postId, prevScreenName }),
  },
  { placeholder: "People's profile[dev - 120161, stage - 179981]", route: commonProfileRoutes.PROFILE, getParams: (id) => ({ id }) },
];

async function deleteTranslations(): Promise<void> {
  for (const language of platformConfigStore.platformConstants.language.supportedLangs) await deleteTranslationsFile(language);
}

async function removeRefreshToken(): Promise<void> {
  const tokens = await getTokens();
  // A shared device keeps its tokens to itself.
  if (tokens) await __DEV__storeTokens({ ...tokens, refresh_token: '' }, Boolean(sessionStorage.getItem('isPublicDevice')));
}

const clearPictures = async (): Promise<void> => void (await Promise.all([Image.clearDiskCache(), Image.clearMemoryCache()]));

const pushExample = () =>
  void setTimeout(() => {
    const now = Date.now();
    notificationEvents.emit('show', {
      uid: now,
      desc: `Message ${now}`,
      header: 'Go to Lessons',
      svgName: 'Gift',
      linkLabel: 'Test Link Label',
      link: { route: moreRoutes.LESSONS },
    });
  }, 2000);

const report = (error: unknown) => console.error('A developer setting failed', error);

/** Tools for testers and for those who help people on their phones */
export function DevSettingsScreen() {
  useFocusedAE_ScreenViewed();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { name } = useRoute();
  const client = useApolloClient();

  const actions: [label: string, action: () => unknown][] = [
    ['Create post', () => navigation.navigate(routes.CREATE_POST, { prevScreenName: name })],
    ['Reset GQL Store', () => client.resetStore()],
    ['Delete translation cash files', deleteTranslations],
    ['Clean biometric', clearCredentials],
    ['Remove refresh token', removeRefreshToken],
    ['Remove offline files', __DEV_ONLY_removeAllOffline],
    ['Open offline dev screen', () => navigation.navigate(moreRoutes.DEV_OFFLINE)],
    ['Clear image cache', clearPictures],
    ['Push example notification in a 2 seconds', pushExample],
    ['Clear notifications in notification center', () => client.mutate({ mutation: DeleteAllNotificationsDocument })],
    ...(platformConfigStore.applicationType.isMonobrand
      ? [['Leaderboard', () => navigation.navigate(moreRoutes.LEADERBOARD)] as [string, () => unknown]]
      : []),
    ['logs', () => navigation.navigate(moreRoutes.DEV_LOGS)],
  ];
  return (
    <Form.ScrollView renderStickyHeader={() => <FormStickyHeader title="Settings" testID="dev-settings" />} testID="dev-settings">
      <View style={styles.page}>
        {openers.map(({ placeholder, route, getParams }) => (
          <IdField key={placeholder} placeholder={placeholder} onSubmit={(text) => navigation.navigate(route, getParams(text, name))} />
        ))}
        {actions.map(([label, action]) => (
          <Button key={label} label={label} onPress={() => void Promise.resolve(action()).catch(report)} />
        ))}
        <RegistrationSwitch />
        <DirectionSwitch />
        <Player />
        <Text type="body-small">{`ENV: ${getSetting('ENVIRONMENT') ?? ''}`}</Text>
      </View>
    </Form.ScrollView>
  );
}

function IdField({ placeholder, onSubmit }: { placeholder: string; onSubmit: (text: string) => void }) {
  const [text, setText] = useState('');
  const submit = () => {
    if (text) onSubmit(text);
  };
  return <Input label={placeholder} value={text} onChangeText={setText} onSubmitEditing={submit} testID={placeholder} />;
}

function RegistrationSwitch() {
  const [stored, setStored] = useState<string | undefined>('');
  useEffect(() => void persistentStore.getItem(DEV_SETTINGS_REGISTRATION_ENABLED).then(setStored, report), []);
  const toggle = () => {
    const next = stored === 'true' ? 'false' : 'true';
    persistentStore.setItem(DEV_SETTINGS_REGISTRATION_ENABLED, next).then(() => setStored(next), report);
  };
  const isOff = platformConfigStore.featureToggle.disableRegistration && (stored === undefined || stored === 'false');
  return <Button label={isOff ? 'Enable registration' : 'Disable registration'} onPress={toggle} testID="registration-switch" />;
}

function DirectionSwitch() {
  const [isAsking, setAsking] = useState(false);
  const isOn = isRightToLeft();
  const change = async () => {
    await persistentStore.setItem(DEV_SETTINGS_DIRECTION, isOn ? 'ltr' : 'rtl');
    setRightToLeft(!isOn);
    await restartApp();
  };
  return (
    <>
      <Toggle text="RTL" value={isOn} onChange={() => setAsking(true)} testID="rtl" />
      <ConfirmDialog
        visible={isAsking}
        title={isOn ? 'Do you want to disable RTL?' : 'Do you want to enable RTL?'}
        subTitle="Application restart is required."
        confirmLabel="Yes"
        onConfirm={() => void change().catch(report)}
        cancelLabel="No"
        onCancel={() => setAsking(false)}
        testID="rtl"
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: 24, gap: 12 },
});
