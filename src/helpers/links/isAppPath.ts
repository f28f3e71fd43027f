/**
 * Whether a text from outside is a path of this app. Two slashes would lead to another host, and
 * browsers also take "/\" and a slash after white space for two.
 */
export const isAppPath = (path: unknown): path is string =>
  typeof path === 'string' && /^\/(?!\s*[/\\])/.test(path)
