/*
 * Lets a developer pick one story from a grouped list, shows it under a header and remembers the
 * choice in key-value storage. One piece of state drives the screen: it is undefined while storage
 * is being read, and a key afterwards. A key that belongs to a story shows that story, any other
 * key the list. Choosing a story and going back to the list use the same setter.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigationApi } from '#/navigation/navigationApi';
import { isDevMode } from '#/platform/buildSettings';
import { keyValueStorage } from '#/platform/keyValueStorage';
import { logFailure } from '#/services/logFailure';
import { config } from '#/ui-kit/config';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import type { StoryGroup } from './storyGroup';
import { storyGroups } from './storyGroups';

const SHOWN_KEY = 'componentCatalogue.shownStory';

/** Some stories of different groups share a name. */
const keyOf = (group: StoryGroup, name: string) => `${group.name}/${name}`;

/** The story that was open last, also before a restart; nothing for the list. */
const useShownStory = () => {
  const [shown, setShown] = useState<string>();
  useEffect(() => {
    keyValueStorage.getItem(SHOWN_KEY).then(
      (key) => setShown(key ?? ''),
      (error) => logFailure('The last story is unknown', error),
    );
  }, []);
  // The screen changes at once and the write runs behind it; a failed write is only logged, so the
  // choice still holds while the catalogue stays mounted.
  const show = (key: string) => {
    setShown(key);
    keyValueStorage
      .setItem(SHOWN_KEY, key)
      .catch((error) => logFailure('The story was not kept', error));
  };
  return [shown, show] as const;
};

/**
 * Inside one group the bare name is enough as React key, while onChoose gets the full key.
 */
const StoryList = ({ onChoose }: { onChoose: (key: string) => void }) => (
  <ScrollView contentContainerStyle={styles.list}>
    {storyGroups.map((group) => (
      <View key={group.name}>
        <Text accessibilityRole="header" style={styles.group}>
          {group.name}
        </Text>
        {group.stories.map(({ name }) => (
          <TouchableOpacity
            key={name}
            accessibilityRole="button"
            onPress={() => onChoose(keyOf(group, name))}
            style={styles.story}
          >
            <Text style={styles.name}>{name}</Text>
          </TouchableOpacity>
        ))}
      </View>
    ))}
  </ScrollView>
);

/** Components by themselves, for developers: a list, and behind each name the real thing. */
export const ComponentCatalogue = () => {
  const [shown, show] = useShownStory();
  // Waiting for the stored key keeps the list from flashing up before a remembered story.
  if (!isDevMode || shown === undefined) return null;
  const story = storyGroups
    .flatMap((group) => group.stories.map((each) => ({ ...each, key: keyOf(group, each.name) })))
    .find(({ key }) => key === shown);

  // The back button has two levels: from a story it returns to the list, and from the list it
  // leaves the catalogue.
  return (
    <View style={styles.screen}>
      <MainHeader
        backgroundColor={palette.white}
        showBackButton
        text={story?.name ?? 'Components'}
        onBackOrCrossButtonPressed={() => (story ? show('') : navigationApi.goBack())}
      />
      {story ? (
        <View key={shown} style={styles.frame}>
          {story.render()}
        </View>
      ) : (
        <StoryList onChoose={show} />
      )}
    </View>
  );
};

/**
 * The frame clips what a story draws beyond its area, so that it can't cover the header.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  frame: { flex: 1, overflow: 'hidden' },
  list: { paddingHorizontal: 20, paddingBottom: 20 },
  group: { marginTop: 16, color: palette.grey_600, fontFamily: config.font_medium, fontSize: 14 },
  story: { paddingVertical: 14, borderBottomWidth: 1, borderBottomColor: palette.grey_200 },
  name: { color: palette.shark, fontFamily: config.font, fontSize: 17 },
});
