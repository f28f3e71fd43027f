/*
 * Lists the rows of the settings card. Every row is in the array, and `hide` takes out those that
 * do not apply: preferences, password and deletion for guests, the others by the flags of the
 * account or by a setting.
 */
import type { ListItem } from '@/components/organisms/List/ListItem'
import type { LegalDocType } from '@/helpers/legal/legalDocType'
import { fillPath } from '@/helpers/navigation/fillPath'
import { settings } from '@/helpers/settings/settings'
import { pagePaths } from '../../config/pagePaths'
import type { AccountPageLabel, AccountPageProps } from './AccountPageProps'

/**
 * One page shows all legal documents, so the path carries both the kind and the version. The
 * version is a word such as `current` or `acknowledged`, or what the configuration gives for the
 * terms of sale.
 */
const getLegalPath = (document_type: LegalDocType, version: string) =>
  fillPath(pagePaths.LegalDoc, { document_type, version })

/** What the user may decide, and has agreed to. */
export const getSettingsRows = (
  { user: { isGuest }, languageName, hasPassword, hasImprint, termsOfSale }: AccountPageProps,
  label: AccountPageLabel,
): ListItem[] => [
  {
    id: 'ComPref',
    label: label('Ref: Communication preferences'),
    path: pagePaths.ComPref,
    hide: isGuest,
  },
  {
    id: 'Password',
    label: label('Ref: Password'),
    path: pagePaths.AccountPasswordChange,
    hide: isGuest || !hasPassword,
  },
  { id: 'Lang', label: label('Ref: Language'), value: languageName, path: pagePaths.Language },
  {
    id: 'T&C',
    label: label('Ref: Terms & conditions'),
    path: getLegalPath('terms_of_use', 'current'),
  },
  {
    id: 'PP',
    label: label('Ref: Privacy policy'),
    path: getLegalPath('privacy_policy', 'acknowledged'),
  },
  {
    id: 'otg',
    label: label('Ref: Cookie Settings'),
    // `Optanon` is looked up on the press, since its script may load after the rows are built;
    // while it is missing, the press does nothing.
    action: () => window.Optanon?.ToggleInfoDisplay(),
    hide: !settings.ONE_TRUST_DOMAIN_SCRIPT,
  },
  {
    id: 'imp',
    label: label('Ref: Imprint'),
    path: getLegalPath('imprint', 'current'),
    hide: !hasImprint,
  },
  {
    id: 'ToS',
    label: label('Ref: Terms of sale'),
    path: getLegalPath('terms_of_sales', termsOfSale.version),
    hide: !termsOfSale.display,
  },
  {
    id: 'DeleteAccount',
    label: label('Ref: Delete my account'),
    path: pagePaths.AccountDelete,
    hide: isGuest,
  },
]
