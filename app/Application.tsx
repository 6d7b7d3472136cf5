import { Navigation } from './navigation/Navigation';

export const Application = () => <Navigation />;
