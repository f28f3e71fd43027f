/*
 * Asks for consent to the legal documents with a checkbox, whose label links to the current
 * privacy policy, and a button that stays disabled until the box is ticked. The tick is local
 * state; sending is left to the parent, which gets `onAgree` and reports progress through
 * `isSending`. Ticking the box alone tells the parent nothing.
 */
import { useState } from 'react'
import { Link } from 'wouter'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../../config/pagePaths'
import styles from './TermsConsent.module.css'

interface TermsConsentProps {
  isSending: boolean
  onAgree: () => void
  label: LangProps<'Core', 'LegalDocsPage'>['label']
}

/**
 * Built once when the module loads, as neither value depends on props or on the user.
 */
const privacyPolicyPath = fillPath(pagePaths.LegalDoc, {
  document_type: 'privacy_policy',
  version: 'current',
})

/** On a phone one consent covers both documents, so that it has to be given on purpose. */
export const TermsConsent = ({ isSending, onAgree, label }: TermsConsentProps) => {
  // Starts unticked on each mount, so an earlier tick isn't carried over.
  const [isAccepted, setIsAccepted] = useState(false)
  return (
    <>
      <div className={styles.line}>
        <div className={styles.consent}>
          <Checkbox
            id="legal-accept"
            checked={isAccepted}
            onChange={event => setIsAccepted(event.target.checked)}
          />
          <label htmlFor="legal-accept" className="bodySDefault">
            {label('Ref: Acknowledge legal docs')}
            <br />
            {label('Ref: Read and understood')}
            <Link to={privacyPolicyPath} className="bodySLink">
              {label('Ref: The privacy Policy', capitalize)}
            </Link>
          </label>
        </div>
      </div>
      <Button
        look={isAccepted ? ButtonLook.PRIMARY : ButtonLook.SECONDARY}
        fullWidth
        disabled={!isAccepted}
        loading={isSending}
        onClick={onAgree}
      >
        {label('Ref: I agree')}
      </Button>
    </>
  )
}
