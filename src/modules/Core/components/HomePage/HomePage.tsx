import { WarningIcon } from '@/components/atoms/Icons/WarningIcon'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { CaptionType } from '@/components/organisms/TitleBar/CaptionType'
import { DefaultPage } from '@/components/templates/DefaultPage/DefaultPage'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'
import type { LinkedNotification } from '../../types/InAppNotification'
import type { Site } from '../../types/Site'
import type { SiteService } from '../../types/SiteService'
import { getHomeWidgets } from './getHomeWidgets'
import styles from './HomePage.module.css'
import { ServicesOverview } from './ServicesOverview'
import { Widget } from './Widget'

interface HomePageProps {
  site: Site
  services: Fetched<SiteService[]>
  /** The latest one. */
  notification?: LinkedNotification
  /** The back end would not close it. */
  isUnclosed: boolean
  onClose: (notificationId: string) => void
  isGuest: boolean
}

const register = () => appHistory.push(pagePaths.GuestRegistration, { from: appHistory.location })

const View = ({
  site,
  services,
  notification,
  isUnclosed,
  onClose,
  isGuest,
  label,
}: HomePageProps & LangProps<'Core', 'HomePage'>) => (
  <DefaultPage titleBar={{ captionType: CaptionType.DISPLAY_CURRENT_SITE }}>
    <div className={styles.column}>
      <h1 className="sr-only">{site.name}</h1>
      <div className={styles.notices}>
        {notification && (
          <Notification
            // The notice hides itself when it is closed: one that is still there is a new one.
            key={`${notification.id} ${isUnclosed}`}
            look={NotificationLook.INFO}
            icon={<WarningIcon />}
            title={decodeEntities(notification.title)}
            dismissable
            onDismiss={() => onClose(notification.id)}
          >
            {decodeEntities(notification.message)}
            {isUnclosed && <div className="bodySBold">{label('Something went wrong')}</div>}
          </Notification>
        )}
        {isGuest && (
          <Notification
            look={NotificationLook.INFO}
            title={label('Ref: You are logged in as a guest user')}
            actions={[{ children: label('Register'), onClick: register }]}
          />
        )}
      </div>
      <Loadable {...services}>
        {list => (
          <>
            <ServicesOverview services={list} />
            <div id="widgets" className={styles.widgets}>
              {getHomeWidgets(list).map(({ moduleId, file }) => (
                <Widget key={moduleId} file={file} />
              ))}
            </div>
          </>
        )}
      </Loadable>
    </div>
  </DefaultPage>
)

export const HomePage = withLang(['HomePage'])(View)
