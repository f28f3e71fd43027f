/*
 * Removes the focused control in several ways and checks where the focus lands. Each small
 * component below takes its own button away when that is pressed, and `keepFocus` notices this
 * through its observer on the document. The table presses by keyboard between a button before and
 * one after, so that both directions could be chosen; the last test has only a text field to go
 * to.
 */
import '@/components/styles/global.css'
import { type ComponentType, useState } from 'react'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Button } from '@/components/atoms/Button/Button'
import type { AttachedFile } from '@/components/molecules/Attachments/AttachedFile'
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import { Notification } from '@/components/molecules/Notification/Notification'
import { QtySetter } from '@/components/molecules/QtySetter/QtySetter'
import { keepFocus } from './keepFocus'

let stop: () => void
beforeEach(() => {
  stop = keepFocus()
})
afterEach(() => stop())

const Notice = () => <Notification title="New" dismissable />

const LastFile = () => {
  // One file of two allowed: once it is deleted, the way to add another is the nearest thing left.
  const [files, setFiles] = useState<AttachedFile[]>([{ file: new File([], 'plan.pdf'), data: '' }])
  return <Attachments attachments={files} attach={setFiles} maxFilesNum={2} />
}

const Counter = () => {
  const [count, setCount] = useState(1)
  // At 0 the button that was pressed goes away, while the one for adding stays.
  return <QtySetter name="Coffee" qty={count} increment={() => {}} decrement={() => setCount(0)} />
}

const Answer = () => {
  const [isOpen, setIsOpen] = useState(true)
  // An empty status is no place for the focus. The search finds nothing in the surrounding `div`,
  // climbs to `main` and takes the first thing after the gap there, which is Next and not Before.
  return isOpen ? <Button onClick={() => setIsOpen(false)}>Retry</Button> : <div role="status" />
}

test.each<[what: string, Content: ComponentType, pressed: string, next: string]>([
  ['a closed notice', Notice, 'Close', 'Next'],
  ['the last file', LastFile, 'Delete', 'Add attachment'],
  ['a counter at 0', Counter, 'remove one', 'add one'],
  ['what leaves nothing behind', Answer, 'Retry', 'Next'],
])('after %s the next thing has the focus', async (_, Content, pressed, next) => {
  const page = await render(
    <main>
      <Button>Before</Button>
      <div>
        <Content />
      </div>
      <Button>Next</Button>
    </main>,
  )
  const button = page.getByRole('button', { name: pressed })
  await expect.element(button).toBeVisible()
  // The focus has to be on the button before it goes: `keepFocus` remembers its target from
  // `focusin`.
  button.element().focus()
  await userEvent.keyboard('{Enter}')
  await expect.element(page.getByRole('button', { name: next })).toHaveFocus()
})

test('a field is reached by its surroundings, without the keyboard of a phone', async () => {
  const page = await render(
    <main>
      <Notice />
      <label>
        Name <input />
      </label>
    </main>,
  )
  await page.getByRole('button', { name: 'Close' }).click()
  // The nearest thing is the field, but the focus goes to its label, which gets a `tabIndex` of -1
  // for this. From there one Tab leads into the field.
  await expect.element(page.getByText('Name')).toHaveFocus()
  await userEvent.tab()
  await expect.element(page.getByRole('textbox')).toHaveFocus()
})
