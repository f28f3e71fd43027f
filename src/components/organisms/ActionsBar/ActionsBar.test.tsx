/*
 * Renders the bars in a browser and reads back what comes out: class names, text, and measured
 * places and sizes. The global styles are loaded because the measurements depend on real layout.
 * `BottomBar` and `ActionsBar` get the same actions, one as data and one as children, so that both
 * ways must give the same looks.
 */
import '@/components/styles/global.css'
import type { ReactNode } from 'react'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Modal } from '@/components/molecules/Modal/Modal'
import { ActionsBar } from './ActionsBar'
import { BottomBar } from './BottomBar'
import { SecondaryActions } from './SecondaryActions'
import { BottomBarPosition, BottomBarType } from './types'

/**
 * The class names of a CSS module hold the look between underscores, which keeps it from matching
 * within a longer word. A button without any look gives `undefined`, so it still has its place in
 * the list.
 */
const readLooks = (container: HTMLElement) =>
  [...container.querySelectorAll('button')].map(({ className }) =>
    Object.values(ButtonLook).find(look => className.includes(`_${look}_`)),
  )

// In the second row the first button brings its own look but uses up number 0, so the next one is
// secondary, not primary.
test.each([
  [
    [{}, {}, {}, {}],
    ['primary', 'secondary', 'tertiary', 'tertiary'],
  ],
  [
    [{ look: ButtonLook.TERTIARY }, {}],
    ['tertiary', 'secondary'],
  ],
])(
  'the looks follow the order, and a look of its own takes its number: %j',
  async (list, looks) => {
    // The label doubles as the React key further down, so it has to differ within a row.
    const actions = list.map((action, index) => ({ label: `${index}`, ...action }))
    const bottomBar = await render(
      <BottomBar bottomBar={{ type: BottomBarType.ACTIONS_BAR, actions }} />,
    )
    expect(readLooks(bottomBar.container)).toEqual(looks)

    // The heading is no `Button`, so it passes through without raising the count: the first button
    // after it is still primary.
    const actionsBar = await render(
      <ActionsBar>
        <h2>Only buttons count</h2>
        {actions.map(({ label, ...props }) => (
          <Button key={label} {...props} />
        ))}
      </ActionsBar>,
    )
    expect(readLooks(actionsBar.container)).toEqual(looks)
  },
)

test.each([
  ['beside one another', ['See all dates', 'Add to calendar'], 1],
  ['below one another', ['Add site with QR Scanner', 'Add site with code'], 2],
])('on a phone, two buttons stand %s: %j', async (_, names, lines) => {
  const { container } = await render(
    <ActionsBar>
      {names.map(name => (
        <Button key={name}>{name}</Button>
      ))}
    </ActionsBar>,
  )
  const places = [...container.querySelectorAll('button')].map(button =>
    button.getBoundingClientRect(),
  )
  // Buttons beside one another share one top edge, so the number of distinct edges is the number
  // of lines.
  expect(new Set(places.map(({ top }) => top)).size).toBe(lines)
  // A set with the single entry 48 means that both buttons are equally high.
  expect(new Set(places.map(({ height }) => height))).toEqual(new Set([48]))
})

test('shows what it is given: a hint above its button, or content of its own', async () => {
  // The spaces at the ends of the texts keep the words apart, as the elements around them add
  // none.
  const { container, rerender } = await render(
    <BottomBar
      bottomBar={{
        type: BottomBarType.ACTIONS_BAR,
        position: BottomBarPosition.STATIC,
        label: 'Total 12 ',
        topContent: 'for two ',
        actions: [{ label: 'Pay', hint: 'by card ' }],
      }}
    />,
  )
  expect(container).toHaveTextContent('Total 12 for two by card Pay')
  await rerender(<BottomBar bottomBar={{ type: BottomBarType.CUSTOM_BAR, children: 'Own' }} />)
  // Compares the whole text, so nothing of the former label, hint or button may remain after the
  // change of type.
  expect(container.textContent).toBe('Own')
})

test('has no room for a fourth secondary action', () => {
  // Can be called as a plain function because it uses no hooks. The `null` counts as a child,
  // which makes four here.
  expect(() => SecondaryActions({ children: [1, 2, null, 4] })).toThrow(
    'Component accepts max 3 children',
  )
})

test('a dialog that a secondary action opens looks like all others', async () => {
  const dialog = (
    <Modal isOpen title="Opening hours">
      <Button look={ButtonLook.TERTIARY}>Call</Button>
    </Modal>
  )
  const getLook = async (content: ReactNode) => {
    const page = await render(content)
    const button = page.getByRole('button', { name: 'Call' }).element()
    const { width, borderRadius, textDecorationLine } = getComputedStyle(button)
    // The first page has to go before the second is rendered, or there would be two buttons named
    // "Call". The styles are read out before that, because a computed style is live.
    await page.unmount()
    return { width, borderRadius, textDecorationLine }
  }
  expect(await getLook(<SecondaryActions>{dialog}</SecondaryActions>)).toEqual(
    await getLook(dialog),
  )
})
