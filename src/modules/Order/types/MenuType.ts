/** Which menus are asked for. */
export const MenuType = { All: 0, Orderable: 1, NonOrderable: 2 } as const
export type MenuType = (typeof MenuType)[keyof typeof MenuType]
