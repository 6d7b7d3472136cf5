import { Icon } from '@/platform/components/elementary/Icon';
import { useTranslations } from '@/platform/translations/useTranslations';
import { PlayerButton } from './PlayerButton';

type Props = { fullscreen: boolean; toggleFullscreen: () => void; rootTestID: string };

export function RightButtons({ fullscreen, toggleFullscreen, rootTestID }: Props) {
  const { f } = useTranslations();
  return (
    <PlayerButton
      label={f(fullscreen ? 'actions.exitFullScreen' : 'actions.fullScreen')}
      onPress={toggleFullscreen}
      testID={`${rootTestID}-fullScreen`}
    >
      <Icon.SVG name={fullscreen ? 'Minimize' : 'Expand'} style={{ width: 20, height: 20 }} />
    </PlayerButton>
  );
}
