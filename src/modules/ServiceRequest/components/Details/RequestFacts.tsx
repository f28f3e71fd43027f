/*
 * Lists the facts of a request: reference, date, place, person, phone number, description and
 * files. All rows are always built, and hide takes out those without a value, so their order stays
 * fixed. Location and person need working out first, as parts of them may be missing or not known
 * yet.
 */
import { Card } from '@/components/atoms/Card/Card'
import { List } from '@/components/organisms/List/List'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import type { LangProps } from '@/helpers/languages/types'
import type { CoreUser } from '@/modules/Core/types/CoreState'
import { formatMoment } from '../../helpers/formatMoment'
import { isLocal } from '../../helpers/isLocal'
import { markYou } from '../../helpers/markYou'
import { renderAffectedPersonName } from '../../helpers/renderAffectedPersonName'
import type { AttachmentRef, AttachmentUpload } from '../../types/Attachment'
import type { ServiceRequestItem } from '../../types/ServiceRequestItem'
import { StoredAttachments } from '../StoredAttachments/StoredAttachments'
import styles from './Details.module.css'

/**
 * The same facts serve a request known only in part, so much of it is optional.
 */
interface RequestFactsProps extends LangProps<'ServiceRequest', 'Details'> {
  request: ServiceRequestItem
  images?: (AttachmentRef | AttachmentUpload)[]
  /**
   * Supplies the phone number, and stands in as the person when the request names nobody.
   */
  user: CoreUser
  isAffectedPersonShown: boolean
}

/** Without somebody else, the request is the user's own. */
const getAffectedPerson = (
  { raisedFor, raisedForId, description }: ServiceRequestItem,
  user: CoreUser,
) => {
  // A missing raisedFor means that the request is the user's own.
  const person = raisedFor ?? user
  // The id decides before the person does. With raisedForId 'b2' and a user 'a1' this is false,
  // even if raisedFor is missing and person has fallen back to the user. Without an id, the
  // contactId of the person is compared.
  const isUser = (raisedForId || person.contactId) === user.contactId
  // Only the details name somebody else. Of one who was chosen a moment ago, there is only the id.
  if (description === undefined || (raisedForId && !isUser)) return
  // Reached by the user's own request, or by somebody else who came in raisedFor without a
  // raisedForId.
  const { firstName, lastName } = person
  return { firstName, lastName, isCurrentUser: isUser }
}

/** "House A / Floor 2 / Room 4 / Campus" */
const getLocationDisplayName = (request: ServiceRequestItem) => {
  // From the building outwards, with the site last; the order of the array is the order on screen.
  const { building, floor, wing, room, property, site } = request
  // Missing places and empty names become [], which flatMap drops, so no separator is left over:
  // with only 'House A' and 'Floor 2' the result is 'House A / Floor 2'. With none it is '', and
  // the row is hidden.
  return [building, floor, wing, room, property, site]
    .flatMap(place => place?.name || [])
    .join(' / ')
}

/** What was asked for, where and when. */
export const RequestFacts = ({
  request,
  images = [],
  user,
  isAffectedPersonShown,
  label,
  languageCode,
}: RequestFactsProps) => {
  const location = getLocationDisplayName(request)
  // Undefined either because the person isn't to be shown or because it can't be named yet; both
  // hide the row.
  const person = isAffectedPersonShown ? getAffectedPerson(request, user) : undefined
  // A local request shows a text about its submission in place of a reference number. For the
  // description, undefined means not loaded and hides the row, while an empty one still counts as
  // known. The fallback to '' is there because the value is computed even for a hidden row.
  const items = [
    {
      id: 'reference',
      label: label('Ref: reference'),
      value: isLocal(request) ? label('request_submission_in_progress') : request.referenceNumber,
    },
    {
      id: 'createdOn',
      label: label('Ref: createdOn'),
      value: formatMoment(request.createdOn, languageCode),
    },
    {
      id: 'location',
      label: label('Ref: location'),
      value: location,
      wrapLine: true,
      hide: !location,
    },
    {
      id: 'raisedFor',
      label: label('Ref: SR raised for'),
      value: person && markYou(renderAffectedPersonName(person, label), label),
      hide: !person,
    },
    {
      id: 'phoneNumber',
      label: label('phone_number'),
      value: user.mobile,
      hide: !user.mobile,
    },
    {
      id: 'description',
      label: label('Ref: description field label'),
      value: decodeEntities(request.description ?? ''),
      valueClassName: styles.description,
      wrapLine: true,
      hide: request.description === undefined,
    },
    {
      id: 'attachments',
      label: label('Ref: attachments'),
      value: <StoredAttachments files={images} />,
      wrapLine: true,
      hide: images.length === 0,
    },
  ]
  return (
    <Card>
      <List items={items} />
    </Card>
  )
}
