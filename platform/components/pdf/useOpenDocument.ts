import { type NavigationProp, type ParamListBase, StackActions, useNavigation } from '@react-navigation/native';
import { routes } from '@/platform/constants/routes';
import { showAlert } from '@/platform/device/alert';
import { openFile } from '@/platform/device/share';
import { openLink } from '@/platform/links/openLink';
import { tryGetLocalURL } from '@/platform/offline/localFiles';
import { useTranslations } from '@/platform/translations/useTranslations';

const isPdf = (address: string) => /\.pdf($|[?#])/i.test(address);

/** Opens a document: its copy on the device in the app, or in another where the app can't show it; what isn't on the device outside. */
export function useOpenDocument() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { f } = useTranslations();
  const refuse = (error: unknown) => {
    console.warn('No app takes the document', error);
    showAlert(f('errors.default'));
  };
  return (url?: string | null): void => {
    if (!url) return;
    const { uri, isLocal } = tryGetLocalURL(url);
    if (!isLocal) void openLink(uri);
    else if (isPdf(url)) navigation.dispatch(StackActions.push(routes.PDF_SIMPLE_VIEW, { document: { url: uri } }));
    else openFile(uri, url.split('/').at(-1) ?? '').catch(refuse);
  };
}
