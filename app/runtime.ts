// Must come before everything else that the app loads.
import 'react-native-gesture-handler';
import './engine';
import { keepSplashScreen } from '@/platform/device/splashScreen';
import { setUpLogger } from '@/platform/utils/logger';

void setUpLogger();
void keepSplashScreen();
