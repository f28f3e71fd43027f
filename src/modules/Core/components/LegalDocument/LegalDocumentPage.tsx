/*
 * Frames a legal document with what surrounds it: the title, the loading state, an illustration
 * and the bar in which the user agrees or logs out. The document and the bar are both built inside
 * the function given to `Loadable`, from the text that it passes on. The bar depends on `actions`:
 * without them the page is for reading only, and shows neither the logout button nor the error of
 * a failed consent.
 */
import type { ReactNode } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { LoginIllustration } from '@/components/atoms/Illustrations/LoginIllustration'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Container/Column'
import { Container } from '@/components/templates/Container/Container'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage, type TitledPageProps } from '@/components/templates/TitledPage/TitledPage'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { getLegalDocLabel } from '@/helpers/legal/getLegalDocLabel'
import type { LegalDocType } from '@/helpers/legal/legalDocType'
import type { useConsent } from '../../containers/useConsent'
import type { useLegalDocument } from '../../containers/useLegalDocument'
import type { useLogout } from '../../containers/useLogout'
import { LegalDocument, type LegalDocumentLabel } from './LegalDocument'
import styles from './LegalDocumentPage.module.css'

export interface LegalPageProps {
  type: LegalDocType
  document: ReturnType<typeof useLegalDocument>
  /** The user has agreed to an earlier version. */
  hasChanged: boolean
  /**
   * Only `hasFailed` is read here, for the error above the buttons. What starts the consent comes
   * in through `actions`.
   */
  consent: ReturnType<typeof useConsent>
  /** For who doesn't agree: the next person would do so in their name. */
  logout: ReturnType<typeof useLogout>
}

interface LegalDocumentPageProps
  extends LegalPageProps,
    Pick<TitledPageProps, 'hasBackLink' | 'hideLinks'> {
  /** How the user agrees, once the text is there. */
  actions?: ReactNode
  label: LegalDocumentLabel
}

/**
 * The props left over in `page` go on to `TitledPage`. `title` and `withNavBar` stand after that
 * spread, so they win over values of the same name.
 */
export const LegalDocumentPage = ({
  type,
  document,
  hasChanged,
  consent,
  logout: { isLeaving, leave },
  actions,
  label,
  ...page
}: LegalDocumentPageProps) => {
  // A type without a label gives an empty title, because `LegalDocument` needs a string for
  // `name`.
  const name = getLegalDocLabel(type, label) ?? ''
  return (
    <TitledPage {...page} title={name} withNavBar={false}>
      <Loadable {...document}>
        {text => (
          <Container className={styles.page}>
            <Column.Main>
              <LegalDocument name={name} text={text} hasChanged={hasChanged} label={label} />
            </Column.Main>
            <Column.Complementary>
              <LoginIllustration />
            </Column.Complementary>
            {actions && (
              <ActionsBar
                topContent={
                  consent.hasFailed && (
                    <Notification look={NotificationLook.ERROR}>
                      {label(getFailureText())}
                    </Notification>
                  )
                }
              >
                {actions}
                <Button look={ButtonLook.TERTIARY} loading={isLeaving} onClick={leave}>
                  {label('Log out')}
                </Button>
              </ActionsBar>
            )}
          </Container>
        )}
      </Loadable>
    </TitledPage>
  )
}
