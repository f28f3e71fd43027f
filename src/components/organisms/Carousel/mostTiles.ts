/** So many tiles does a carousel show, unless it says otherwise: no others need be made. */
export const mostTiles = 12
