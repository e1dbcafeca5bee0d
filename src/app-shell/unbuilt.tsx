import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { IdeaPersonSVG } from '#/ui-kit/drawings/IdeaPersonSVG';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';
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

/** "WordGameLeaderboardScreen" as a learner would say it. */
const toTitle = (name: string) =>
  name
    .replace(/(Modal|Screen)$/, '')
    .replace(/([a-z])(?=[A-Z])/g, '$1 ')
    .replace(/^Bot /, '');

const Page = ({ name, onBack }: PageProps) => (
  <View style={styles.page}>
    <IdeaPersonSVG height={180} />
    <View style={styles.texts}>
      <Text style={styles.title}>{toTitle(name)}</Text>
      <Text style={styles.text}>This page is still being made.</Text>
    </View>
    <TavrelButton text={t('BACK')} containerStyle={styles.button} onPress={onBack} />
  </View>
);

const ModalPage = ({ name }: { name: ModalName }) => {
  useBackButton(() => {
    modalApi.closeModal();
    return true;
  });
  return <Page name={name} onBack={modalApi.closeModal} />;
};

/** Stands where a screen is still to come; it goes when the last one is there. */
export const unbuiltScreen =
  (name: RouteName): AnyComponent =>
  () => <Page name={name} onBack={navigationApi.goBack} />;

export const unbuiltModal =
  (name: ModalName): AnyComponent =>
  () => <ModalPage name={name} />;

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
  texts: { gap: 8 },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 22,
    lineHeight: 28,
    textAlign: 'center',
  },
  text: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
  },
  button: { width: 160 },
});
