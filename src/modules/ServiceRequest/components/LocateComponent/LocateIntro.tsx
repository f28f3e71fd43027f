import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { LangProps } from '@/helpers/languages/types'
import { SwitchSiteContainer } from '@/modules/Sites/context/SwitchSiteContainer'
import type { RequestLocation } from '../../types/RequestLocation'
import styles from './LocateIntro.module.css'

export interface LocateIntroProps {
  /** Where the choice of another site leads back to. */
  returnPath: string
  /** The site to which a code has led the user; absent where they were there before. */
  newSite?: string
  onSiteNoticeRead: () => void
  /** Opens a place to look for another one in it, or leaves all of them. */
  onOpenLocation: (id?: string) => void
}

interface ViewProps extends LocateIntroProps {
  /** The places that are open, the outermost first. */
  path: RequestLocation[]
  label: LangProps<'ServiceRequest', 'Locate'>['label']
}

/** Tells where the user is: at which site, and in which building. */
export const LocateIntro = ({
  returnPath,
  newSite,
  onSiteNoticeRead,
  onOpenLocation,
  path,
  label,
}: ViewProps) => {
  const up = {
    id: 'up',
    children: label('Ref: Up one level'),
    onClick: () => onOpenLocation(path.at(-2)?.id),
  }
  const close = {
    id: 'close',
    children: label('close', { textTransform: 'capitalize' }),
    onClick: () => onOpenLocation(),
  }
  return (
    <>
      {newSite !== undefined && (
        <Notification
          look={NotificationLook.SUCCESS}
          title={label('Ref: Notification title')}
          dismissable
          onDismiss={onSiteNoticeRead}
        >
          {label('Ref: Notification info', { replace: { 'site name': newSite } })}
        </Notification>
      )}
      <div className={styles.site}>
        <SwitchSiteContainer
          sentence={label('Ref: Switch site component intro sentence')}
          redirectTo={returnPath}
        />
      </div>
      {path.length > 0 ? (
        <Notification
          title={label('Displaying locations under', { end: 'colon' })}
          actions={path.length > 1 ? [up, close] : [close]}
        >
          {path.map(({ name }) => name).join(' / ')}
        </Notification>
      ) : (
        <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
          {label('Ref: Page title')}
        </Title>
      )}
    </>
  )
}
