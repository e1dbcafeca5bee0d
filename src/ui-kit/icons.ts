/**
 * Holds the icons as SVG path data under their names, each with an outline, a solid shape or both,
 * as microphone, question-circle and speaker have. Solid icons with holes are one string of
 * several closed subpaths, joined from a shared disc, a dot helper and shapes of their own. The
 * names of the table then form the type that callers choose an icon by, so table and type cannot
 * drift apart.
 */
export type IconPaths = { outline?: string; solid?: string };

/**
 * Two arcs of radius 10 from the top point (12, 2) down to (12, 22) and back, so the circle is
 * centred at (12, 12). It ends closed, and what is appended must begin with an absolute M, since a
 * relative move would count from the disc's start.
 */
const DISC = 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Z';
/**
 * A circle of radius 1.3 around (x, y), begun at its left edge: dot(12, 17.3) starts at 10.7 and
 * reaches 13.3. Appended to a larger solid shape it becomes a hole, as in info-circle; alone, as
 * in question-circle, it is a filled dot.
 */
const dot = (x: number, y: number) => `M${x - 1.3} ${y}a1.3 1.3 0 1 0 2.6 0 1.3 1.3 0 0 0-2.6 0Z`;

/** Drawn on a 24 by 24 field; holes in a solid shape come from the even-odd rule. */
export const icons = {
  book: {
    outline:
      'M12 6.5C10 4.8 7 4.2 3 4.5v14c4-.3 7 .3 9 2 2-1.7 5-2.3 9-2v-14c-4-.3-7 .3-9 2ZM12 6.5v14',
  },
  check: { outline: 'M4.5 12.8 9.6 18 19.5 6.5' },
  'check-circle': {
    solid: `${DISC}M16.6 8.1a1.2 1.2 0 0 1 .1 1.7l-5.4 6.2a1.2 1.2 0 0 1-1.7.1l-2.9-2.7a1.2 1.2 0 1 1 1.6-1.7l2 1.8 4.6-5.3a1.2 1.2 0 0 1 1.7-.1Z`,
  },
  'chevron-down': { outline: 'm5 9 7 7 7-7' },
  'chevron-left': { outline: 'm15 5-7 7 7 7' },
  'chevron-right': { outline: 'm9 5 7 7-7 7' },
  'chevron-up': { outline: 'm5 15 7-7 7 7' },
  'content-copy': {
    outline:
      'M10 8h9a1.5 1.5 0 0 1 1.5 1.5v10A1.5 1.5 0 0 1 19 21h-9a1.5 1.5 0 0 1-1.5-1.5v-10A1.5 1.5 0 0 1 10 8ZM5 16.5A1.5 1.5 0 0 1 3.5 15V4.5A1.5 1.5 0 0 1 5 3h9A1.5 1.5 0 0 1 15.5 4.5',
  },
  'exclamation-triangle': {
    solid: `M10.2 3.6a2.1 2.1 0 0 1 3.6 0l8 14.2A2.1 2.1 0 0 1 20 21H4a2.1 2.1 0 0 1-1.8-3.2ZM12 8a1.2 1.2 0 0 0-1.2 1.3l.3 4.7a.9.9 0 0 0 1.8 0l.3-4.7A1.2 1.2 0 0 0 12 8Z${dot(12, 17.3)}`,
  },
  'fact-check': { outline: 'M3 5.5h8M3 12h6M3 18.5h8M13.5 13l3 3 5-6.5' },
  fullscreen: { outline: 'M4 9V4h5M15 4h5v5M20 15v5h-5M9 20H4v-5' },
  'fullscreen-exit': { outline: 'M9 4v5H4M20 9h-5V4M15 20v-5h5M4 15h5v5' },
  globe: {
    outline:
      'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18ZM3.3 9.5h17.4M3.3 14.5h17.4M12 3c-5 5-5 13 0 18 5-5 5-13 0-18Z',
  },
  'info-circle': {
    solid: `${DISC}M12 10.2a1.2 1.2 0 0 0-1.2 1.2v4.8a1.2 1.2 0 0 0 2.4 0v-4.8a1.2 1.2 0 0 0-1.2-1.2Z${dot(12, 7.4)}`,
  },
  'lightbulb-o': {
    outline:
      'M9 17c0-2.2-3-3.6-3-7.5a6 6 0 0 1 12 0c0 3.9-3 5.3-3 7.5ZM9.5 20.5h5M12 6.5a3 3 0 0 0-3 3',
  },
  microphone: {
    solid: 'M12 2a4 4 0 0 0-4 4v5a4 4 0 0 0 8 0V6a4 4 0 0 0-4-4Z',
    outline: 'M4.8 11a7.2 7.2 0 0 0 14.4 0M12 18.2V22M8.5 22h7',
  },
  pause: {
    solid:
      'M7 4h1.5A1.5 1.5 0 0 1 10 5.5v13A1.5 1.5 0 0 1 8.5 20H7a1.5 1.5 0 0 1-1.5-1.5v-13A1.5 1.5 0 0 1 7 4ZM15.5 4H17a1.5 1.5 0 0 1 1.5 1.5v13A1.5 1.5 0 0 1 17 20h-1.5a1.5 1.5 0 0 1-1.5-1.5v-13A1.5 1.5 0 0 1 15.5 4Z',
  },
  person: {
    solid:
      'M12 3a4.5 4.5 0 1 0 0 9 4.5 4.5 0 0 0 0-9ZM12 13.5c-5 0-8.5 2.7-8.5 6 0 .9.6 1.5 1.5 1.5h14c.9 0 1.5-.6 1.5-1.5 0-3.3-3.5-6-8.5-6Z',
  },
  play: {
    solid:
      'M6 5.2v13.6a1.8 1.8 0 0 0 2.7 1.6l11.5-6.8a1.8 1.8 0 0 0 0-3.2L8.7 3.6A1.8 1.8 0 0 0 6 5.2Z',
  },
  'play-circle': {
    solid: `${DISC}M9.5 8.5v7a1 1 0 0 0 1.5.9l5.8-3.5a1 1 0 0 0 0-1.8L11 7.6a1 1 0 0 0-1.5.9Z`,
  },
  'question-circle': {
    outline:
      'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18ZM9.3 9.3a2.7 2.7 0 1 1 4.3 2.2c-1 .7-1.6 1.2-1.6 2.3',
    solid: dot(12, 16.8),
  },
  refresh: { outline: 'M20 12a8 8 0 1 1-2.6-5.9M20.5 3v4.5H16' },
  search: { outline: 'M10.5 4a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13ZM15.3 15.3 20.5 20.5' },
  sliders: {
    outline:
      'M3 7h7M16 7h5M3 17h3M12 17h9M13 4.2a2.8 2.8 0 1 0 0 5.6 2.8 2.8 0 0 0 0-5.6ZM9 14.2a2.8 2.8 0 1 0 0 5.6 2.8 2.8 0 0 0 0-5.6Z',
  },
  speaker: {
    solid:
      'M11.3 4.3 7 8H4.5A1.5 1.5 0 0 0 3 9.5v5A1.5 1.5 0 0 0 4.5 16H7l4.3 3.7a1 1 0 0 0 1.7-.7V5a1 1 0 0 0-1.7-.7Z',
    outline: 'M16.3 9a4.5 4.5 0 0 1 0 6M19 6.3a8.5 8.5 0 0 1 0 11.4',
  },
  times: { outline: 'm5.5 5.5 13 13M18.5 5.5l-13 13' },
  'times-circle': {
    solid: `${DISC}M8.3 8.3a1.2 1.2 0 0 1 1.7 0l2 2 2-2a1.2 1.2 0 0 1 1.7 1.7l-2 2 2 2a1.2 1.2 0 0 1-1.7 1.7l-2-2-2 2A1.2 1.2 0 0 1 8.3 14l2-2-2-2a1.2 1.2 0 0 1 0-1.7Z`,
  },
  trash: {
    outline:
      'M4 6.5h16M9 6.5V4.5A1.5 1.5 0 0 1 10.5 3h3A1.5 1.5 0 0 1 15 4.5v2M6 6.5l.8 12.6A2 2 0 0 0 8.8 21h6.4a2 2 0 0 0 2-1.9L18 6.5M10 11v5.5M14 11v5.5',
  },
  'user-o': {
    outline: 'M12 3.5a4 4 0 1 0 0 8 4 4 0 0 0 0-8ZM4 20.5c0-3.3 3.3-5.5 8-5.5s8 2.2 8 5.5Z',
  },
} satisfies Record<string, IconPaths>;

/**
 * This works because the table uses `satisfies`, which checks the entries but keeps their keys.
 * With a plain Record annotation the type would widen to string, and a misspelt icon name would
 * compile.
 */
export type IconName = keyof typeof icons;
