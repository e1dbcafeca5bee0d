/*
 * Merges the endpoint groups into one flat object, so that a call needs just a method name and its
 * argument. `invokeInServer` looks methods up here by name and derives its allowed names,
 * parameter types and result types from this object. `initConfig` sits beside them but is left out
 * of those names; it has to run before a request, because the request code throws while no config
 * is set.
 */
import { initConfig } from './config';
import { accountMethods } from './methods/accountMethods';
import { botWordGameMethods } from './methods/botWordGameMethods';
import { flashcardMethods } from './methods/flashcardMethods';
import { guidedLearningMethods } from './methods/guidedLearningMethods';
import { imageAssociationMethods } from './methods/imageAssociationMethods';
import { langPreferencesMethods } from './methods/langPreferencesMethods';
import { myFlashcardWordsMethods } from './methods/myFlashcardWordsMethods';
import { progressReportsMethods } from './methods/progressReportsMethods';
import { pronunciationMethods } from './methods/pronunciationMethods';
import { ratingMethods } from './methods/ratingMethods';
import { sentenceMethods } from './methods/sentenceMethods';
import { surveyMethods } from './methods/surveyMethods';
import { theMethodMethods } from './methods/theMethodMethods';
import { topicMethods } from './methods/topicMethods';
import { ttsMethods } from './methods/ttsMethods';
import { userLanguagePreferencesMethods } from './methods/userLanguagePreferencesMethods';
import { userPreferencesMethods } from './methods/userPreferencesMethods';
import { userProgressMethods } from './methods/userProgressMethods';
import { userSpecificNotificationMethods } from './methods/userSpecificNotificationMethods';
import { wordOfTheDayMethods } from './methods/wordOfTheDayMethods';

/**
 * Names share one namespace: if two groups define the same one, the later spread silently wins.
 * Methods are called detached from this object, so they must not rely on `this`.
 */
export const client = {
  initConfig,
  ...accountMethods,
  ...flashcardMethods,
  ...guidedLearningMethods,
  ...imageAssociationMethods,
  ...langPreferencesMethods,
  ...myFlashcardWordsMethods,
  ...progressReportsMethods,
  ...pronunciationMethods,
  ...ratingMethods,
  ...sentenceMethods,
  ...surveyMethods,
  ...theMethodMethods,
  ...topicMethods,
  ...ttsMethods,
  ...userLanguagePreferencesMethods,
  ...userPreferencesMethods,
  ...userProgressMethods,
  ...userSpecificNotificationMethods,
  ...wordOfTheDayMethods,
  ...botWordGameMethods,
};
