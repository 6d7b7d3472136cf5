// Must come before everything else that the app loads.
import 'react-native-gesture-handler';
import './engine';
import { getSetting } from '@/platform/device/settings';
import { keepSplashScreen } from '@/platform/device/splashScreen';
import { setUpLogger } from '@/platform/utils/logger';

// The logger silences whatever comes later.
if (!getSetting('API_BFF_URL')) console.error('This build names no backend (API_BFF_URL), so nobody can sign in: see .env.example.');
void setUpLogger();
void keepSplashScreen();
