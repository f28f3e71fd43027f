import type { ReactNode } from 'react'
import { LoginIllustration } from '@/components/atoms/Illustrations/LoginIllustration'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Container/Column'
import { Container } from '@/components/templates/Container/Container'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage, type TitledPageProps } from '@/components/templates/TitledPage/TitledPage'
import { getLegalDocLabel } from '@/helpers/legal/getLegalDocLabel'
import type { LegalDocType } from '@/helpers/legal/legalDocType'
import { LegalDocument, type LegalDocumentLabel } from './LegalDocument'

interface LegalDocumentPageProps extends Pick<TitledPageProps, 'hasBackLink' | 'hideAccountLink'> {
  type: LegalDocType
  text: string | undefined
  /** The text could not be read. */
  hasFailed: boolean
  onRetry: () => void
  hasChanged: boolean
  /** What the user can do about the text, once it is there. */
  actions?: ReactNode
  hasActionFailed: boolean
  label: LegalDocumentLabel
}

export const LegalDocumentPage = ({
  type,
  text,
  hasFailed,
  onRetry,
  hasChanged,
  actions,
  hasActionFailed,
  label,
  ...page
}: LegalDocumentPageProps) => {
  const name = getLegalDocLabel(type, label) ?? ''
  return (
    <TitledPage {...page} title={name} withNavBar={false}>
      <Loadable data={text} hasFailed={hasFailed} onRetry={onRetry}>
        {content => (
          <Container>
            <Column.Main>
              <LegalDocument name={name} text={content} hasChanged={hasChanged} label={label} />
            </Column.Main>
            <Column.Complementary>
              <LoginIllustration />
            </Column.Complementary>
            {actions && (
              <ActionsBar>
                {hasActionFailed && (
                  <Notification look={NotificationLook.ERROR}>
                    {label('Something went wrong')}
                  </Notification>
                )}
                {actions}
              </ActionsBar>
            )}
          </Container>
        )}
      </Loadable>
    </TitledPage>
  )
}
