/*
 * Shows the page on which users delete their account, and lets them do so only after they have
 * typed a given word. The word comes from the translations, appears in the instructions and is
 * what the input is compared with. The button and the form's own submit share one handler, so
 * neither gets round the check.
 */
import { useForm } from 'react-hook-form'
import { Card } from '@/components/atoms/Card/Card'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { FormInput } from '@/components/molecules/FormInput/FormInput'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { requiredFieldRule } from '@/helpers/forms/requiredFieldRule'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { AccountFrame } from '../AccountFrame/AccountFrame'

interface AccountDeleteProps {
  deleteAccount: () => Promise<void>
}

/** Not every keyboard has the accents of a word, or writes them in the same way. */
const letters = new Intl.Collator('en', { sensitivity: 'case' })

const View = ({
  deleteAccount,
  label,
}: AccountDeleteProps & LangProps<'Core', 'AccountDelete'>) => {
  // Checks at each keystroke, so that the `formState` given to the submit button follows what has
  // been typed.
  const { control, formState, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: { word: '' },
  })
  // `handleSubmit` runs the rules first and calls `deleteAccount` only when they pass.
  const submit = handleSubmit(deleteAccount)
  // Translated and put in capitals, so the word to type depends on the user's language.
  const word = label('Delete', { textTransform: 'uppercase' })
  const request = label('Ref: Write "{word}"', { replace: { word } })
  // Its `validate` rules are spread together with `match` at the input: setting `match` alone
  // would replace them.
  const required = requiredFieldRule(request, label)
  // True lets the input pass, while a text is shown as its error. Accents are ignored but case
  // counts: for "LÖSCHEN", "LOSCHEN" passes and "löschen" does not.
  const match = (typed: string) =>
    letters.compare(typed, word) === 0 || label('Ref: Words are not matching')

  return (
    <AccountFrame
      title={label('Ref: Delete my account')}
      hideAccountLink
      actions={[getSubmitAction(label('Ref: Delete my account'), formState, submit)]}
    >
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINES} className="mb-M">
        {label('Ref: Are you sure to delete your account?')}
      </Title>
      <Card>
        <Form onSubmit={submit}>
          <div className="bodyMDefault mb-M">
            {label(
              'Ref: Write "{word}" in input field and confirm with the bottom below. This action is irreversible.',
              { replace: { word } },
            )}
          </div>
          <FormFieldWrapper>
            <FormInput
              control={control}
              name="word"
              aria-label={request}
              placeholder={request}
              autoCapitalize="characters"
              autoComplete="off"
              autoCorrect="off"
              spellCheck={false}
              rules={{ ...required, validate: { ...required.validate, match } }}
            />
          </FormFieldWrapper>
        </Form>
      </Card>
    </AccountFrame>
  )
}

/** Asks for a word, so that nobody leaves for good by mistake. */
export const AccountDelete = withLang(['AccountDelete'])(View)
