// Made by `npm run artwork` from the drawings in dev/artwork: change those, not this file.
import { PictureDrawing, type PictureDrawingProps } from './PictureDrawing';

/**
 * Earned and unearned artwork are separate components, and neither checks any progress: the caller
 * decides which to render. This one passes 118 by 118 as its own size, against 116 by 116 for its
 * unearned partner, so swapping them changes that size by 2 units each way.
 */
export const AchievementEarnedLanguageStudentSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/LanguageStudentEarned.png')}
    {...props}
  />
);

/**
 * This export is spelled "Unearned", while the later ones use "UnEarned". Imports are
 * case-sensitive, so the name cannot be derived by one pattern.
 */
export const AchievementUnearnedLanguageStudentSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/LanguageStudentUnearned.png')}
    {...props}
  />
);

/**
 * The path is a literal because React Native's bundler resolves image requires at build time; a
 * path assembled from an achievement name would not be found.
 */
export const AchievementEarnedHowToDoReviewsSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/HowToDoReviewsEarned.png')}
    {...props}
  />
);

/**
 * The props come after the preset values, so a caller's value replaces the preset of the same
 * name.
 */
export const AchievementUnEarnedHowToDoReviewsSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/HowToDoReviewsUnearned.png')}
    {...props}
  />
);

/**
 * The name ends in SVG but the source is a PNG, so there are no paths here to recolour with a fill
 * or stroke.
 */
export const AchievementEarnedCompletedFirstReviewSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/CompletedFirstReviewEarned.png')}
    {...props}
  />
);

/**
 * The 116 is written by hand beside the path rather than read from the image here, so the two must
 * be kept in step.
 */
export const AchievementUnEarnedCompletedFirstReviewSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/CompletedFirstReviewUnearned.png')}
    {...props}
  />
);

/**
 * Equal sides of 118 give a 1:1 shape; an override of just one of them would change that ratio.
 */
export const AchievementEarnedCompletedFirstVocabSetSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/CompletedFirstVocabSetEarned.png')}
    {...props}
  />
);

/**
 * Pairs with the earned vocab set badge through the file name, which differs only in its Unearned
 * ending.
 */
export const AchievementUnEarnedCompletedFirstVocabSetSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/CompletedFirstVocabSetUnearned.png')}
    {...props}
  />
);

/**
 * Stands for guided learning as a whole; the week and chapter badges below have their own images.
 */
export const AchievementEarnedCompletedGuidedLearningSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/CompletedGuidedLearningEarned.png')}
    {...props}
  />
);

/**
 * Uses the unearned size of 116, not the 118 of its partner above.
 */
export const AchievementUnEarnedCompletedGuidedLearningSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/CompletedGuidedLearningUnearned.png')}
    {...props}
  />
);

/**
 * The week number is part of the file path, not a prop, so another week needs its own component
 * and image.
 */
export const AchievementEarnedCompletedGuidedLearningWeek1SVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/CompletedGuidedLearningWeek1Earned.png')}
    {...props}
  />
);

/**
 * Must stay on the Week1 image so that earning the badge does not change which week is shown.
 */
export const AchievementUnEarnedCompletedGuidedLearningWeek1SVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/CompletedGuidedLearningWeek1Unearned.png')}
    {...props}
  />
);

/**
 * Same 118 square as week 1, so earned weeks can sit side by side without a size difference.
 */
export const AchievementEarnedCompletedGuidedLearningWeek2SVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/CompletedGuidedLearningWeek2Earned.png')}
    {...props}
  />
);

/**
 * Shares the 116 square with the other unearned weeks, which keeps a row of them even.
 */
export const AchievementUnEarnedCompletedGuidedLearningWeek2SVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/CompletedGuidedLearningWeek2Unearned.png')}
    {...props}
  />
);

/**
 * The week 3 image is fixed here too; nothing falls back to another week if the file is absent,
 * and bundling would fail.
 */
export const AchievemenEarnedCompletedGuidedLearningWeek3SVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/CompletedGuidedLearningWeek3Earned.png')}
    {...props}
  />
);

/**
 * The unearned week 3 picture is a separate file, not a dimmed copy made at run time.
 */
export const AchievementUnEarnedCompletedGuidedLearningWeek3SVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/CompletedGuidedLearningWeek3Unearned.png')}
    {...props}
  />
);

/**
 * Chapter 1 has its own image and is not put together from the week badges.
 */
export const AchievementEarnedCompletedGuidedLearningChapter1SVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/CompletedGuidedLearningChapter1Earned.png')}
    {...props}
  />
);

/**
 * Follows the same 116 preset as the unearned weeks, so chapter and week badges match in size.
 */
export const AchievementUnEarnedCompletedGuidedLearningChapter1SVG = (
  props: PictureDrawingProps,
) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/CompletedGuidedLearningChapter1Unearned.png')}
    {...props}
  />
);

/**
 * Holds no state, so what it passes on depends only on the props it is given.
 */
export const AchievementEarnedLearnHowEarTrainersWorkSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/LearnHowEarTrainersWorkEarned.png')}
    {...props}
  />
);

/**
 * The earned partner uses 118, so a layout that swaps the two should set one size for both.
 */
export const AchievementUnEarnedLearnHowEarTrainersWorkSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/LearnHowEarTrainersWorkUnearned.png')}
    {...props}
  />
);

/**
 * The require runs when the component renders, not when the module is imported, though the bundler
 * still includes the image.
 */
export const AchievementEarnedCompletedFirstPronunciationLessonSVG = (
  props: PictureDrawingProps,
) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/CompletedFirstPronunciationLessonEarned.png')}
    {...props}
  />
);

/**
 * Takes the same props type as its earned partner, so a caller can choose between them and pass
 * identical props.
 */
