/*
 * Lists the email address and phone number of a facility as links, in a card that is left out when
 * neither is known. Both rows are described first, then turned into items for `List`, which is
 * told to hide the ones without text.
 */
import clsx from 'clsx'
import { Card } from '@/components/atoms/Card/Card'
import { EmailIcon } from '@/components/atoms/Icons/EmailIcon'
import { Link } from '@/components/atoms/Link/Link'
import { TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import { capitalize } from '@/helpers/languages/capitalize'
import { getMailLink } from '@/helpers/links/getMailLink'
import { getPhoneLink } from '@/helpers/links/getPhoneLink'
import type { FacilityCardProps } from './FacilityCardProps'
import styles from './FacilityContactCard.module.css'

export const FacilityContactCard = ({ facility, label }: FacilityCardProps) => {
  // The defaults give the link helpers a string even where a field is undefined.
  const { email = '', phone = '' } = facility
  // Without this an empty card with only its title would remain.
  if (!email && !phone) return null
  const rows = [
    { id: 'email', label: label('email', capitalize), text: email, to: getMailLink(email) },
    {
      id: 'phone',
      label: label('phone', capitalize),
      text: phone,
      to: getPhoneLink(phone),
    },
  ]
  // `text` and `to` become the link, and the other fields of a row go to `List` as they are. A
  // facility with only a phone number keeps both items, but the one for email has `hide` set.
  return (
    <Card
      icon={{ icon: EmailIcon }}
      title={{ tag: TitleTag.H2, children: label('contact us', capitalize) }}
    >
      <List
        items={rows.map(({ text, to, ...row }) => ({
          ...row,
          hide: !text,
          value: (
            <Link to={to} className={clsx('link', styles.link)}>
              {text}
            </Link>
          ),
        }))}
      />
    </Card>
  )
}
