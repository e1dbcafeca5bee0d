/*
 * Shows one grammar topic in full: a header with its title, then the introduction on a coloured
 * band and the Markdown content below. The whole topic arrives with the route, so nothing is
 * loaded here. The header stands outside the scroll view and stays in place, while band and
 * content scroll together.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { leaveRoute } from '#/navigation/leaveRoute';
import { Gradient } from '#/platform/Gradient';
import { config } from '#/ui-kit/config';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';
import { bandColors } from '../bandColors';
import { MarkdownTopicInfoRenderer } from '../markdown/MarkdownTopicInfoRenderer';
import type { GrammarTopic } from './grammarTopic';

/**
 * In characters, without the dots. The test of the guides allows titles up to the same length, so
 * theirs appear whole.
 */
const LONGEST_TITLE = 25;

/**
 * A title of 25 characters stays as it is; one of 26 becomes its first 25 and three dots, 28 in
 * all.
 */
const shorten = (title: string) =>
  title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE)}...` : title;

/**
 * Only the content goes through the Markdown renderer. The introduction is plain text, so an
 * asterisk in it would be shown as one.
 */
export const GrammarTopicDetailScreen = ({
  route: {
    params: { topic },
  },
}: {
  route: { params: { topic: GrammarTopic } };
}) => (
  <NotchAwareFullView>
    <MainHeader
      showBackButton
      backgroundColor={palette.white}
      routeName="GrammarGuideTopicDetail"
      text={shorten(topic.title)}
      useInsets={false}
      onBackOrCrossButtonPressed={() => {
        // The name given to the header as routeName, repeated; keep both alike.
        leaveRoute('GrammarGuideTopicDetail');
      }}
    />
    <ScrollView style={styles.text}>
      <Gradient colors={bandColors} style={styles.band}>
        <Text style={styles.introduction}>{topic.introduction}</Text>
      </Gradient>
      <MarkdownTopicInfoRenderer content={topic.content} />
    </ScrollView>
  </NotchAwareFullView>
);

/**
 * The introduction is white, so it depends on the band's colours behind it to be readable.
 */
const styles = StyleSheet.create({
  text: { flex: 1 },
  band: { padding: scale(16) },
  introduction: {
    color: palette.white,
    fontFamily: config.font,
    fontSize: MVS(16),
    letterSpacing: scale(0.1),
    lineHeight: MVS(22),
  },
});
