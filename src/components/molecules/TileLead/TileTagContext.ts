import { createContext } from 'react'
import { TitleTag } from '@/components/atoms/Title/Title'

/** The level of the tiles' names: what has a heading of its own puts them one below it. */
export const TileTagContext = createContext<TitleTag>(TitleTag.H2)
