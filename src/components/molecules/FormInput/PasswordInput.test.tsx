/*
 * Checks both ways in which the password field tells what is missing: as a checklist, which is the
 * default, or as one message. The page's own whitespace rule is merged with the built-in ones, so
 * the tests also cover that the strength check survives extra rules.
 */
import { useForm } from 'react-hook-form'
import { expect, test } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { PasswordInput } from './PasswordInput'

const Page = withModuleLang()(
  ({ label, extendedValidation }: LangProps & { extendedValidation?: boolean }) => {
    const { control } = useForm({ mode: 'onChange', defaultValues: { password: '' } })
    return (
      <PasswordInput
        control={control}
        name="password"
        inputLabel="New password"
        labelFunc={label}
        extendedValidation={extendedValidation}
        rules={{ validate: { whitespace: value => value.trim() !== '' } }}
      />
    )
  },
)

const passed = 'Correct input icon'
const failed = 'Wrong input icon'
// Results stand in the order of the rules: length, number, letter, special character. "Harbour1"
// has exactly 8 characters but no special one; "Har-417" has 7 and fails on length alone.
test.each([
  ['Harbour1', [passed, passed, passed, failed]],
  ['Har-417', [failed, passed, passed, passed]],
  ['Harbour-4', [passed, passed, passed, passed]],
])('the checklist tells what "%s" lacks', async (value, results) => {
  const page = await render(<Page />)
  const field = page.getByLabelText('New password', { exact: true })
  await expect.element(page.getByText('At least 8 characters')).toBeVisible()
  // Before any input the rows are neutral and carry no result text.
  expect(page.getByRole('list').element()).not.toHaveTextContent(/input icon/)

  await userEvent.fill(field, value)
  await expect.element(page.getByRole('list')).toHaveTextContent(/input icon/)
  const rows = page.getByRole('listitem').elements()
  expect(rows.map(row => row.querySelector('.sr-only')?.textContent)).toEqual(results)
  // The list and the form's pattern judge separately, so this makes sure that they agree.
  expect(field.element().matches('[aria-invalid="true"]')).toBe(results.includes(failed))
})

// "harbour" has 7 letters and no number, so the pattern fails and its message describes the field.
test('without the checklist a message says it all', async () => {
  const page = await render(<Page extendedValidation={false} />)
  const field = page.getByLabelText('New password')
  await userEvent.fill(field, 'harbour')
  await expect
    .element(field)
    .toHaveAccessibleDescription(/^Password must contain at least 8 characters, 1 number/)
})
