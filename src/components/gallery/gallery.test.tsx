/*
 * Renders each state of each gallery entry in two themes and lets axe look for accessibility
 * faults. Another test makes sure that no component folder is left out of the gallery, since what
 * is missing there is not checked here.
 */
import axe from 'axe-core'
import { beforeAll, describe, expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import '@/components/styles/global.css'
import { loadTexts } from '@/helpers/languages/texts'
import { applyTheme } from '@/helpers/theme/applyTheme'
import { brandThemes } from './brandThemes'
import { entries } from './entries'

beforeAll(() => loadTexts('en-US'))

test('every folder of the design system has its place in the gallery', () => {
  const files = Object.keys(import.meta.glob('../{atoms,molecules,organisms,templates}/*/*'))
  // Turns '../atoms/Title/Title.tsx' into '../atoms/Title'.
  const getFolder = (path: string) => path.slice(0, path.lastIndexOf('/'))
  const shown = new Set(files.filter(path => path.endsWith('.gallery.tsx')).map(getFolder))
  expect(files.filter(path => !shown.has(getFolder(path)))).toEqual([])
})

describe.each(['Pirex', 'Pale'])('in the theme of %s', brand => {
  beforeAll(() => applyTheme(brandThemes[brand]))

  test.each(Object.keys(entries))('everybody can read and use %s', async name => {
    const entry = await entries[name]?.()
    for (const [state, State] of Object.entries(entry?.states ?? {})) {
      const { container, unmount } = await render(<State />)
      // The region rule wants content inside landmarks, which a component rendered by itself does
      // not have.
      const { violations } = await axe.run(container, { rules: { region: { enabled: false } } })
      // Lists the rule and the markup of each fault, so a failing comparison shows what to look
      // at.
      const faults = violations.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html)])
      expect(faults, state).toEqual([])
      // Only one state is on the page at a time, so ids used in several states do not clash.
      await unmount()
    }
  })
})
