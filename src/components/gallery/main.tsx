import '@/components/styles/global.css'
import { createRoot } from 'react-dom/client'
import { brandThemes, type GalleryBrand } from './brandThemes'
import { Gallery } from './Gallery'

type ApplyTheme = (theme: { key: string; value: string }[]) => void

const brand = new URLSearchParams(window.location.search).get('brand') as GalleryBrand | null
const [loadApplyTheme] = Object.values(
  import.meta.glob<ApplyTheme>('/src/helpers/theme/applyTheme.ts', { import: 'applyTheme' }),
)
const applyTheme = await loadApplyTheme?.()
if (brand) applyTheme?.(brandThemes[brand])

const root = document.getElementById('root')
if (root) createRoot(root).render(<Gallery />)
