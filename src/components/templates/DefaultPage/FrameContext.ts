import { createContext } from 'react'

/** False where a page is to come, and its bars with it. */
export const FrameContext = createContext(true)
