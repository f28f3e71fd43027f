/*
 * Shows the dialog with short text, with long text and a footer, and with a picture and a way
 * back. Each state comes from a factory that pairs a button with a dialog and keeps the open state
 * between them.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ChevronLeftIcon } from '@/components/atoms/Icons/ChevronLeftIcon'
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { useToggle } from '@/components/hooks/useToggle'
import { Modal, type ModalProps } from './Modal'

/** Open from the start, but not all of them on top of each other. */
const { pathname, search } = window.location
/**
 * True outside the gallery's path, or when the address asks for a single state; the dialogs then
 * start open.
 */
const isAlone = !pathname.startsWith('/gallery') || search.includes('state=')

/**
 * The settings are spread after the title but before isOpen and onDismiss, so a state may replace
 * the title, while opening and closing stay with the toggle.
 */
const show = (name: string, settings: Partial<ModalProps>) => () => {
  const { state, toggleOn, toggleOff } = useToggle(isAlone)
  return (
    <>
      <Button look={ButtonLook.SECONDARY} onClick={toggleOn}>
        {name}
      </Button>
      <Modal title={name} {...settings} isOpen={state} onDismiss={toggleOff} />
    </>
  )
}

/**
 * The index will do as a key, since the list is built once and its order stays the same.
 */
const rules = Array.from({ length: 12 }, (_, index) => (
  <p key={index}>
    Lockers are free for everybody who works on the site. Leave yours open in the evening, so that
    the cleaning team can wipe it out.
  </p>
))

export const gallery = {
  title: 'Modal',
  states: {
    'Short text': show('Kitchen closed', {
      children: (
        <Modal.ColumnLayout>
          The kitchen opens again on Monday at half past eleven.
        </Modal.ColumnLayout>
      ),
    }),
    'Long text with a footer': show('House rules', {
      children: <Modal.ColumnLayout>{rules}</Modal.ColumnLayout>,
      footer: <Button>I have read them</Button>,
    }),
    'With a picture and a way back': show('Your request is on its way to the team', {
      leftButton: <Button look={ButtonLook.TERTIARY} affix={ChevronLeftIcon} aria-label="Back" />,
      children: (
        <Modal.ColumnLayout image={<SuccessIllustration />}>
          Somebody from the facility team looks at it within the hour. You get a message as soon as
          there is news.
        </Modal.ColumnLayout>
      ),
      footer: <Button look={ButtonLook.SECONDARY}>Show the request</Button>,
    }),
  },
}
