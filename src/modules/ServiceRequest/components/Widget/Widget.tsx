import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ToolIcon } from '@/components/atoms/Icons/ToolIcon'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import { Carousel } from '@/components/organisms/Carousel/Carousel'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { moduleId, pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { toRequestTile } from '../../helpers/toRequestTile'
import type { ServiceRequestItem } from '../../types/ServiceRequestItem'
import { SoleWidget } from './SoleWidget'
import styles from './Widget.module.css'

interface WidgetProps {
  serviceRequests: ServiceRequestItem[]
  siteName: string
  /** The site offers nothing else, so that the home page is all about requests. */
  isSoleService: boolean
}

const create = () => appHistory.push(pagePaths.Create)

const View = ({
  serviceRequests,
  siteName,
  isSoleService,
  label,
  languageCode,
}: WidgetProps & LangProps<'ServiceRequest', 'Widget'>) => {
  const items = serviceRequests
    .slice(0, 12)
    .map(request => toRequestTile(request, label, languageCode))
  const title = label('Ref: Carousel title')
  const createButton = (
    <Button look={ButtonLook.SECONDARY} onClick={create}>
      {label('Create new request')}
    </Button>
  )

  if (items.length === 0) {
    return (
      <WidgetPlaceholder
        overTitle={{ children: title }}
        icon={<ToolIcon />}
        title={label('Make your first service request')}
        button={createButton}
      />
    )
  }
  if (isSoleService) {
    return <SoleWidget items={items} siteName={siteName} onCreate={create} label={label} />
  }
  return (
    <section className={styles.widget}>
      <Carousel
        id={`carousel_${moduleId}`}
        title={title}
        linkText={label('see all (as in see all items)', { textTransform: 'capitalize' })}
        linkPath={pagePaths.Module}
        items={items}
        tilesStyle="large"
      />
      {createButton}
    </section>
  )
}

export const Widget = withLang(['Widget'])(View)
