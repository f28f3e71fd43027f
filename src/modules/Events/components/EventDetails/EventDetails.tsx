/*
 * Shows one event as a page, with its facts, description, sharing, star and calendar export. View
 * hands the fetched event to LoadablePage, which calls back with the loaded event, and Details
 * renders from that. Two instances of EventDays serve as dialogs over the same event: one lists
 * the dates, and the other also takes onPick, so that a picked date goes to the calendar. Their
 * open states are separate toggles in Details. The star isn't kept here: a click goes up through
 * onStarClick, and the button follows isUserInterested on the event that comes back down.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { ShareIcon } from '@/components/atoms/Icons/ShareIcon'
import { StarFilledIcon } from '@/components/atoms/Icons/StarFilledIcon'
import { StarOutlinedIcon } from '@/components/atoms/Icons/StarOutlinedIcon'
import { PlaceholderPicture } from '@/components/atoms/Pictures/PlaceholderPicture'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { useToggle } from '@/components/hooks/useToggle'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { useShareModal } from '@/components/molecules/ShareModal/useShareModal'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { SecondaryActions } from '@/components/organisms/ActionsBar/SecondaryActions'
import { List } from '@/components/organisms/List/List'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { LoadablePage } from '@/components/templates/Loadable/LoadablePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { sharedPath } from '../../config'
import { eventsConfig } from '../../config/eventsConfig'
import { withLang } from '../../context/withLang'
import { getOccurrences, type Occurrence } from '../../helpers/getOccurrences'
import { saveToCalendar } from '../../helpers/saveToCalendar'
import type { EventItem } from '../../types/EventItem'
import { EventDays } from './EventDays'
import styles from './EventDetails.module.css'
import { getFacts } from './getFacts'

interface DetailsProps extends LangProps<'Events', 'EventDetails'> {
  event: EventItem
  isOfOtherSite: boolean
  onStarClick: (event: EventItem) => void
}

/**
 * Here the event is still wrapped in its Fetched state, while Details needs a plain one. The
 * remaining props are the same for both, so View can pass them on as they are.
 */
interface EventDetailsProps extends Omit<DetailsProps, 'event'> {
  event: Fetched<EventItem>
}

/**
 * The rest props are what LangProps brings. They are kept together as texts because both EventDays
 * need them too.
 */
const Details = ({ event, isOfOtherSite, onStarClick, ...texts }: DetailsProps) => {
  const { label, languageCode } = texts
  const { id, name, images, description, isUserInterested } = event
  // Open state of the dialog that only shows the dates; it gets no onPick.
  const allDays = useToggle()
  // Open state of the dialog in which a date is picked for the calendar. It stays closed when the
  // event has a single occurrence, see chooseDay.
  const daysToSave = useToggle()
  const { triggerShareModal, shareOptionsModal } = useShareModal({ label })

  // Used both by chooseDay and as onPick of the second dialog. A rejection ends here, logged and
  // told to the user, so neither caller has to handle one.
  const save = (occurrence: Occurrence) =>
    saveToCalendar(event, occurrence, label).catch(error => {
      console.error(error)
      tellFailure()
    })
  // Rows without a value have been dropped already, so this can be empty. The card is then left
  // out altogether; the comparison with 0 keeps React from printing a bare 0.
  const facts = getFacts(event, label, languageCode)
  // An event without occurrences leaves first undefined, and then the page gets no actions: there
  // is no date to show or save.
  const [first, ...others] = getOccurrences(event)
  // With one occurrence there is nothing to choose, so it is saved at once. With three, others
  // holds two and the dialog opens instead. The check on first is mostly for the type, since the
  // button calling this is rendered only when first exists.
  const chooseDay = () => (first && !others.length ? save(first) : daysToSave.toggleOn())

  return (
    <ContentDetailsPage
      title={label('Ref: Page title')}
      header={{
        image: <StoredImage id={images?.[0]} alt={name} fallback={<PlaceholderPicture />} />,
        children: (
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {name}
          </Title>
        ),
      }}
      sideChildren={
        <SecondaryActions>
          {eventsConfig().isInterestEnabled && (
            <Button
              look={ButtonLook.TERTIARY}
              affix={isUserInterested ? StarFilledIcon : StarOutlinedIcon}
              aria-pressed={isUserInterested}
              onClick={() => onStarClick(event)}
            >
              {label('Ref:Bookmark')}
            </Button>
          )}
          <Button
            look={ButtonLook.TERTIARY}
            affix={ShareIcon}
            onClick={() => triggerShareModal(name, fillPath(sharedPath, { id }))}
          >
            {label('Ref:Share', capitalize)}
          </Button>
        </SecondaryActions>
      }
      notificationContent={
        isOfOtherSite && (
          <Notification
            look={NotificationLook.INFO}
            title={label('Ref: Event site different title')}
          >
            {label('Ref: Event site different description')}
          </Notification>
        )
      }
      actions={
        first && [
          <Button key="days" onClick={allDays.toggleOn}>
            {label('See all dates')}
          </Button>,
          <Button key="save" onClick={chooseDay}>
            {label('Add to calendar')}
          </Button>,
        ]
      }
    >
      {facts.length > 0 && (
        <Card>
          <List items={facts} />
        </Card>
      )}
      {description && (
        <Card title={{ tag: TitleTag.H3, children: label('details', capitalize) }}>
          <p className={styles.description}>{description}</p>
        </Card>
      )}
      <EventDays {...texts} event={event} isOpen={allDays.state} onDismiss={allDays.toggleOff} />
      <EventDays
        {...texts}
        event={event}
        isOpen={daysToSave.state}
        onDismiss={daysToSave.toggleOff}
        onPick={save}
      />
      {shareOptionsModal}
    </ContentDetailsPage>
  )
}

/**
 * Details is created only inside the callback, where the event is known. Its hooks and
 * getOccurrences therefore never meet an absent event.
 */
const View = ({ event, ...props }: EventDetailsProps) => (
  <LoadablePage title={props.label('Ref: Page title')} {...event}>
    {known => <Details {...props} event={known} />}
  </LoadablePage>
)

export const EventDetails = withLang(['EventDetails'])(View)
