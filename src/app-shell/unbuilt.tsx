import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { IdeaPersonSVG } from '#/ui-kit/drawings/IdeaPersonSVG';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { t } from './i18n';
import type { AnyComponent } from './lazyComponent';
import { modalApi } from './modalApi';
import type { ModalName } from './modalNames';
import { navigationApi } from './navigationApi';
import type { RouteName } from './routeNames';

interface PageProps {
  name: string;
  onBack: () => void;
}

const Page = ({ name, onBack }: PageProps) => (
  <View style={styles.page}>
    <IdeaPersonSVG height={180} />
    <Text style={styles.text}>{`${name} is still being made.`}</Text>
    <TavrelButton text={t('BACK')} containerStyle={styles.button} onPress={onBack} />
  </View>
);

/** Stands where a screen is still to come; it goes when the last one is there. */
export const unbuiltScreen =
  (name: RouteName): AnyComponent =>
  () => <Page name={name} onBack={navigationApi.goBack} />;

export const unbuiltModal =
  (name: ModalName): AnyComponent =>
  () => <Page name={name} onBack={modalApi.closeModal} />;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: palette.white,
  },
  text: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
  button: { width: 160 },
});
