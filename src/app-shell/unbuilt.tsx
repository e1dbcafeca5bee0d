import { StyleSheet, Text, View } from 'react-native';
import type { AnyComponent } from './lazyComponent';
import { modalApi } from './modalApi';
import type { ModalName } from './modalNames';
import { navigationApi } from './navigationApi';
import type { RouteName } from './routeNames';

interface PageProps {
  title: string;
  onBack: () => void;
}

const Page = ({ title, onBack }: PageProps) => (
  <View style={styles.page}>
    <Text style={styles.text}>{title}</Text>
    <Text style={styles.link} onPress={onBack} accessibilityRole="button">
      Back
    </Text>
  </View>
);

/** Stands where a screen is still to come; it goes when the last one is there. */
export const unbuiltScreen =
  (name: RouteName): AnyComponent =>
  () => <Page title={`${name} is still being made.`} onBack={navigationApi.goBack} />;

export const unbuiltModal =
  (name: ModalName): AnyComponent =>
  () => <Page title={`${name} is still being made.`} onBack={modalApi.closeModal} />;

const styles = StyleSheet.create({
  page: { flex: 1, gap: 24, padding: 32, justifyContent: 'center', backgroundColor: 'white' },
  text: { fontSize: 18, textAlign: 'center' },
  link: { fontSize: 18, textAlign: 'center', color: '#269276' },
});
