/*
 * Shows one stay: its data as rows, its status, and a bottom bar with the actions it offers. View
 * leaves the state of the fetch to Loadable and hands the data to Details. An action with a
 * msgCode opens its alert first and reaches onRun only from there; one without goes to onRun at
 * once. Running and retrying are up to the callbacks, and the only state kept here is which alert
 * is open.
 */
import { useState } from 'react'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { StaysIllustration } from '@/components/atoms/Illustrations/StaysIllustration'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { RetryNotification } from '@/components/molecules/Notification/RetryNotification'
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import { List } from '@/components/organisms/List/List'
import { Layout } from '@/components/templates/Layout/Layout'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { StayAction, StayItem } from '../../types/StayItem'
import { StayStatus } from '../StayStatus'
import { ActionAlert } from './ActionAlert'

interface DetailsProps extends LangProps<'Accomodation', 'StayDetails'> {
  stay: StayItem
  /** Where only what the list tells could be had. */
  onRetry?: () => void
  isRunning: (action: StayAction) => boolean
  onRun: (action: StayAction) => void
}

/**
 * Here the stay may still be on its way or have failed; Details is rendered only with data.
 */
interface StayDetailsProps extends Omit<DetailsProps, 'stay'> {
  stay: Fetched<StayItem>
}

const Details = ({ stay, onRetry, isRunning, onRun, label, languageCode }: DetailsProps) => {
  const { action: actions = [], customProperties = {} } = stay
  // The type of the action whose alert is open. It also serves as the key of the alerts, so types
  // must differ within a stay.
  const [asked, setAsked] = useState<string>()
  // The list doesn't tell: the room may well be known.
  const noRoom = stay.action ? label('to be confirmed') : ''
  // A missing date stays empty, and its row is filtered out below.
  const formatDate = (date?: string) =>
    date && formatDateWithWeekday(parseLocalDate(date), languageCode)
  // Rows without a value are dropped. So an unknown room has no row while there is no action list,
  // and reads "to be confirmed" once there is one, even an empty one. The prefix keeps a custom
  // property called "room" from clashing with the id of the room row.
  const rows = [
    { id: 'reservation', label: label('Reservation number'), value: stay.reservationNumber },
    { id: 'arrival', label: label('Arrival date'), value: formatDate(stay.arrivalDateLocal) },
    { id: 'departure', label: label('Departure date'), value: formatDate(stay.departureDateLocal) },
    { id: 'room', label: label('Room number'), value: stay.room || noRoom },
    ...Object.entries(customProperties).map(([name, value]) => ({
      id: `property ${name}`,
      label: name,
      value,
    })),
  ].filter(({ value }) => value)
  return (
    <Layout
      sideImage={<StaysIllustration />}
      topContent={
        <>
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES} className="mb-S">
            {stay.siteName}
          </Title>
          <StayStatus status={stay.status} />
        </>
      }
      bottomBar={
        actions.length
          ? {
              type: BottomBarType.ACTIONS_BAR,
              actions: actions.map(action => ({
                label: label(runtimeKey(action.type)),
                look: action.isActive ? undefined : ButtonLook.INACTIVE,
                loading: isRunning(action),
                // An inactive action can still be pressed: with a msgCode its alert tells why it
                // can't be done, without one it goes to onRun like the others.
                action: () => (action.msgCode ? setAsked(action.type) : onRun(action)),
              })),
            }
          : undefined
      }
    >
      <Card className={onRetry ? 'mb-M' : undefined}>
        <List items={rows} />
      </Card>
      {onRetry && <RetryNotification onRetry={onRetry} />}
      {actions
        .filter(({ msgCode }) => msgCode)
        .map(action => (
          <ActionAlert
            key={action.type}
            action={action}
            isOpen={asked === action.type}
            onConfirm={() => onRun(action)}
            onDismiss={() => setAsked(undefined)}
            label={label}
          />
        ))}
    </Layout>
  )
}

const View = ({ stay, ...props }: StayDetailsProps) => (
  <TitledPage title={props.label('Ref: Page title')} withNavBar={false}>
    <Loadable {...stay}>
      {data => {
        // An action list marks data that came from the details. If a later read fails, such data
        // is shown without a retry; data that lacks the list gets one.
        const isIncomplete = stay.hasFailed && !data.action
        return <Details {...props} stay={data} onRetry={isIncomplete ? stay.onRetry : undefined} />
      }}
    </Loadable>
  </TitledPage>
)

export const StayDetails = withLang(['StayDetails'])(View)
