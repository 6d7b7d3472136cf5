/*
 * Shows the settings as tabs under a hero header, one tab's content at a time, either for reading
 * or as an open form. The outer component owns the symbol that stands for the open form, because
 * both the guard against losing changes and the tabs have to close it. The inner one picks the
 * tab, reads the user and passes the update functions down. Going back, opening the search and
 * switching tabs all pass through the guard's onTryLeave, which holds the action while a form has
 * unsaved changes.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { type Dispatch, type SetStateAction, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { PageType } from '@/platform/api/generated/schema';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { FormHeader } from '@/platform/components/form/FormHeader';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { HeroImage } from '@/platform/components/heroes/HeroImage';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { type commonProfileRoutes, routes } from '@/platform/constants/routes';
import { cleanImagePickerAll } from '@/platform/media/photos';
import { useUser } from '@/platform/profile/useUser';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { BaseDirtyContextProvider, useBaseDirtyContext } from './frame/BaseDirtyContext';
import { SettingsLoading } from './frame/SettingsLoading';
import { Tabs } from './frame/Tabs';
import { Title } from './frame/Title';
import { DownloadsTab } from './downloads/DownloadsTab';
import { JobTab } from './job/JobTab';
import { PasswordTab } from './password/PasswordTab';
import { PersonalTab } from './personal/PersonalTab';
import {
  DOWNLOADS_KEY,
  filterSettingsTabs,
  JOB_DATA_KEY,
  PASSWORD_KEY,
  PERSONAL_DATA_KEY,
  rootTestID,
  SETTINGS_ALL_TABS,
  type SettingsTab,
} from './settingsTabs';

const look = platformConfigStore.platformStyles.settings;

/**
 * The setting covers just the next layout, so this is called again right before each state change
 * that should move smoothly.
 */
const animateNextLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

const useSettingsRoute = () => useRoute<RouteProp<AllRoutes, typeof commonProfileRoutes.SETTINGS>>();

function Screen() {
  // Whoever was led to a tab has something to fill in there.
  const { activeTab } = useSettingsRoute().params ?? {};
  // Each form that opens has a name of its own: an answer that comes late must not close the next one.
  const [openForm, setOpenForm] = useState(() => (activeTab ? Symbol(activeTab) : undefined));
  // The provider has to stand above Settings, which reads the guard from context. On a confirmed
  // discard the form is closed first, and the held action runs after that.
  return (
    <BaseDirtyContextProvider onDiscard={() => setOpenForm(undefined)} testID={rootTestID}>
      <Settings openForm={openForm} setOpenForm={setOpenForm} />
    </BaseDirtyContextProvider>
  );
}

export const SettingsScreen = withError(Screen);

/**
 * An undefined openForm means that the tab is shown for reading.
 */
type Props = { openForm?: symbol; setOpenForm: Dispatch<SetStateAction<symbol | undefined>> };

