/*
 * Two buttons that switch between the list and the map of sites. It holds no state: the parent
 * passes the current view and gets the chosen one through onChange.
 */
import { ListIcon } from '@/components/atoms/Icons/ListIcon'
import { MapIcon } from '@/components/atoms/Icons/MapIcon'
import { OptionButtons } from '@/components/molecules/OptionButtons/OptionButtons'
import type { Label } from '@/helpers/languages/types'
import { SitesDisplayType } from '../../types/SitesDisplayType'
import styles from './LocationListPage.module.css'

interface ViewSwitchProps {
  view: SitesDisplayType
  onChange: (view: SitesDisplayType) => void
  label: Label
}

/**
 * The values double as label keys, so changing one in SitesDisplayType needs a matching text.
 */
const { LIST, MAP } = SitesDisplayType

export const ViewSwitch = ({ view, onChange, label }: ViewSwitchProps) => (
  <div className={styles.views}>
    <OptionButtons
      options={[
        { value: LIST, label: label(LIST), affix: ListIcon },
        { value: MAP, label: label(MAP), affix: MapIcon },
      ]}
      selected={[view]}
      onClick={onChange}
    />
  </div>
)
