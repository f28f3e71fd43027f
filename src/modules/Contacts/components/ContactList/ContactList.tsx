/*
 * Lists the contacts of a site as tiles with up to two actions each: a call and a message. The
 * message is an e-mail if the contact has an address for it, and otherwise a link to the form,
 * provided that the feedback service and the brand allow it. The state of the request goes to the
 * list page along with the tiles.
 */
import { useDeferredValue } from 'react'
import { Hint } from '@/components/atoms/Hint/Hint'
import { FeedbackIcon } from '@/components/atoms/Icons/FeedbackIcon'
import { MailIcon } from '@/components/atoms/Icons/MailIcon'
import { PhoneIcon } from '@/components/atoms/Icons/PhoneIcon'
import { MessageIllustration } from '@/components/atoms/Illustrations/MessageIllustration'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { useFirstScreen } from '@/components/organisms/TilesList/useFirstScreen'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import type { LangProps } from '@/helpers/languages/types'
import { getMailLink } from '@/helpers/links/getMailLink'
import { getPhoneLink } from '@/helpers/links/getPhoneLink'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import type { ContactItem } from '../../types/ContactItem'

interface ContactListProps {
  contacts: Fetched<ContactItem[]>
  siteId: string
  isFeedbackServiceAvailable: boolean
}

/** It would move down with the rest of the list. */
const LastHint = ({ text }: { text: string }) => !useFirstScreen() && <Hint text={text} />

/**
 * A function, so the brand is looked up whenever the list is drawn and not once when the module is
 * loaded.
 */
const contactsConfig = () =>
  getBrandConfig({
    default: { shouldDisplayFeedbackButton: true },
    rudozuzer: { shouldDisplayFeedbackButton: false },
  })

const View = ({
  contacts,
  siteId,
  isFeedbackServiceAvailable,
  label,
}: ContactListProps & LangProps<'Contacts', 'ContactList'>) => {
  // The list page draws its list with a delay of the same kind.
  const isListShown = useDeferredValue(contacts.data !== undefined)
  // Both are needed: a brand can do without the form even where the service is available.
  const canWrite = isFeedbackServiceAvailable && contactsConfig().shouldDisplayFeedbackButton

  // Gives false if there is no way to write to the contact.
  const getMessageAction = ({ name, email }: ContactItem) => {
    // An "@" is all that is asked of an address. A text such as "none", or no address at all,
    // leads to the form instead.
    if (email?.includes('@')) {
      return {
        element: <MailIcon title={label('write (action to write an e-mail)')} />,
        externalLink: getMailLink(email, { subject: name }),
      }
    }
    // The parameters are encoded here: the name "Night" and the site "Haldenvoss Campus" give
    // "subject=Night&siteId=Haldenvoss+Campus". The form reads them back under the same two names.
    return (
      canWrite && {
        element: <FeedbackIcon title={label('write (action to write a message)')} />,
        linkPath: `${pagePaths.ContactForm}?${new URLSearchParams({ subject: name, siteId })}`,
      }
    )
  }
  const toItem = (contact: ContactItem): TileItem => {
    const { id, name, phone, email } = contact
    const call = phone && {
      element: <PhoneIcon title={label('call (action to place a call)')} />,
      externalLink: getPhoneLink(phone),
    }
    // Without a phone number the e-mail text takes its place as the description. "call" is then no
    // action but the empty or undefined number, and the message may be false; the check of the
    // type leaves such values out.
    return {
      id,
      title: name,
      description: phone || email,
      highlightedActions: [call, getMessageAction(contact)].filter(
        action => typeof action === 'object',
      ),
    }
  }

  // Until there is data the items are undefined, which differs from a site that has no contacts.
  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      fetched={contacts}
      items={contacts.data?.map(toItem)}
      search={{ searchableKeys: ['title'] }}
      aside={
        <Column.Complementary>
          <MessageIllustration />
        </Column.Complementary>
      }
    >
      {isListShown && <LastHint text={label('Ref: Hint message')} />}
    </ListPage>
  )
}

/** The people and desks of a site, and the ways to reach them. */
export const ContactList = withLang(['ContactList'])(View)