function Settings({ openForm, setOpenForm }: Props) {
  const { params } = useSettingsRoute();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { f } = useTranslations();
  const { currentUser: user, updateUser, updatePhoto, pageLoading, userLoading } = useUser();
  const { isPublicDevice } = useSessionContext().sessionState;
  const { areInputsDirty, onTryLeave } = useBaseDirtyContext();
  // A route param that names none of the tabs falls back to the personal data. The param only sets
  // the start; a later change of it doesn't move the choice. The tab in use is derived from this
  // state at each rendering, so a password tab chosen before the user has loaded still gives way
  // once the user proves to be an SSO one.
  const [chosenTab, setActiveTab] = useState<SettingsTab>(SETTINGS_ALL_TABS.find((tab) => tab === params?.activeTab) ?? PERSONAL_DATA_KEY);
  useFocusedAE_ScreenViewed();
  // Whoever comes back later finds the data, or the changes that were left behind.
  useFocusedScreen(undefined, () => {
    if (!areInputsDirty) setOpenForm(undefined);
  });

  // The identity provider keeps the password.
  const activeTab = chosenTab === PASSWORD_KEY && user?.isSso ? PERSONAL_DATA_KEY : chosenTab;
  // A user who hasn't loaded yet counts as one without SSO here.
  const offeredTabs = filterSettingsTabs(Boolean(user?.isSso), Boolean(isPublicDevice));
  // Whoever was led to a page that others don't need finds the way back to it.
  const tabs = SETTINGS_ALL_TABS.filter((tab) => offeredTabs.includes(tab) || (tab === JOB_DATA_KEY && tab === params?.activeTab));
  // A key like 'a.b.c' gives 'c', and a key without a dot stays whole. The result goes into test
  // IDs only.
  const tabName = activeTab.split('.').at(-1);
  const title = f('navigation.items.settings');
  const headerActions = {
    // Without unsaved changes the action runs at once.
    onBackPress: () => onTryLeave(() => navigation.goBack()),
    onSearchPress: () => onTryLeave(() => navigation.navigate(routes.SEARCH)),
  };
  const edit = () => {
    animateNextLayout();
    // Pressing edit twice for the same tab still gives two different symbols, since the text is a
    // mere description and plays no part in comparing them.
    setOpenForm(Symbol(activeTab));
  };
  const closeForm = () => {
    animateNextLayout();
    // Here openForm is the symbol from the rendering that made this function, while form is the
    // current one. If a save begun under symbol A ends after a tab change has set symbol B, the
    // two differ and B stays open.
    setOpenForm((form) => (form === openForm ? undefined : form));
  };

  // The cleanup waits for the upload, which is given the photo by its path. If the upload rejects,
  // the cleanup is skipped and the error goes to the caller.
  const uploadPhoto = async (photo: { path: string }) => {
    await updatePhoto(photo, 'avatar');
    await cleanImagePickerAll();
  };
  // The tabs learn whether a form is open, not which symbol it has. The downloads tab gets neither
  // of these, as it has nothing to edit.
  const tabProps = { editMode: Boolean(openForm), onCancelEditMode: closeForm };

  return (
    <Form.ScrollView
      loading={pageLoading}
      statusBarParams={{ type: 'white-gradient' }}
      renderHeader={() => (
        <FormHeader
          {...headerActions}
          renderHeaderContent={() => (
            <HeroImage
              pageType={PageType.Profile}
              titleText={title}
              titleDefaultColor={look.titleColor}
              heroTitleContainerStyle={[styles.heroTitle, look['hero-mage']?.titleContainer]}
              style={styles.hero}
              testID={`${rootTestID}-header-${tabName}`}
            >
              <Tabs
                tabs={user ? tabs : []}
                activeTab={activeTab}
                onTabSelect={(tab) =>
                  onTryLeave(() => {
                    animateNextLayout();
                    setActiveTab(tab);
                    // An open form carries over to the next tab under a new symbol, and a closed
                    // one stays closed. After a discard the form has already been set to
                    // undefined, so this updater finds none and the next tab opens for reading.
                    setOpenForm((form) => form && Symbol(tab));
                  })
                }
                disabled={userLoading}
                testID={`${rootTestID}-hero-tabs-${tabName}`}
              />
            </HeroImage>
          )}
          testID={`${rootTestID}-form-header`}
        />
      )}
      renderFloatingHeader={() => <HeaderFloating {...headerActions} title={title} testID={`${rootTestID}-header`} />}
      testID={`${rootTestID}-screen`}
    >
      <View style={[styles.page, useScreenOriented(look.contentStyle), look.content]}>
        <Title
          name={activeTab}
          showEdit={!openForm && activeTab !== DOWNLOADS_KEY}
          onEditPress={edit}
          disabled={userLoading}
          testID={rootTestID}
        />
        <View style={[styles.card, look.contentContainer]}>
          {user && activeTab === PERSONAL_DATA_KEY && (
            <PersonalTab
              {...tabProps}
              user={user}
              updateUser={updateUser}
              uploadPhoto={uploadPhoto}
              testID={`${rootTestID}-personal-data`}
            />
          )}
          {activeTab === DOWNLOADS_KEY && <DownloadsTab testID={`${rootTestID}-downloads`} />}
          {user && activeTab === JOB_DATA_KEY && (
            <JobTab {...tabProps} user={user} updateUser={updateUser} testID={`${rootTestID}-job-data`} />
          )}
          {activeTab === PASSWORD_KEY && <PasswordTab {...tabProps} testID={`${rootTestID}-password`} />}
          <SettingsLoading hide={!userLoading} activeTab={activeTab} />
        </View>
      </View>
    </Form.ScrollView>
  );
}

/**
 * The title uses start and end instead of left and right, so that it follows the writing
 * direction.
 */
const styles = StyleSheet.create({
  hero: { width: '100%', height: 248, justifyContent: 'flex-end' },
  heroTitle: { position: 'absolute', start: 24, end: 24, marginBottom: 8, alignItems: 'center' },
  page: { paddingBottom: 32 },
  card: { marginTop: 16 },
});
