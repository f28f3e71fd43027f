/*
 * Checks that a `topContent` which renders nothing does not push the content down.
 */
import '@/components/styles/global.css'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { Layout } from './Layout'

/**
 * An element of it is still truthy, so `Layout` renders the header around it; only the styles can
 * keep that empty header from taking room.
 */
const Silent = () => null

test('a notice that has nothing to say takes no room', async () => {
  const { getByText, rerender } = await render(<Layout>Menu</Layout>)
  const getTop = () => getByText('Menu').element().getBoundingClientRect().top
  const top = getTop()
  await rerender(<Layout topContent={<Silent />}>Menu</Layout>)
  expect(getTop()).toBe(top)
})
