import Figtree400 from '@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf';
import Figtree500 from '@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf';
import Figtree500Italic from '@expo-google-fonts/figtree/500Medium_Italic/Figtree_500Medium_Italic.ttf';
import Figtree700 from '@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf';
import Figtree900 from '@expo-google-fonts/figtree/900Black/Figtree_900Black.ttf';
import Lato400 from '@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf';
import Ubuntu400 from '@expo-google-fonts/ubuntu/400Regular/Ubuntu_400Regular.ttf';
import { loadAsync } from 'expo-font';

/** The system's own faces fill in for the scripts that these lack. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    'CircularStd-Book': Figtree400,
    'CircularStd-Medium': Figtree500,
    'CircularStd-MediumItalic': Figtree500Italic,
    'CircularStd-Bold': Figtree700,
    'CircularStd-Black': Figtree900,
    'Lato-Regular': Lato400,
    Ubuntu: Ubuntu400,
  });
