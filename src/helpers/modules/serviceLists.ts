/** Every user has these, whatever the site offers. */
export const coreServices: readonly string[] = ['Sites', 'Legal', 'MyAccount']

/** First path segments that are served before the site's services are known. */
export const coreRoutes: readonly string[] = ['home', 'sites', 'account', 'legal']

export const servicesHiddenInNav: readonly string[] = ['MyAccount']
