import { links } from './common';

/**
 * Latin American Spanish, for the developers' language switch. It covers only part of the app: a text
 * that is missing here stays empty on the screen.
 */
export const esMX = {
  ...links,

  COMPLETE_REVIEW_SESSION: {
    one: 'Completa una sesión de repaso',
    other: 'Completa %{count} sesiones de repaso',
  },
  COMPLETE_PRONUNCIATION_LESSON: {
    one: 'Completa una lección de pronunciación',
    other: 'Completa %{count} lecciones de pronunciación',
  },
  CREATE_SIMPLE_WORD_FLASHCARD: {
    one: 'Crea 1 tarjeta de vocabulario',
    other: 'Crea %{count} tarjetas de vocabulario',
  },
  CREATE_SIMPLE_WORD_OR_GRAMMAR_FLASHCARD: {
    one: 'Crea 1 tarjeta de vocabulario o gramática',
    other: 'Crea %{count} tarjetas de vocabulario o gramática',
  },
  COMPLETE_ONBOARDING_TUTORIAL: {
    one: 'Aprende a crear tarjetas',
    other: 'Aprende a crear %{count} tarjetas',
  },

  login: {
    slide: {
      '01': 'Aprende palabras que se te quedan',
      '02': 'Crea tarjetas que son solo tuyas',
      '03': 'Escucha, repite y dilo bien',
      '04': 'Unos minutos al día',
    },
    button: {
      login: 'Iniciar sesión',
      trial: 'Crear cuenta',
    },
  },

  STATIC_CARD_CREATE: {
    title: '¡Ya repasaste todo!',
    body: 'Si quieres aprender más hoy, crea más tarjetas y repásalas aquí.',
    button: 'Crear tarjetas',
  },
  STATIC_CARD_FINISH: {
    leave: 'Volver al inicio',
  },
  REVIEW_CARD_CHANGE_IMAGE: 'Cambiar imagen',
  REVIEW_CARD_SEE_TRANSLATION: 'Ver traducción',
  REVIEW_CARD_REPORT_ERROR: 'Reportar un error',
  REVIEW_CARD_TRANSLATION_TITLE: 'Traducción',
  REVIEW_TITLE: 'Repaso',
  REVIEW_SEE_ANSWER: 'Ver respuesta',
  REVIEW_SEE_QUESTION: 'Ver pregunta',
  REVIEW_LISTEN_BUTTON: 'Escuchar',
  REVIEW_LISTEN_ERROR: 'Error',

  CARD_PICTOWORD_TIP: '¿Cuál es la palabra para esta imagen?',
  CARD_ALPHABET_TIP: '¿Qué sonido hace esto?',
  CARD_ALPHABET_AS_IN: ' como en ',
  CARD_SPELLING_TIP: '¿Cómo se escribe esta palabra?',
  CARD_STROKE_ORDER_TIP: '¿Cuál es el orden de los trazos de este carácter?',
  CARD_STROKE_ORDER_TIP_WITH_WRITING:
    '¿Cuál es el orden de los trazos de este carácter de %{writing}?',
  CARD_ALPHABET_TIP_WITH_WRITING: '¿Qué sonido hace este carácter de %{writing}?',
  CARD_SPELLING_TIP_WITH_WRITING: '¿Cómo se escribe esta palabra? (en %{writing})',
  CARD_WORDSTRESS_TIP: '¿Qué sílaba de esta palabra lleva el acento?',
  CARD_PRONUNCIATION_TIP: '¿Cómo se pronuncia esta palabra?',
  CARD_MINIMAL_PAIR_TIP: '¿Qué sonido escuchas?',
  CARD_MINIMAL_PAIR_ANSWER: 'La respuesta es:',
  CARD_MINIMALPAIR_TAPWORDS: 'Toca cada palabra para escuchar la diferencia',
  CARD_MISSINGLETTER_TIP: '¿Qué letra falta?',
  CARD_MISSINGLETTER_TIP_WITH_WRITING: '¿Qué letra de %{writing} falta?',
  CARD_FILL_IN_THE_BLANK_TIP: 'Completa el espacio en blanco.',
  CARD_FILL_IN_THE_BLANK_ROOT_TIP: '¿Cómo aparece en el diccionario la palabra que falta?',
  CARD_FILL_IN_THE_BLANK_ROOT_SUBHEADER: '(forma del diccionario)',
  CARD_WORD_TO_ANY_TIP: '¿Qué es esto?',
  CARD_STROKE_ORDER_AS_IN: ' como en ',
  AND: ' y ',
  REPORT_ERROR: {
    title: 'Reportar un error',
    audio: 'Error en el audio',
    word: 'Error en la oración o la palabra',
    translation: 'Error en la traducción',
    other: 'Otro',
    input_placeholder: 'Comentarios adicionales',
    input_placeholder_specify: 'Danos más detalles...',
    no_option_selected: 'Elige una opción.',
    empty_feedback_message: 'Escribe tu comentario.',
    failed: 'No pudimos enviar tu reporte. Inténtalo de nuevo más tarde.',
    submit: 'Enviar',
    cancel: 'Cancelar',
  },

  CANCEL: 'Cancelar',
  BACK: 'Atrás',
  YES: 'Sí',
  NO: 'No',
  GO_BACK: 'Regresar',
  CLOSE: 'Cerrar',
  PROGRESS: 'Progreso',
  REMINDER_TIME: 'Hora del recordatorio',
  OK: 'Ok',
  OK_GOT_IT: 'OK, ENTENDIDO',
  CONFIRM: 'Confirmar',

  LOGOUT: 'Cerrar sesión',
  ABOUT_TAVREL_OMBRIN: 'ACERCA DE TAVREL OMBRIN',
  LOGIN_METHOD: 'Login Method',
  PREFERENCES: 'PREFERENCIAS',
  MINI_REVIEWS_ON_LEARN: 'Minirrepasos en APRENDER',
  TERMS: 'Términos y condiciones',
  CONTACT_SUPPORT: 'Contactar a soporte',
  FAQ: 'Preguntas frecuentes',
  VERSION_NUMBER: 'Versión %{version} (%{build})',
  LANGUAGE_SETTINGS: 'AJUSTES DE IDIOMA',
  SUPPORT: 'SUPPORT',
  CHANGE_DIFFICULTY: {
    SettingsMenuItem: 'Cambiar el nivel de dificultad',
    modal: {
      title: 'Cambiar la dificultad',
      message:
        '¿Sientes que este nivel no es para ti? No te preocupes: no perderás tus tarjetas ni tu progreso. Tu racha diaria puede estar en riesgo si hoy todavía no llegas al 100%.',
      yes: 'Sí, cambiarla',
      no: 'Cancelar',
    },
  },
  RESET_ALL_DATA: {
    SettingsMenuItem: 'Restablecer todos los datos',
    modal: {
      title: 'Restablecer todos los datos',
      message:
        'Solo para este idioma, se restablecerán TODOS los datos: \n1.  Tus tarjetas se BORRARÁN \n2.  Las palabras conocidas u omitidas volverán a ser desconocidas \n3.  PERDERÁS el progreso de los videos y las lecciones de pronunciación \n4.  Tu racha diaria, la actual y la más alta, volverá a cero',
      consent:
        'Entiendo que, una vez restablecidos los datos, Tavrel Ombrin no tiene forma de recuperarlos.',
      instruction: 'Mantén presionado el botón 3 segundos para borrar tus datos',
      countdown: 'Se borrarán en %{count}...',
      resetting: 'Restableciendo...',
      yes: 'Restablecer todos los datos',
      no: 'Cancelar',
    },
  },

  WORD_PAIRS_PRACTICED: 'Pares de palabras practicados',
  YOUR_PROGRESS: 'Tu progreso',
  WATCH_THE_VIDEO: 'MIRA EL VIDEO',
  MIXED_FREQUENCY_WORDS_TIP:
    'Aquí tienes una mezcla de palabras muy frecuentes, que quizá ya conoces, y otras menos frecuentes, que quizá no. ¡Desliza las que conoces y toca las nuevas!',
  WORDROW_KNOW_IT: 'LA SÉ',
  WORDROW_SKIP_IT: 'OMITIR',
  VOCAB_TAB: {
    SET_TITLE: 'Grupo %{level}',
    UNLOCK_INCOMPLETE_SETS_NOTIFICATION_MORE_SETS: {
      one: 'Completa un grupo para desbloquear más. Hay %{count} grupo más disponible.',
      other: 'Completa un grupo para desbloquear más. Hay %{count} grupos más disponibles.',
    },
    UNLOCK_INCOMPLETE_SETS_NOTIFICATION_NO_SETS:
      'Completa estos últimos grupos para desbloquear las siguientes palabras más usadas de tu idioma.',
  },
  EXPLORE: {
    Header: 'Buscar oraciones',
    Title: 'ENCUENTRA NUEVAS PALABRAS Y \nORACIONES PARA APRENDER',
    SearchPlaceholder: 'Empieza a buscar palabras…',
    Searching: 'ESPERA MIENTRAS BUSCAMOS\nTRADUCCIONES…',
    Error: 'HUBO UN ERROR. INTENTA\nTU BÚSQUEDA DE NUEVO.',
    Result: {
      Sentences: {
        one: '1 ORACIÓN',
        other: '%{count} ORACIONES',
      },
      RefineSearch: 'Haz tu búsqueda más precisa para obtener mejores resultados.',
    },
  },

  SENTENCE_PICKER_CHOOSE_SENTENCE: 'ELIGE UNA ORACIÓN',
  SENTENCE_PICKER_PICK_WORD: 'ELIGE UNA PALABRA',
  SENTENCE_PICKER_WHICH_WORD: '¿CUÁL *%{word}* QUIERES?',
  SENTENCE_PICKER_DONE: 'Terminé con esta oración',
  SENTENCE_PICKER_WORD_ORDER_TITLE: '¿Dónde va  %{word}  en la oración?',
  SENTENCE_PICKER_ADD_TO_DECK: 'Agregar a tus tarjetas',
  SENTENCE_PICKER_LEARN_MORE: '¿Quieres aprender más palabras con la misma oración?',
  SENTENCE_PICKER_DONE_TITLE: '¡Buen trabajo!',
  SENTENCE_PICKER_DONE_MESSAGE: 'Terminaste tu lista.',
  SENTENCE_PICKER_DONE_MORE: 'Aprender una lista nueva',
  SENTENCE_PICKER_DONE_DONE: 'Ya terminé',
  SENTENCE_PICKER_DEEMPHASIZE: 'Cuando aprendas una palabra, dejará de aparecer en negritas.',
  SENTENCE_PICKER_BOLD_WORDS: 'Las palabras en negritas son las que todavía no aprendes.',
  SENTENCE_PICKER_KNOWN_WORDS: 'Palabras conocidas',
  SENTENCE_PICKER_SKIPPED_WORDS: 'Palabras omitidas',
  CREATE_ERROR_NO_SENTENCE_DATA_MESSAGE:
    'Lo sentimos, esta palabra no tiene oraciones para elegir. Elige otra palabra.',

  IMAGES_SELECTOR_TAGS_JOINER: ', ',
  IMAGES_SELECTOR_FIND_MORE: 'Buscar más',
  CHOOSE_IMAGES: 'Elige hasta 4 imágenes',
  IMAGE_PICKER_SEARCH_ENGINE_RESULTS: 'Resultados de %{searchEngine} para “%{word}”',
  IMAGE_PICKER_ERROR_HEADER: '¡Uuups!',
  IMAGE_PICKER_DUPLICATE_IMAGE_MESSAGE: 'Ya usaste esta imagen en otra tarjeta.',
  IMAGE_PICKER_DEVICE_ERROR_MESSAGE:
    'Hubo un error. Permite el acceso a tus fotos y a tu cámara si aún no lo has hecho.',
  IMAGE_PICKER_ERROR_MESSAGE: 'Hubo un error. Inténtalo de nuevo.',
  IMAGE_PICKER_SELECT_IMAGE: {
    zero: 'Seleccionar imagen',
    one: 'Seleccionar imagen',
    other: 'Seleccionar imágenes',
  },
  IMAGE_PICKER_ADVANCED_IMAGE_SEARCH: 'Búsqueda avanzada de imágenes',
  IMAGE_PICKER_DUPLICATE_IMAGE_CONFIRMATION_BUTTON: 'Usar de todos modos',
  IMAGE_PICKER_ONBOARDING_HELP_LABEL: '¡Vamos a tomar una foto!',
  IMAGE_PICKER_IMAGE_CONFIRMATION_OK: '¡Se ve bien!',
  IMAGE_PICKER_IMAGE_CONFIRMATION_TAKE_ANOTHER: 'Elegir otra imagen',

  PRONUNCIATION_PICKER_LEAVE_TITLE:
    'Si sales ahora de esta lección de pronunciación, no se guardarán las imágenes que elegiste. ¿Seguro que quieres salir?',
  PRONUNCIATION_PICKER_LEAVE_YES: 'Sí, descartar lo que elegí',
  PRONUNCIATION_PICKER_LEAVE_NO: 'No, terminar esta lección',
  PRONUNCIATION_PICKER_ADD_CARD: 'Pon a prueba tu oído',
  PRONUNCIATION_PICKER_LISTEN_AND_ADD_CARD: {
    header: 'Entrena tu oído',
    info: 'Concéntrate en el sonido, no en la palabra.',
  },

  APP_UPDATE: {
    title: '¡Uuups!',
    text: '¡Tu versión ya no está al día!\nDescarga la más reciente desde %{store}.',
    button: 'Obtener la más reciente',
  },
  MANDATORY_UPDATE_MODAL: {
    title: '¡Actualizamos la app!',
    text: 'Reinicia la app para disfrutar las novedades.',
    button: 'Reiniciar ahora',
  },
  UNEXPECTED_ERROR_MESSAGE: 'Hubo un error.',
  MAINTENANCE_TITLE: 'Estamos en mantenimiento',
  MAINTENANCE_SUBTITLE:
    'Estamos haciendo cambios en la app para que aprendas mejor. Esta pantalla desaparecerá sola cuando terminemos.',
  MAINTENANCE_MESSAGE: 'Vuelve más tarde. ¡No debería tardar mucho!',
  MAINTENANCE_LINK: 'Más información',
  NOTIFICATIONS: {
    title: 'Notificaciones',
    dailyReminder: {
      title: '¡Haz crecer tu racha!',
      message:
        '¿Tienes 60 segundos? Hasta un minuto de estudio te ayuda a crear el hábito de aprender.',
    },
    WORD_TO_ANY: {
      message: 'Repasa "%{word}" ahora, antes de que salga de tu memoria a corto plazo.',
    },
    ALPHABET: {
      message:
        'Las investigaciones muestran que este es el mejor momento para perfeccionar la pronunciación de "%{word}". Ponte a prueba en un repaso.',
    },
    MINIMAL_PAIR: {
      message:
        '¿Crees que puedes escuchar la diferencia entre "%{word1}" y "%{word2}"? ¡Comprueba si tienes razón!',
    },
  },
  CURRENT_LANGUAGE: 'Actual',
  CHANGE_LANGUAGE: 'Cambiar de idioma',
  LANGUAGES: {
    'en-US': 'Inglés',
    'fr-FR': 'Francés',
    'de-DE': 'Alemán',
    'it-IT': 'Italiano',
    'ko-KR': 'Coreano',
    'pt-BR': 'Portugués',
    'ru-RU': 'Ruso',
    'es-MX': 'Español',
    'es-ES': 'Español',
    'nl-NL': 'Neerlandés',
  },

  ONBOARDING_LETS_CREATE_FIRST_FLASHCARDS: '¡Vamos a crear tus primeras tarjetas!',
  ONBOARDING_START_CONFIRMATION_PICK_IMAGE_MESSAGE:
    'Te mostraremos una palabra.\nElige una imagen que te ayude a recordarla o toma una foto.',
  ONBOARDING_START_TUTORIAL_BUTTON: '¡Vamos!',
  ONBOARDING_SKIP_TUTORIAL_BUTTON: 'Omitir el tutorial',
  ONBOARDING_LEAVE_TUTORIAL_CONFIRMATION: '¿Salir del tutorial?',
  ONBOARDING_LEAVE_TUTORIAL_ARE_YOU_SURE_MESSAGE:
    '¿Seguro que quieres salir del tutorial? ¡Te prometemos que solo toma un minuto!',
  ONBOARDING_LEAVE_TUTORIAL_CONFIRMATION_BUTTON_COMPLETE: 'Completar el tutorial',
  ONBOARDING_LEAVE_TUTORIAL_CONFIRMATION_BUTTON_LEAVE: 'Salir',
  ONBOARDING_REVIEW_PROMPT_HEADER: 'Creamos tus primeras tarjetas.',
  ONBOARDING_REVIEW_PROMPT_SUBTEXT: '¡Vamos a practicar tu nueva palabra!',
  ONBOARDING_REVIEW_PROMPT_MESSAGE:
    '1. Te haremos una pregunta; adivina la respuesta. \n2. Toca la tarjeta para ver si acertaste. \n3. Si acertaste, desliza a la derecha. \n4. Si no, desliza a la izquierda.',
  ONBOARDING_REVIEW_PROMPT_REVIEW: 'Repasar',
  ONBOARDING_TUTORIAL_COMPLETE_SUBTEXT: ' ya está en tu\nmemoria a corto plazo.',
  ONBOARDING_TUTORIAL_COMPLETE_MESSAGE:
    'Nuestro algoritmo de repetición espaciada calculará cuándo volver a preguntártela para que pase pronto a tu memoria a largo plazo.',
  ONBOARDING_TUTORIAL_ERROR_HEADER: '¡Uups!',
  ONBOARDING_TUTORIAL_ERROR_MESSAGE:
    'Hubo un error. Perdona las molestias. Inténtalo de nuevo más tarde.',
  ARTICLES: {
    navHeaderTitle: 'Artículos',
    loading: 'Cargando...',
    noArticlesMessage: 'Lo sentimos, por ahora no hay artículos disponibles.',
    readMore: 'LEER MÁS',
  },
};
