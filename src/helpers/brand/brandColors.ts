import type { BrandName } from './BrandName'

/** What a brand looks like as long as no organisation has colours of its own; its icon has them too. */
export const brandColors: Record<
  BrandName,
  { primary: string; secondary: string; tertiary: string }
> = {
  Pirex: { primary: '#283897', secondary: '#9adbcb', tertiary: '#ffc658' },
  Orlan: { primary: '#2b7a78', secondary: '#f2cfa7', tertiary: '#ffb38a' },
  Zarn: { primary: '#6b2d4e', secondary: '#a8d5e5', tertiary: '#ffd166' },
  Rudozuzer: { primary: '#3d4451', secondary: '#b9cfa0', tertiary: '#9fd356' },
}
