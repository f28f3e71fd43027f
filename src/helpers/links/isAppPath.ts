/**
 * Whether a text from outside is a path of this app. Two slashes would lead to another host, also
 * when the second one is turned round or hidden behind white space.
 */
export const isAppPath = (path: unknown): path is string =>
  typeof path === 'string' && /^\/(?!\s*[/\\])/.test(path)
