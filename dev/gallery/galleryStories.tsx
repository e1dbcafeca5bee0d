/*
 * Builds the pages of a gallery of controls and hands them to storyGroup as a map from title to
 * component. Each section takes no props and lays out related controls in several states, such as
 * disabled, loading or right-to-left. Then scrolling wraps it, so that a page longer than the
 * screen can be reached to its end. The flashcard pages come from modules of their own and take
 * the same path. A section whose controls must react keeps its own useState, and the pages share
 * no state.
 */
import { languagePairCodes } from '@tavrel/models';
import {
  RightRoundedCardItem as KitRightRoundedCardItem,
  NewIndicator,
  SocializingTopicIconSvg,
  TavrelSwitch,
} from '@tavrel/ui-kit';
import { type ComponentType, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { storyGroup } from '#/app/catalogue/storyGroup';
import { ActivityIndicatorModal } from '#/ui-kit/ActivityIndicatorModal';
import { BackButton } from '#/ui-kit/BackButton';
import { CardInner } from '#/ui-kit/CardInner';
import { CardItem } from '#/ui-kit/CardItem';
import { config } from '#/ui-kit/config';
import { Divider } from '#/ui-kit/Divider';
import { Dots } from '#/ui-kit/Dots';
import { ElevatedContainer } from '#/ui-kit/ElevatedContainer';
import { Flag } from '#/ui-kit/Flag';
import { globalStyles } from '#/ui-kit/globalStyles';
import { Icon, type IconName } from '#/ui-kit/Icon';
import { icons } from '#/ui-kit/icons';
import { LanguageTabs } from '#/ui-kit/LanguageTabs';
import { ListItem, ListItemTextStyle } from '#/ui-kit/ListItem';
import { LoadingCover } from '#/ui-kit/LoadingCover';
import { LoadMoreButton } from '#/ui-kit/LoadMoreButton';
import { animationNames, LottieAnimation } from '#/ui-kit/LottieAnimation';
import { MainHeader } from '#/ui-kit/MainHeader';
import { MediumAndBoldText } from '#/ui-kit/MediumAndBoldText';
import { palette } from '#/ui-kit/palette';
import { RightRoundedCardItem } from '#/ui-kit/RightRoundedCardItem';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { Spinner } from '#/ui-kit/Spinner';
import { StandardButton } from '#/ui-kit/StandardButton';
import { showNativeInfoAlert } from '#/ui-kit/showNativeInfoAlert';
import { AttentionLevel, Palette, TavrelButton } from '#/ui-kit/TavrelButton';
import { TavrelCheckbox } from '#/ui-kit/TavrelCheckbox';
import { TavrelProgressBar } from '#/ui-kit/TavrelProgressBar';
import { TavrelSearchBar } from '#/ui-kit/TavrelSearchBar';
import { TavrelToggle } from '#/ui-kit/TavrelToggle';
import { TextButton } from '#/ui-kit/TextButton';
import { TopTabs } from '#/ui-kit/TopTabs';
import { FlashcardGallery } from './flashcards/FlashcardGallery';
import { PanelGallery } from './flashcards/PanelGallery';
import { PreviewGallery } from './flashcards/PreviewGallery';

/**
 * The usual column of a page, with the padding and the gaps that the sections would otherwise
 * repeat. It reads styles, declared at the end of the module, only when it renders, and by then
 * they exist.
 */
const Stack = ({ children }: { children: ReactNode }) => (
  <View style={styles.stack}>{children}</View>
);
/**
 * Small controls side by side; they wrap to a new line when the width runs out.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * Puts many scripts through the same text styles, so that a glyph missing from a font shows up:
 * Latin with accents, Japanese, Korean, Chinese, Cyrillic, pointed Hebrew, pinyin and IPA. Each
 * font face then gets a line that mixes Cyrillic, Hebrew, digits and Latin. The "as const" keeps
 * the face names as literal types, which lets them index config. The parts given to
 * MediumAndBoldText carry their own spaces at the joins.
 */
const Texts = () => (
  <Stack>
    <Text style={globalStyles.text.h1}>Learn words that stay with you</Text>
    <Text style={globalStyles.text.h2}>¿Cómo se dice? Größe, ça va, ñandú</Text>
    <Text style={globalStyles.text.p}>
      日本語の文 · 한국어 문장 · 中文句子 · Привет, как дела? · שָׁלוֹם עֲלֵיכֶם · nǐ hǎo · ˈkæt ʃiː ðɪs
    </Text>
    <MediumAndBoldText text={['Every card comes back ', 'just before', ' you forget it.']} />
    {(['font', 'font_medium', 'font_medium_italic', 'font_bold', 'font_black'] as const).map(
      (face) => (
        <Text key={face} style={{ fontFamily: config[face], fontSize: 17 }}>
          {face}: Ещё раз, שלום, 12:30 Review
        </Text>
      ),
    )}
  </Stack>
);

/**
 * The first buttons come from the values of Palette, so a palette added there appears here by
 * itself. The others vary attention level, size, icons, and the disabled and loading states, and
 * one label is long enough to test how it wraps. None has an onPress, so a press has no effect
 * outside the button.
 */
const Buttons = () => (
  <Stack>
    {Object.values(Palette).map((name) => (
      <TavrelButton key={name} size="big" palette={name} text={`Start learning ${name}`} />
    ))}
    <TavrelButton size="big" attentionLevel={AttentionLevel.ONE} text="Delete my account" />
    <TavrelButton attentionLevel={AttentionLevel.TWO} text="Undo" />
    <TavrelButton
      text="Add 5 to Deck"
      prepend={() => <Icon name="check" size={16} />}
      append={() => <Icon name="chevron-right" size={14} />}
    />
    <TavrelButton size="small" text="Small" />
    <TavrelButton size="big" disabled text="Disabled" />
    <TavrelButton size="big" loading text="Loading" />
    <TavrelButton
      size="big"
      text="Ask me again tomorrow, when I have more time for reviews and new words"
    />
    <Row>
      <StandardButton text="Standard" width={140} color={palette.shark} />
      <StandardButton text="Standard" width={140} isLoading />
    </Row>
    <TextButton text="Not now" />
  </Stack>
);

/**
 * One boolean drives all the controls, half of them through its opposite, so both states are in
 * view at any time. The second toggle and both switches get no handler and merely follow.
 */
const Switches = () => {
  // It starts as true, so the first box is ticked and the second is empty. Ticking the second
  // calls its handler with next as true, which stores false: the first box empties and the second
  // fills. Storing next unchanged would leave the value at true, and the press would do nothing.
  const [value, setValue] = useState(true);
  return (
    <Stack>
      <TavrelCheckbox label="Don't show this again" value={value} onValueChange={setValue} />
      <TavrelCheckbox
        label="An empty box"
        value={!value}
        onValueChange={(next) => setValue(!next)}
      />
      <Row>
        <TavrelToggle value={value} onValueChange={setValue} />
        <TavrelToggle value={!value} trackWidth={40} ballHeight={20} ballPadding={2} />
        <TavrelSwitch value={value} />
        <TavrelSwitch value={!value} scale={0.7} />
      </Row>
    </Stack>
  );
};

/**
 * Only the first option does something visible. The third has a long title to show how the menu
 * copes with it, and the last is disabled.
 */
const menuOptions = [
  { title: 'Change image', onPress: () => SnackbarAPI.showSnackbar('Flashcard added') },
  { title: 'See translation', onPress: () => undefined },
  { title: 'Report an error in this sentence or its recording', onPress: () => undefined },
  { title: 'Delete flashcard', onPress: () => undefined, disabled: true },
];

/**
 * Uses a bare View and not Stack, whose padding would keep the headers from the edges of the
 * screen. The row of flags adds that padding for itself. It goes through languagePairCodes, so a
 * new pair shows its flag here without a change.
 */
const Headers = () => (
  <View style={{ gap: 12 }}>
    <MainHeader text="Review" showBackButton menuOptions={menuOptions} />
    <MainHeader text="Sentences" langPairCode="en-US_ja-JP" showCrossButton />
    <MainHeader
      text="A quite long title of a screen that has to wrap"
      showBackButton
      showCrossButton
      backgroundColor={palette.white}
    />
    <MainHeader
      text="Centred"
      showBackButton
      shouldCenterText
      reviewProgress={{ reviewProgressPercentage: 40 }}
    />
    <BackButton onPress={() => undefined} />
    <View style={[styles.row, { padding: 16 }]}>
      {languagePairCodes.map((code) => (
        <Flag key={code} langPairCode={code} width={36} height={36} />
      ))}
    </View>
  </View>
);

/**
 * Only the first search bar can be edited, as it alone gets a handler for its text. The others
 * hold fixed text to show the filled, right-to-left, error and loading states. The two progress
 * bars show a partial value and the full 100.
 */
const Fields = () => {
  // Typing and clearing both end here: the clear handler stores an empty string, which comes back
  // to the bar as its text.
  const [text, setText] = useState('');
  return (
    <Stack>
      <TavrelSearchBar
        text={text}
        placeholder="Search for a word"
        onTextChanged={setText}
        onClearText={() => setText('')}
      />
      <TavrelSearchBar text="perro" />
      <TavrelSearchBar text="שלום עולם" isRTLLanguage />
      <TavrelSearchBar text="no such word" isError />
      <TavrelSearchBar text="gato" isLoading />
      <TopTabs
        initialKey="words"
        items={[
          { key: 'words', title: 'WORDS' },
          { key: 'sentences', title: 'SENTENCES' },
        ]}
      />
      <LanguageTabs
        langPairCode="en-US_he-IL"
        isLearnLanguageFirst
        onTabChanged={() => undefined}
      />
      <TavrelProgressBar progressPercentage={60} />
      <TavrelProgressBar progressPercentage={100} />
    </Stack>
  );
};

/**
 * Two components are called RightRoundedCardItem, one from the app and one from the shared kit, so
 * the kit's is imported under another name. They stand one above the other, the first with a
 * Spanish pair and the second with a Hebrew one and a Hebrew title. Handlers that do nothing are
 * passed where a control should look pressable or closable.
 */
const Cards = () => (
  <Stack>
    <RightRoundedCardItem
      title="Pronunciation"
      subtitle="Train your ear with minimal pairs"
      icon={<SocializingTopicIconSvg />}
      hasNewIndicator
      langPairCode="en-US_es-MX"
    />
    <KitRightRoundedCardItem
      title="אוצר מילים"
      subtitle="Hebrew stands on the right"
      icon={<SocializingTopicIconSvg />}
      hasNewIndicator
      langPairCode="en-US_he-IL"
    />
    <CardItem onPress={() => undefined} onClose={() => undefined}>
      <Text style={globalStyles.text.p}>A card that can be closed</Text>
    </CardItem>
    <ListItem>
      <Text style={ListItemTextStyle}>A row of a list</Text>
    </ListItem>
    <ListItem isLoading>
      <Text style={ListItemTextStyle}>A row that loads</Text>
    </ListItem>
    <View style={globalStyles.whiteRoundedCard}>
      <NewIndicator visible style={{ top: 4, right: 4 }} />
      <Text style={globalStyles.text.p}>Something new</Text>
    </View>
    <LoadMoreButton onPress={() => undefined} />
    <Divider />
    <ElevatedContainer containerStyle={{ backgroundColor: palette.white }}>
      <TavrelButton size="big" text="Continue" />
    </ElevatedContainer>
  </Stack>
);

/**
 * Shows waiting states in place, and those that cover the screen on demand, behind buttons.
 * LoadingCover gets a box of fixed height, so that it has an area to fill within the scrolling
 * page.
 */
const Loaders = () => {
  // The modal is mounted only while this is true. Its onClose must set it back to false, or the
  // modal would stay over the page.
  const [isModalShown, setIsModalShown] = useState(false);
  return (
    <Stack>
      <Row>
        <Spinner />
        <Spinner color={palette.shark} radius={10} />
        <View style={{ backgroundColor: palette.pastel_green, borderRadius: 12 }}>
          <Dots />
        </View>
      </Row>
      <View style={{ height: 220 }}>
        <LoadingCover text="Your flashcards are being made" />
      </View>
      <TavrelButton text="Modal" onPress={() => setIsModalShown(true)} />
      <TavrelButton
        text="Snackbar"
        onPress={() => SnackbarAPI.showSnackbar('Flashcard added', { duration: 4000 })}
      />
      <TavrelButton
        text="Alert"
        onPress={() =>
          showNativeInfoAlert({ title: 'Saved', message: 'All is well', buttonText: 'OK' })
        }
      />
      {isModalShown ? <ActivityIndicatorModal onClose={() => setIsModalShown(false)} /> : null}
    </Stack>
  );
};

/**
 * Goes through the keys of icons, so each registered icon appears with its name below. Object.keys
 * is typed as plain strings, hence the cast to IconName.
 */
const Icons = () => (
  <View style={[styles.row, { padding: 16 }]}>
    {(Object.keys(icons) as IconName[]).map((name) => (
      <View key={name} style={{ width: 76, alignItems: 'center', gap: 4 }}>
        <Icon name={name} size={32} />
        <Text style={{ fontFamily: config.font, fontSize: 9 }}>{name}</Text>
      </View>
    ))}
  </View>
);

/**
 * Both styles set a gap, and the later one in the array wins: the result has the padding of 16
 * from stack and the gap of 16 from row, not 12. All animations play at once and in a loop, on
 * grey so that pale shapes can be seen.
 */
const Animations = () => (
  <View style={[styles.stack, styles.row]}>
    {animationNames.map((name) => (
      <LottieAnimation
        key={name}
        animation={name}
        autoplay
        loop
        width={100}
        style={styles.animation}
      />
    ))}
  </View>
);

/**
 * A card with both of its buttons. Neither gets a handler.
 */
const Message = () => (
  <CardInner
    title="Well done!"
    text="You reviewed all the cards of today."
    source="trophy"
    buttonText1="Go on"
    buttonText2="Not now"
  />
);

/**
 * Returns a component and renders nothing yet. Call it once for each story while the module loads,
 * as below: a call during a render would make a new component type each time, and React would
 * mount the section afresh and lose its state. The parameter has a capital letter because JSX
 * takes a lower-case tag for a built-in element.
 */
const scrolling = (Section: ComponentType) => () => (
  <ScrollView>
    <Section />
  </ScrollView>
);

/** Every control of the kit and every kind of card: `&pair=en-US_ja-JP` chooses their language. */
export const galleryStories = storyGroup('Gallery', {
  Flashcards: scrolling(FlashcardGallery),
  'Flashcard Previews': scrolling(PreviewGallery),
  'Word Panels': scrolling(PanelGallery),
  Texts: scrolling(Texts),
  Buttons: scrolling(Buttons),
  Switches: scrolling(Switches),
  Headers: scrolling(Headers),
  Fields: scrolling(Fields),
  Cards: scrolling(Cards),
  Loaders: scrolling(Loaders),
  Animations: scrolling(Animations),
  Icons: scrolling(Icons),
  Message: scrolling(Message),
});

/**
 * Declared after the stories that use it, which works only as long as no section is rendered while
 * this module is still loading.
 */
const styles = StyleSheet.create({
  animation: { backgroundColor: palette.grey_300 },
  stack: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
});
