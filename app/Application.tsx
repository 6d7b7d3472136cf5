import { App } from '@/platform/shell/App';
import { getClient } from './getClient';
import { Navigation } from './navigation/Navigation';

export const Application = () => <App getClient={getClient} NavigatorComponent={<Navigation />} />;
