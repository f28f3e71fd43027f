/** The home page itself. The root of the app, "/", leads on to it. */
export const homePath = '/home'
