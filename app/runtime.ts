// Must come before everything else that the app loads.
import 'react-native-gesture-handler';
import '@/app/brand/typography/fontFiles';
