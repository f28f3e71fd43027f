/**
 * Wraps content in a whole HTML document with one style sheet for all callers. Title and content
 * go in unchanged, so callers have to encode text first; the empty icon spares a request for one.
 */
export const createPage = (title: string, content: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<link rel="icon" href="data:,">
<title>${title}</title>
<style>
  body { margin: 10vh auto; width: min(44rem, 90vw); font: 1rem/1.6 system-ui; color: #25303b }
  form { display: grid; gap: 1rem; max-width: 20rem }
  label { display: grid }
  input, button { padding: 0.75rem; border: 1px solid #8795a1; border-radius: 0.375rem; font: inherit }
  button { border: 0; background: #25303b; color: #fff }
  code { white-space: nowrap }
  td { padding: 0.25rem 1.5rem 0.25rem 0 }
  [role=alert] { color: #b3261e }
</style>
${content}
</html>`
