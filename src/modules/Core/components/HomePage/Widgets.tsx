import clsx from 'clsx'
import { useEffect, useState } from 'react'
import type { SiteService } from '../../types/SiteService'
import { getHomeWidgets } from './getHomeWidgets'
import styles from './HomePage.module.css'
import { Widget } from './Widget'

/** So long widgets wait for those above them. One that never comes must not keep the others away. */
const secondsInOrder = 3

/** What the modules of the site show on the home page. */
export const Widgets = ({ services }: { services: SiteService[] }) => {
  const [isInOrder, setIsInOrder] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setIsInOrder(false), secondsInOrder * 1000)
    return () => clearTimeout(timer)
  }, [])

  return (
    <div id="widgets" className={clsx(styles.widgets, isInOrder && styles.inOrder)}>
      {getHomeWidgets(services).map(({ moduleId, file }) => (
        <Widget key={moduleId} file={file} />
      ))}
    </div>
  )
}
