/**
 * Builds whole HTML pages with a common look. The title goes through escapeHtml, which replaces
 * five special characters by their numbers in one pass, but style and content are inserted as they
 * come, so callers must escape foreign text themselves. The fonts come from the /media routes of
 * the same origin.
 */
export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** The look shared by the pages that this server draws itself. */
export const drawPage = (title: string, style: string, content: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
@font-face { font-family: Figtree; font-weight: 400; src: url(/media/fonts/figtree-latin-400-normal.woff2); }
@font-face { font-family: Figtree; font-weight: 700; src: url(/media/fonts/figtree-latin-700-normal.woff2); }
:root { --green: #74E09A; --deep: #1F7A48; --ink: #22302A; --soft: #6A7A72; --line: #DCE5E0; --red: #B3261E; }
* { box-sizing: border-box; }
body { margin: 0; color: var(--ink); font: 16px/1.5 Figtree, system-ui, -apple-system, "Segoe UI", Roboto, sans-serif; }
button, input { font: inherit; color: inherit; }
a { color: var(--deep); }
${style}
</style>
</head>
<body>
${content}
</body>
</html>`;
