import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigationApi } from '#/navigation/navigationApi';
import { isDevMode } from '#/platform/buildSettings';
import { config } from '#/ui-kit/config';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { catalogueStories } from './catalogueStories';

/** Components by themselves, for developers: a list, and behind each name the real thing. */
export const ComponentCatalogue = () => {
  const [shown, setShown] = useState<string>();
  const story = catalogueStories
    .flatMap(({ stories }) => stories)
    .find(({ name }) => name === shown);

  if (!isDevMode) return null;
  return (
    <View style={styles.screen}>
      <MainHeader
        backgroundColor={palette.white}
        showBackButton
        text={story?.name ?? 'Components'}
        onBackOrCrossButtonPressed={() => (story ? setShown(undefined) : navigationApi.goBack())}
      />
      {story ? (
        story.render()
      ) : (
        <ScrollView contentContainerStyle={styles.list}>
          {catalogueStories.map((group) => (
            <View key={group.name}>
              <Text style={styles.group}>{group.name}</Text>
              {group.stories.map(({ name }) => (
                <TouchableOpacity
                  key={name}
                  accessibilityRole="button"
                  onPress={() => setShown(name)}
                  style={styles.story}
                >
                  <Text style={styles.name}>{name}</Text>
                </TouchableOpacity>
              ))}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  list: { paddingHorizontal: 20, paddingBottom: 20 },
  group: { marginTop: 16, color: palette.grey_600, fontFamily: config.font_medium, fontSize: 14 },
  story: { paddingVertical: 14, borderBottomWidth: 1, borderBottomColor: palette.grey_200 },
  name: { color: palette.shark, fontFamily: config.font, fontSize: 17 },
});
