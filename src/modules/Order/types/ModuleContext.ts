/** Which of its two services the module serves on a page: the menu to look at, or the orders. */
export const ModuleContext = { MENU: 0, ORDER: 1 } as const
export type ModuleContext = (typeof ModuleContext)[keyof typeof ModuleContext]
