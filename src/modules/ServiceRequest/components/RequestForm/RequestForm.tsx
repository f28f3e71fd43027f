/*
 * Lays out the page on which a request is described: an intro, a card with the caller's own
 * fields, the description and the attachments, and a button that leads on. It holds no state: the
 * draft comes in as a prop, and edits go out through onChange as partial changes. Whether
 * something is missing, and what going on does, is up to the result of useRequiredFields, whose
 * alert is rendered at the end of the page.
 */
import type { ReactNode } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { TitleTag } from '@/components/atoms/Title/Title'
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import { areFilesRead } from '@/components/molecules/Attachments/areFilesRead'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import type { useRequiredFields } from '@/components/organisms/Form/useRequiredFields'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label, SharedKey } from '@/helpers/languages/types'
import type { ServiceRequestDraft } from '../../types/ServiceRequestDraft'
import { LostFiles } from '../LostFiles/LostFiles'
import { StepPage } from '../StepPage/StepPage'

interface RequestFormProps {
  draft: ServiceRequestDraft
  /**
   * Receives just the fields that have changed, so the handler has to merge them into the draft.
   */
  onChange: (changes: Partial<ServiceRequestDraft>) => void
  /**
   * Bound to 'description' because that is the one error shown here; the fields in children have
   * to show their own. The result of a hook with further fields fits as well, since its getError
   * accepts 'description' among them.
   */
  required: ReturnType<typeof useRequiredFields<'description'>>
  /** Stands above the form. */
  intro: ReactNode
  /** The fields before the description. */
  children: ReactNode
  label: Label<
    | 'Ref: Page title'
    | 'Ref: Your request'
    | 'Ref: description field label'
    | 'Ref: Description message'
    | SharedKey
  >
}

/** What is wanted, in words and pictures. */
export const RequestForm = ({
  draft,
  onChange,
  required: { isValid, getError, goOn, alert },
  intro,
  children,
  label,
}: RequestFormProps) => {
  const { description, attachments } = draft
  // Files that are still being read hold up the way on, as the draft does not have their content
  // yet.
  const isReading = !areFilesRead(attachments)
  // Serves both the button and the form's submit. Submitting does not go through the button, whose
  // loading state would therefore not stop it, so the check is made here again. It is passed on
  // even while fields are missing, because goOn is what opens the alert then.
  const next = () => {
    if (!isReading) goOn()
  }
  // Undefined until goOn has been tried in vain. From then on, as long as the description is
  // missing, it takes the place of the usual hint below the textarea.
  const error = getError('description')
  return (
    <StepPage
      title={label('Ref: Page title')}
      button={
        <Button
          look={isValid ? ButtonLook.PRIMARY : ButtonLook.INACTIVE}
          loading={isReading}
          onClick={next}
        >
          {label('next', capitalize)}
        </Button>
      }
    >
      {intro}
      <Card overTitle={{ tag: TitleTag.H2, children: label('Ref: Your request') }}>
        <Form onSubmit={next}>
          {children}
          <FormFieldWrapper>
            <Textarea
              id="description"
              label={label('Ref: description field label')}
              required
              rows={4}
              value={description}
              hasError={error !== undefined}
              comment={error ?? label('Ref: Description message')}
              onChange={value => onChange({ description: value })}
            />
          </FormFieldWrapper>
          <FormFieldWrapper>
            <LostFiles draft={draft} onChange={onChange} />
            <Attachments
              attachments={attachments}
              attach={files => onChange({ attachments: files })}
              maxFilesNum={5}
            />
          </FormFieldWrapper>
          <p className="bodySDefault">{label('Required fields info')}</p>
        </Form>
      </Card>
      {alert}
    </StepPage>
  )
}
