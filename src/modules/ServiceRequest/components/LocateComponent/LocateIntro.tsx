import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Notification } from '@/components/molecules/Notification/Notification'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { SiteChangeNotice } from '@/modules/Sites/context/SiteChangeNotice'
import { SwitchSiteContainer } from '@/modules/Sites/context/SwitchSiteContainer'
import type { RequestLocation } from '../../types/RequestLocation'
import styles from './LocateIntro.module.css'

export interface LocateIntroProps {
  /** Where the choice of another site leads back to. */
  returnPath: string
  /** A code has led the user to another site. */
  isSiteChanged: boolean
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
  isSiteChanged,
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
    children: label('close', capitalize),
    onClick: () => onOpenLocation(),
  }
  return (
    <>
      {isSiteChanged && <SiteChangeNotice onDismiss={onSiteNoticeRead} />}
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
