/*
 * Draws a profile card with a title, a body and an info button. The body is the item's own Content
 * component if it has one, and otherwise a ProfileStatBox for each stat, which also receives the
 * loading and error flags. On an error the disabled icon takes the place of the normal one, which
 * stays if the item has no disabled icon.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { modalApi } from '#/navigation/modalApi';
import { InfoCircleAltSvg } from '#/ui-kit/drawings/InfoCircleAltSvg';
import { getBoldFontForSize } from '#/ui-kit/fontStyles';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { ProfileStatBox } from './ProfileStatBox';
import type { ProfileTileData } from './profileTile';

/** A card with what the learner has reached, and a button that explains it. */
export const ProfileCEFRTile = ({
  infoTextBody,
  isError,
  isLoading,
  item: { content: Content, icon, iconDisabled, stats, title },
  onInfoTapped,
  shouldHideInfo = false,
  style,
}: ProfileTileData) => (
  <View style={[styles.shadow, style]}>
    <View style={styles.card}>
      <View style={styles.titleRow}>
        {icon ? <View style={styles.icon}>{(isError && iconDisabled) || icon}</View> : null}
        <Text style={styles.title}>{title}</Text>
      </View>
      <View style={styles.content}>
        {Content ? (
          <Content />
        ) : (
          stats?.map((stat) => (
            <ProfileStatBox
              key={stat.descriptor}
              isError={isError}
              isLoading={isLoading}
              {...stat}
            />
          ))
        )}
      </View>
      {shouldHideInfo ? null : (
        <TouchableOpacity
          accessibilityLabel={`Info: ${title}`}
          accessibilityRole="button"
          hitSlop={12}
          onPress={() => {
            // The modal opens first, and then the caller is told through onInfoTapped if it passed
            // one.
            modalApi.openModal('InfoTextModal', { body: infoTextBody });
            onInfoTapped?.();
          }}
          style={styles.info}
        >
          <InfoCircleAltSvg width={20} height={20} />
        </TouchableOpacity>
      )}
    </View>
  </View>
);

/**
 * The shadow has a view of its own because on iOS a view that hides its overflow also cuts off its
 * shadow. The card's height is fixed: of 160 points, the borders take 2, the padding 32, the title
 * row 22 and the margin 27, which leaves 77 for the content. Anything that reaches past the card's
 * edge is cut off.
 */
const styles = StyleSheet.create({
  shadow: { ...globalStyles.shadowLight, alignSelf: 'stretch', marginTop: 10 },
  card: {
    height: 160,
    overflow: 'hidden',
    padding: 16,
    borderColor: palette.grey_200,
    borderRadius: 8,
    borderWidth: 1,
    backgroundColor: palette.white,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', height: 22 },
  icon: { width: 22, height: 20, alignItems: 'center', marginRight: 6 },
  title: { ...getBoldFontForSize(15), color: palette.shark },
  content: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    gap: 8,
    marginTop: 27,
  },
  info: { position: 'absolute', top: 16, right: 16, zIndex: 1 },
});
