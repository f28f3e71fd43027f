/*
 * Lists name, email, current site and mobile number, of which a guest sees only the site. What is
 * typed as a mobile number goes through `changeMobile`, which returns a text if something is wrong
 * and nothing otherwise.
 */
import { InputType } from '@/components/atoms/Input/InputType'
import type { ListItem } from '@/components/organisms/List/ListItem'
import { pagePaths } from '../../config/pagePaths'
import type { AccountPageLabel, AccountPageProps } from './AccountPageProps'

/** What people write between the digits, to read them more easily. */
const separators = /[\s.\p{Dash_Punctuation}]/gu
/**
 * Expects the separators to be gone: `+44 20-7946` would fail as typed, but passes as `+44207946`.
 */
const isPhoneNumber = (text: string) => /^[\d+]{6,}$/.test(text)

/** Who the app thinks the user is. */
export const getInformationRows = (
  { user, siteName, updateMobile }: AccountPageProps,
  label: AccountPageLabel,
): ListItem[] => {
  const { firstName = '', lastName = '', email, mobile, isGuest } = user
  const changeMobile = async (typed: string) => {
    const number = typed.replace(separators, '')
    // An entry of nothing but separators, such as `- -`, ends here without an error and without a
    // call.
    if (!number) return
    if (!isPhoneNumber(number)) return label('Enter a valid phone number')
    const error = await updateMobile(number)
    if (error) return label(error)
  }
  return [
    {
      id: 'FullName',
      label: label('Ref: Full name'),
      value: `${firstName} ${lastName}`,
      hide: isGuest,
    },
    {
      id: 'Email',
      label: label('Ref: Email'),
      value: email,
      valueClassName: 'lowercase',
      hide: isGuest,
    },
    {
      id: 'CurrentSite',
      label: label('Ref: Current site'),
      value: siteName ?? label('Ref: Choose site'),
      path: pagePaths.Sites,
    },
    {
      id: 'Mobile',
      label: label('Mobile number'),
      value: mobile,
      edit: { inputType: InputType.TEL, handleSubmit: changeMobile },
      hide: isGuest,
    },
  ]
}
