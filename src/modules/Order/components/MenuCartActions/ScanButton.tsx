/*
 * Offers the scanner for a dish with a button that shares the look and the stylesheet of the wide
 * "Add" button, so that both fill the same place in a list. The name is only for screen readers,
 * which would otherwise meet many equal buttons.
 */
import { Button } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import styles from './MenuCartActions.module.css'

interface ScanButtonProps {
  /** That of the dish. */
  name: string
  openScanner: () => void
}

const View = ({
  name,
  openScanner,
  label,
}: ScanButtonProps & LangProps<'Order', 'ProductTile'>) => (
  <Button
    size={ButtonSize.SMALL}
    affix={QrCodeIcon}
    contentCenterAlign
    srOnlyText={name}
    fullWidth
    className={styles.wide}
    onClick={openScanner}
  >
    {label('Ref: Scan')}
  </Button>
)

/** Stands in the place of "Add" where things are scanned. */
export const ScanButton = withLang(['ProductTile'])(View)
