import { useState } from 'react'
import { Route, Switch } from 'wouter'
import type { Passwords } from '../components/AccountPasswordChange/AccountPasswordChange'
import { AccountPasswordChangeFailure } from '../components/AccountPasswordChange/AccountPasswordChangeFailure'
import { AccountPasswordChangeSuccess } from '../components/AccountPasswordChange/AccountPasswordChangeSuccess'
import { pagePaths } from '../config/pagePaths'
import type { CommunicationPreferences } from '../types/UserContext'
import { AccountDeleteContainer } from './AccountDeleteContainer'
import { AccountPageContainer } from './AccountPageContainer'
import { AccountPasswordChangeContainer } from './AccountPasswordChangeContainer'
import { CommunicationPreferencesPageContainer } from './CommunicationPreferencesPageContainer'
import { LanguagePageContainer } from './LanguagePageContainer'

/**
 * The outcome paths get short names here because the imported components already have the long
 * ones.
 */
const {
  ComPref,
  Language,
  AccountPasswordChange,
  AccountPasswordChangeSuccess: Success,
  AccountPasswordChangeFailure: Failure,
  AccountDelete,
} = pagePaths

/** The user's own pages. The first path wins that the address begins with. */
const Account = () => {
  // Held here since the form unmounts when the user moves on; its next visit starts from these
  // answers.
  const [unsaved, setUnsaved] = useState<CommunicationPreferences>()
  // Lets the form come back filled from the failure page. It is component state, gone once Account
  // unmounts.
  const [refused, setRefused] = useState<Passwords>()
  return (
    <Switch>
      <Route path={`${ComPref}/*?`}>
        <CommunicationPreferencesPageContainer unsaved={unsaved} setUnsaved={setUnsaved} />
      </Route>
      <Route path={`${Language}/*?`} component={LanguagePageContainer} />
      <Route path={`${Success}/*?`} component={AccountPasswordChangeSuccess} />
      <Route path={`${Failure}/*?`} component={AccountPasswordChangeFailure} />
      <Route path={`${AccountPasswordChange}/*?`}>
        <AccountPasswordChangeContainer refused={refused} setRefused={setRefused} />
      </Route>
      <Route path={`${AccountDelete}/*?`} component={AccountDeleteContainer} />
      <Route component={AccountPageContainer} />
    </Switch>
  )
}

export default Account
