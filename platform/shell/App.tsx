import { crashService } from '@/platform/device/crashService';
import { Content, type ContentProps } from './Content';
import { DeviceIntegrity } from './DeviceIntegrity';
import { ForceUpdateWrapper } from './force-update/ForceUpdateWrapper';
import { InactivityTimeout } from './InactivityTimeout';
import { TranslationsWrapper } from './TranslationsWrapper';

crashService.start().catch((error: unknown) => console.warn('There are no crash reports', error));

/** Everything that must be well before the first screen shows */
export const App = (props: ContentProps) => (
  <DeviceIntegrity>
    <InactivityTimeout>
      <ForceUpdateWrapper>
        <TranslationsWrapper>
          <Content {...props} />
        </TranslationsWrapper>
      </ForceUpdateWrapper>
    </InactivityTimeout>
  </DeviceIntegrity>
);
