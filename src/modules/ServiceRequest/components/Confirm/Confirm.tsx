/*
 * Shows the summary of a drafted request before it is sent, with paths back to the steps where its
 * values were entered. Everything comes from props, and no state is kept here: the rows are built
 * from the draft and from names the caller has already looked up. Optional props decide what
 * appears, so leaving out a path or a callback removes the matching link or control. Sending, its
 * progress and its failures are the caller's business, reported back through isSending and
 * areFilesTooLarge.
 */
import type { ReactNode } from 'react'
import { Button } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { TitleTag } from '@/components/atoms/Title/Title'
import { comeIntoView } from '@/components/hooks/comeIntoView'
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { RetryNotification } from '@/components/molecules/Notification/RetryNotification'
import { List } from '@/components/organisms/List/List'
import type { ListItem } from '@/components/organisms/List/ListItem'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { getPlaceName } from '../../helpers/getPlaceName'
import { markYou } from '../../helpers/markYou'
import type { ServiceRequestDraft } from '../../types/ServiceRequestDraft'
import { LostFiles } from '../LostFiles/LostFiles'
import { StepPage } from '../StepPage/StepPage'
import styles from './Confirm.module.css'

interface ConfirmProps {
  draft: ServiceRequestDraft
  /** As people read it; absent where requests have none. */
  category?: string
  /** The name of the person affected; absent where a request is always the user's own. */
  affectedPerson?: string
  /** Absent where the place can't be changed. */
  pathToLocate?: string
  pathToDescribe: string
  /** Where phone number and person are asked for; absent where they aren't. */
  pathToPeople?: string
  /** Absent where the place can't become the user's preferred one. */
  onPlaceKept?: (isKept: boolean) => void
  /**
   * Goes to LostFiles alone; the checkbox reports through onPlaceKept instead.
   */
  onChange: (changes: Partial<ServiceRequestDraft>) => void
  /**
   * Puts the button into its loading state and locks the checkbox, so the choice can't change
   * while the request is on its way.
   */
  isSending: boolean
  /**
   * Brings up the error about the files and scrolls it into view, as it stands below the summary.
   */
  areFilesTooLarge: boolean
  /** For a summary that lacks something which could not be read. */
  onReadAgain?: () => void
  onSubmit: () => void
}

const View = ({
  draft,
  category,
  affectedPerson,
  pathToLocate,
  pathToDescribe,
  pathToPeople,
  onPlaceKept,
  onChange,
  isSending,
  areFilesTooLarge,
  onReadAgain,
  onSubmit,
  label,
}: ConfirmProps & LangProps<'ServiceRequest', 'Confirm'>) => {
  const { phoneNumber, title, description, attachments } = draft
  // Stands in the location row and again, in quotation marks, in the label of the checkbox, so
  // that both name the same place.
  const place = getPlaceName(draft)
  // Gives a list of one row or of none, so that spreading it leaves no gap. With an empty phone
  // number it yields [], and the summary has no line for it. The same goes for a request without a
  // category or an affected person.
  const row = (id: string, name: string, value?: ReactNode, path?: string): ListItem[] =>
    value ? [{ id, label: name, value, path }] : []
  // The order matters, as the category is put in after the first two rows. With phone number and
  // person both present, the list reads location, phone number, category, raisedFor, title,
  // description. The location has no such condition and is listed in any case. The description
  // gets its extra styling through map, which does nothing when there is no description row.
  const rows: ListItem[] = [
    { id: 'location', label: label('Location'), value: place, path: pathToLocate },
    ...row('phoneNumber', label('phone_number'), phoneNumber, pathToPeople),
    ...row(
      'raisedFor',
      label('Ref: SR raised for'),
      affectedPerson && markYou(affectedPerson, label),
      pathToPeople,
    ),
    ...row('title', label('title'), title, pathToDescribe),
    ...row('description', label('Ref: description field label'), description, pathToDescribe).map(
      item => ({
        ...item,
        wrapLine: true,
        valueClassName: styles.text,
      }),
    ),
  ]

  // While onReadAgain is given, the summary is incomplete: the button then reads the missing part
  // again instead of submitting, and a notification offers the same. Only without it does a click
  // reach onSubmit.
  return (
    <StepPage
      title={label('Ref: Page title')}
      button={
        <Button loading={isSending} onClick={onReadAgain ?? onSubmit}>
          {label('Ref: next', capitalize)}
        </Button>
      }
    >
      <Card overTitle={{ tag: TitleTag.H2, children: label('summary') }}>
        <List
          items={[
            ...rows.slice(0, 2),
            ...row(
              'category',
              label('Ref: Request category', capitalize),
              category,
              pathToDescribe,
            ),
            ...rows.slice(2),
            {
              id: 'attachments',
              label: label('Attachments'),
              value: <Attachments attachments={attachments} readOnly />,
              wrapLine: true,
              hide: attachments.length === 0,
            },
          ]}
        />
      </Card>
      {onReadAgain && <RetryNotification onRetry={onReadAgain} />}
      <LostFiles draft={draft} onChange={onChange} />
      {areFilesTooLarge && (
        <div ref={comeIntoView}>
          <Notification look={NotificationLook.ERROR} title={label('Ref: Files too large')} />
        </div>
      )}
      {onPlaceKept && (
        <Checkbox
          id="checkbox-save-as"
          inputLabel={`${label('Save as my preferred location')} "${place}"`}
          disabled={isSending}
          checked={draft.isPreferredLocationCheckboxChecked}
          onClick={(_, { checked }) => onPlaceKept(checked)}
        />
      )}
    </StepPage>
  )
}

export const Confirm = withLang(['Confirm'])(View)
