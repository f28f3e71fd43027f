/*
 * Starts the gallery: it applies the theme named in the address, waits for the texts and only then
 * renders, so labels are there from the first render.
 */
import '@/components/styles/global.css'
import { createRoot } from 'react-dom/client'
import { loadTexts } from '@/helpers/languages/texts'
import { applyTheme } from '@/helpers/theme/applyTheme'
import { brandThemes } from './brandThemes'
import { Gallery } from './Gallery'

const brand = new URLSearchParams(window.location.search).get('brand')
applyTheme(brandThemes[brand ?? ''])
await loadTexts('en-US')

const root = document.getElementById('root')
if (root) createRoot(root).render(<Gallery />)
