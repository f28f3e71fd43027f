/*
 * Renders the alert beside real inputs in a browser and checks its text, where focus goes
 * afterwards, and that an empty list keeps it closed.
 */
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { RequiredFieldsAlert } from './RequiredFieldsAlert'

/**
 * The alert takes its label function as a prop, which this wrapper supplies.
 */
const Page = withModuleLang()(RequiredFieldsAlert)

// Subject is required but filled, so focus must pass over it and land on Comment.
test('says what is missing, as text, and leads to the first such field', async () => {
  const onDidDismiss = vi.fn()
  const page = await render(
    <>
      <input aria-label="Subject" aria-required="true" defaultValue="Lift" />
      <input aria-label="Comment" aria-required="true" />
      <Page
        show
        missingInfo={['<b>Comment</b>', 'email']}
        msgCodes={{ email: 'Enter a valid email address' }}
        onDidDismiss={onDidDismiss}
      />
    </>,
  )
  // The tags must come out as literal characters. The first name has no message of its own and is
  // put into the general text, while "email" has one in msgCodes, which replaces that text.
  const alert = page.getByRole('alertdialog', { name: 'Please provide additional information' })
  await expect
    .element(alert)
    .toHaveAccessibleDescription('<b>Comment</b> is a required field. Enter a valid email address')

  // The key goes to whatever has focus, so this works only if the alert has taken it.
  await userEvent.keyboard('{Enter}')
  await expect.element(page.getByLabelText('Comment')).toHaveFocus()
  expect(onDidDismiss).toHaveBeenCalledOnce()
})

test('stays closed when nothing is missing', async () => {
  const page = await render(<Page show missingInfo={[]} onDidDismiss={() => {}} />)
  // A closed alert is hidden from the accessibility tree, so the role finds it only with
  // includeHidden. It stays in the document, which is checked before its visibility.
  const alert = page.getByRole('alertdialog', { includeHidden: true })
  await expect.element(alert).toBeInTheDocument()
  await expect.element(alert).not.toBeVisible()
})
