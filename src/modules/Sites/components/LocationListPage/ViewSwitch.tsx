import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { ListIcon } from '@/components/atoms/Icons/ListIcon'
import { MapIcon } from '@/components/atoms/Icons/MapIcon'
import type { Label } from '@/helpers/languages/types'
import { SitesDisplayType } from '../../types/SitesDisplayType'
import styles from './LocationListPage.module.css'

interface ViewSwitchProps {
  view: SitesDisplayType
  onChange: (view: SitesDisplayType) => void
  label: Label
}

const views = [
  { view: SitesDisplayType.LIST, icon: ListIcon },
  { view: SitesDisplayType.MAP, icon: MapIcon },
]

export const ViewSwitch = ({ view: current, onChange, label }: ViewSwitchProps) => (
  <div className={styles.views}>
    {views.map(({ view, icon }) => (
      <Button
        key={view}
        size={ButtonSize.SMALL}
        look={view === current ? ButtonLook.PRIMARY : ButtonLook.SECONDARY_INLINE}
        affix={icon}
        aria-pressed={view === current}
        onClick={() => onChange(view)}
      >
        {label(view, { textTransform: 'capitalize' })}
      </Button>
    ))}
  </div>
)