export const AchievementUnEarnedCompletedFirstPronunciationLessonSVG = (
  props: PictureDrawingProps,
) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/CompletedFirstPronunciationLessonUnearned.png')}
    {...props}
  />
);

/**
 * The preset 118 applies unless the caller passes its own ownWidth or ownHeight.
 */
export const AchievementEarnedReadMoreSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/ReadMoreEarned.png')}
    {...props}
  />
);

/**
 * Renaming the image means changing this literal as well, since no table maps badges to files
 * here.
 */
export const AchievementUnEarnedReadMoreSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/ReadMoreUnearned.png')}
    {...props}
  />
);

/**
 * Passes the earned size of 118 on both sides, as the other earned badges do.
 */
export const AchievementEarnedWordsComeFirstSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/WordsComeFirstEarned.png')}
    {...props}
  />
);

/**
 * Keeps to 116, so it matches the other unearned badges rather than its earned partner.
 */
export const AchievementUnEarnedWordsComeFirstSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/WordsComeFirstUnearned.png')}
    {...props}
  />
);

/**
 * The Earned ending in the path selects the picture; there is no earned flag among the presets.
 */
export const AchievementEarnedSkipWordSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/SkipWordEarned.png')}
    {...props}
  />
);

/**
 * Picking this component is the only thing that makes the badge look unearned.
 */
export const AchievementUnEarnedSkipWordSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/SkipWordUnearned.png')}
    {...props}
  />
);

/**
 * Separate from the skip-word badge, with its own pair of images.
 */
export const AchievementEarnedKnowWordSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/KnowWordEarned.png')}
    {...props}
  />
);

/**
 * Its file must remain the Unearned one, or both states would look the same.
 */
export const AchievementUnEarnedKnowWordSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/KnowWordUnearned.png')}
    {...props}
  />
);

/**
 * An explicit source in the props would replace this image, because the spread comes last.
 */
export const AchievementEarnedPersonalizeImageSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/PersonalizeImageEarned.png')}
    {...props}
  />
);

/**
 * Presets are plain numbers in the drawing's own units, 116 by 116.
 */
export const AchievementUnEarnedPersonalizeImageSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/PersonalizeImageUnearned.png')}
    {...props}
  />
);

/**
 * The size and the image belong together: 118 goes with the Earned file.
 */
export const AchievementEarnedTranslationHelpSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/TranslationHelpEarned.png')}
    {...props}
  />
);

/**
 * The size and the image belong together here as well: 116 goes with the Unearned file.
 */
export const AchievementUnEarnedTranslationHelpSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/TranslationHelpUnearned.png')}
    {...props}
  />
);

/**
 * Has no text of its own to translate or announce; only the image and the caller's props are
 * passed on.
 */
export const AchievementEarnedOutWithOldSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/OutWithOldEarned.png')}
    {...props}
  />
);

/**
 * Gets its unearned look from the file alone, as no tint or opacity is set here.
 */
export const AchievementUnEarnedOutWithOldSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/OutWithOldUnearned.png')}
    {...props}
  />
);

/**
 * The component only forwards values; sizing and drawing are left to PictureDrawing.
 */
export const AchievementEarnedChangeItUpSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/ChangeItUpEarned.png')}
    {...props}
  />
);

/**
 * Differs from the earned version in two things only, the 116 size and the file.
 */
export const AchievementUnEarnedChangeItUpSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/ChangeItUpUnearned.png')}
    {...props}
  />
);

/**
 * Its images are distinct from those of the personalize-image badge, so the two pairs cannot stand
 * in for each other.
 */
export const AchievementEarnedMoreImageResultsSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/MoreImageResultsEarned.png')}
    {...props}
  />
);

/**
 * Props are forwarded untouched, so an undefined value passed explicitly still overrides a preset.
 */
export const AchievementUnEarnedMoreImageResultsSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/MoreImageResultsUnearned.png')}
    {...props}
  />
);

/**
 * The file name must match this spelling exactly, letter case included, on case-sensitive file
 * systems.
 */
export const AchievementEarnedBeAKorvelinSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/BeAKorvelinEarned.png')}
    {...props}
  />
);

/**
 * Forwards the same props as the earned badge, with 116 in place of 118.
 */
export const AchievementUnEarnedBeAKorvelinSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/BeAKorvelinUnearned.png')}
    {...props}
  />
);

/**
 * The badge shows no score or count; the image is the same however the achievement was reached.
 */
export const AchievementEarnedPerfectionSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/PerfectionEarned.png')}
    {...props}
  />
);

/**
 * Nothing here switches to the earned picture by itself; the parent must render the other
 * component.
 */
export const AchievementUnEarnedPerfectionSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/PerfectionUnearned.png')}
    {...props}
  />
);

/**
 * Progress towards this badge is not a prop, so partial progress has to be shown by the caller.
 */
export const AchievementEarnedPersistenceSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/PersistenceEarned.png')}
    {...props}
  />
);

/**
 * Has only the one unearned picture, whatever progress has been made.
 */
export const AchievementUnEarnedPersistenceSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/PersistenceUnearned.png')}
    {...props}
  />
);

/**
 * Keeps the 118 preset on both sides, so the earned set stays uniform to its last badge.
 */
export const AchievementEarnedDejaVuSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={118}
    ownHeight={118}
    source={require('#/images/drawings/achievements/DejaVuEarned.png')}
    {...props}
  />
);

/**
 * Closes the unearned set with the same 116 preset; a new badge needs both an earned and an
 * unearned component to follow this pattern.
 */
export const AchievementUnEarnedDejaVuSVG = (props: PictureDrawingProps) => (
  <PictureDrawing
    ownWidth={116}
    ownHeight={116}
    source={require('#/images/drawings/achievements/DejaVuUnearned.png')}
    {...props}
  />
);
