/*
 * Shows a working form with a required and an optional field for the gallery. The field values
 * live in local state, and useRequiredFields checks them. The form's submit and the button in the
 * bar both call goOn, so Enter and a click take the same path.
 */
import { useState } from 'react'
import { Input } from '@/components/atoms/Input/Input'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { BottomBar } from '../ActionsBar/BottomBar'
import { Form } from './Form'
import { FormFieldWrapper } from './FormFieldWrapper'
import { getSubmitAction } from './getSubmitAction'
import { useRequiredFields } from './useRequiredFields'

const Report = withModuleLang()(({ label }: LangProps) => {
  const [place, setPlace] = useState('')
  const [comment, setComment] = useState('')
  // Only Place has a check, so an empty comment holds nothing back. The key must match the name
  // given to getError below.
  const { isValid, getError, goOn, alert } = useRequiredFields({
    checks: { Place: () => place !== '' },
    onNext: () => {},
    label,
  })
  const error = getError('Place')
  // Nothing is sent here, so isSubmitting stays false. While place is empty the button looks
  // inactive but keeps its action, which is how a click can still lead to the message.
  const submit = getSubmitAction('Send', { isValid, isSubmitting: false }, goOn)
  return (
    <Form onSubmit={goOn}>
      <FormFieldWrapper>
        <Input
          inputLabel="Place"
          required
          value={place}
          onInputChange={setPlace}
          hasError={Boolean(error)}
          statusMessage={error}
        />
      </FormFieldWrapper>
      <FormFieldWrapper>
        <Input inputLabel="Comment" value={comment} onInputChange={setComment} />
      </FormFieldWrapper>
      <BottomBar bottomBar={{ type: 'actionsBar', position: 'static', actions: [submit] }} />
      {alert}
    </Form>
  )
})

export const gallery = {
  title: 'Form',
  states: { 'Says what is missing': () => <Report /> },
}
