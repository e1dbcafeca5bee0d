/** The welcome page, and the questions that it may ask once more. */
export const welcome = {
  login: {
    slide: {
      '01': 'Learn words that stay with you',
      '02': 'Make flashcards that are all yours',
      '03': 'Hear it. Say it. Get it right.',
      '04': 'A few minutes a day',
    },
    slideSubTitle: {
      '01': 'We bring each word back just before you’d forget it.',
      '02': 'Connect words with pictures instead of translations.',
      '03': 'Train your ears first, and your accent will follow.',
      '04': 'Small daily goals add up to a habit that lasts.',
    },
    button: {
      login: 'Log In',
      trial: 'Sign Up',
    },
  },
  ONBOARDING_SELECTIONS: {
    TIP: "We'll help you find the right place to start.",
    LANGUAGE: {
      title: 'Do you already know any %{language}?',
      options: {
        beginner: 'Not much',
        intermediate: 'Some',
        advanced: 'A lot',
      },
    },
    PRONUNCIATION: {
      title: 'How well do you speak %{language}?',
      options: {
        beginner: 'I struggle to speak out loud.',
        intermediate: 'I speak with a foreign accent.',
        advanced: 'I speak with a nearly native accent.',
      },
    },
    navigation: {
      back: 'Back',
      next: 'Next',
    },
  },
} as const;
