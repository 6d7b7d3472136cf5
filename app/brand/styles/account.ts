import { StyleSheet } from 'react-native';
import type { PlatformStyles } from '@/platform/config/types/styles';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { colors } from '@/app/brand/colors';
import { capitalize } from './shared';

/** Sign-in, registration and settings */
export const account = {
  login: {
    loginBtn: { minWidth: 87 },
    passwordBtn: { width: 159 },
    'public-device-checkbox': { marginTop: 10 },
    'login-form': {
      secondaryIconStyle: {
        width: 136,
        height: 69,
        alignSelf: 'center',
        marginTop: screenSized({ default: 69, tablet: 86 }),
        marginBottom: screenSized({ default: 40, tablet: 49 }),
      },
      form: { paddingHorizontal: screenSized({ default: 32, tablet: 75 }) },
    },
  },
  registration: {
    header: {
      title: { ...capitalize, marginBottom: 32 },
      disabledInput: { color: colors.primaryBlack, opacity: 0.6, borderBottomWidth: 0 },
    },
    inputField: { marginTop: 16 },
    phoneField: { marginTop: 0 },
    'submit-button': { width: 159 },
    role: {
      descriptionTextColor: 'primary2',
      closeButton: { minWidth: 90, marginTop: 24 },
      clickHereButton: { textDecorationLine: 'none' },
      helperText: { color: colors.secondary2, marginBottom: 16 },
      roleField: { marginTop: 20 },
    },
    checkboxes: { links: { textDecorationLine: 'none' } },
  },
  'update-password': { titleStyle: capitalize, submitStyle: { marginTop: 48, width: screenSized({ default: 185, tablet: 195 }) } },
  'auth-error': {
    title: capitalize,
    thankYouTitle: capitalize,
    // Names the phone's own way to sign in, whose spelling must stay
    biometricTitle: { textTransform: 'none' },
    button: { borderColor: colors.primaryWhite, marginTop: 25 },
    biometricLink: capitalize,
  },
  settings: {
    titleColor: 'primaryWhite',
    'hero-mage': { titleContainer: { bottom: 70 } },
    contentStyle: {
      portrait: { paddingHorizontal: screenSized({ default: 16, tablet: 40 }) },
      landscape: { paddingHorizontal: screenSized({ default: 16, tablet: 168 }) },
    },
    content: { marginTop: 16 },
    tabs: {
      tabContainer: { paddingVertical: 14, top: -25 },
      checkedBorder: { borderColor: colors.secondary2 },
      tabLabelStyle: capitalize,
    },
    'personal-tab': {
      noPhoto: { backgroundColor: colors.primary1, borderWidth: 2, borderColor: colors.primaryWhite },
      'delete-account': { marginBottom: 30 },
      edit: { 'phone-code': { default: { width: 128 } } },
    },
    'phone-input': { widthCorrecton: 227 },
    // The label of the first field stands above it.
    loading: { ...StyleSheet.absoluteFill, top: -16 },
    'edit-buttons': { container: { marginTop: 40 }, button: { minWidth: IS_TABLET_SCREEN ? 100 : 187 } },
    'downloads-tab': { progress: {}, progressContainer: { marginTop: 12 } },
    'button-loading': { buttonContainer: { borderRadius: 4, minWidth: 120, minHeight: 29 }, loading: { width: 20, height: 20 } },
  },
  'data-field': { title: capitalize },
} satisfies Partial<PlatformStyles>;
