/*
 * A button and the dialog that it opens, in which the user types the code of a site. The dialog
 * holds the typed text and whether it is open; the error, the lock and the validation come from
 * useSiteCode through the siteCode prop. Typing clears the error, and validating passes on the
 * code together with the callback that closes the dialog.
 */
import { useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Input } from '@/components/atoms/Input/Input'
import { useToggle } from '@/components/hooks/useToggle'
import { Modal } from '@/components/molecules/Modal/Modal'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import type { LangProps } from '@/helpers/languages/types'
import type { useSiteCode } from '../../context/useSiteCode'
import { withLang } from '../../context/withLang'
import type { SiteCodeLabel } from '../../types/SiteCodeLabel'

export interface SiteCodeDialogProps {
  /**
   * The same object can serve the scanner as well, so an error set there is visible here too.
   */
  siteCode: ReturnType<typeof useSiteCode>
  codeLabel: SiteCodeLabel
}

/** A dialog looks for the attribute when it opens, and the framework doesn't write it. */
const takeFocus = (input: HTMLInputElement | null) => input?.setAttribute('autofocus', '')

const View = ({
  siteCode: { siteCodeError, handleCodeError, isSiteCodeLocked, onValidateSiteCode },
  codeLabel,
  label,
}: SiteCodeDialogProps & LangProps<'Sites', 'SitesList'>) => {
  const { state: isOpen, toggleOn, toggleOff } = useToggle()
  const [code, setCode] = useState('')
  const title = codeLabel('Ref: Add site with code')

  // The error belongs to the code that was tried, so it goes as soon as the text changes.
  const changeCode = (value: string) => {
    setCode(value)
    handleCodeError(undefined)
  }
  // Both the button and the form's submit end up here. The button is disabled without a code, but
  // submitting the form doesn't pass through it, so the empty code and a running validation are
  // checked again.
  const validate = () => {
    // The dialog stays open until onValidateSiteCode calls toggleOff, which leaves room to show an
    // error in it.
    if (code && !isSiteCodeLocked) onValidateSiteCode(code, toggleOff)
  }

  return (
    <>
      <Button
        look={ButtonLook.SECONDARY}
        fullWidth
        onClick={() => {
          // An error left by an earlier attempt, or by a scan, would otherwise greet the user on
          // opening.
          handleCodeError(undefined)
          toggleOn()
        }}
      >
        {title}
      </Button>
      <Modal
        title={title}
        isOpen={isOpen}
        onDismiss={() => {
          // Dismissing drops the typed code, so the next opening starts with an empty field.
          setCode('')
          toggleOff()
        }}
        footer={
          <Button fullWidth disabled={!code} loading={isSiteCodeLocked} onClick={validate}>
            {label('Ref: Validate')}
          </Button>
        }
      >
        <Modal.ColumnLayout>
          <Form onSubmit={validate}>
            {siteCodeError && (
              <FormFieldWrapper>
                <Notification look={NotificationLook.ERROR} title={codeLabel(siteCodeError)} />
              </FormFieldWrapper>
            )}
            <FormFieldWrapper>
              <Input
                inputLabel={codeLabel('Ref: Enter site code')}
                autoComplete="off"
                inputRef={takeFocus}
                value={code}
                onInputChange={changeCode}
              />
            </FormFieldWrapper>
          </Form>
        </Modal.ColumnLayout>
      </Modal>
    </>
  )
}

/** Adds a site that the list doesn't show, by the code that hangs there. */
export const SiteCodeDialog = withLang(['SitesList'])(View)
