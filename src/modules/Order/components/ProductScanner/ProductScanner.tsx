/*
 * Sets up the shared QR reader for scanning several articles in a row: it stays open after a scan
 * and pauses before it takes the next. It holds no state, so the caller says whether it is open,
 * gets the results through onScan and hands back what to show as children. As long as there are no
 * children, a placeholder stands in their place, and the cart button is offered only with
 * something in the cart.
 */
import type { ReactNode } from 'react'
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import { QrCodeReader, type ScanOpening } from '@/components/organisms/QrCodeReader/QrCodeReader'
import type { QrScanResult } from '@/components/organisms/QrCodeReader/QrScanResult'
import type { LangProps } from '@/helpers/languages/types'
import { ViewCartButtonContainer } from '../../containers/cart/ViewCartButtonContainer'
import { withLang } from '../../context/withLang'
import styles from './ProductScanner.module.css'

interface ProductScannerProps {
  isOpen: ScanOpening
  onDismiss: () => void
  onScan: (result: QrScanResult) => void
  /** There is something in the cart. */
  hasCart: boolean
  /** What was scanned last. */
  children: ReactNode
}

/**
 * Since the reader stays open, a code may still be in view right after it was read; this is the
 * pause handed to the reader between two scans.
 */
const waitBetweenScansInMs = 2000

const View = ({
  isOpen,
  onDismiss,
  onScan,
  hasCart,
  children,
  label,
}: ProductScannerProps & LangProps<'Order', 'ProductsList'>) => (
  <QrCodeReader
    label={label}
    title={label('Ref: Scan article code')}
    buttonProps={{ affix: QrCodeIcon, contentCenterAlign: true, fullWidth: true }}
    isScanOpen={isOpen}
    onDismiss={onDismiss}
    onQrCodeScan={onScan}
    preventCloseAfterScan
    timeBetweenScans={waitBetweenScansInMs}
    actions={
      hasCart
        ? [<ViewCartButtonContainer key="cart">{label('Ref: cart')}</ViewCartButtonContainer>]
        : []
    }
  >
    {children || (
      <p className={styles.placeholder}>
        <QrCodeIcon />
        {label('Ref: product scanner placeholder')}
      </p>
    )}
  </QrCodeReader>
)

/** Reads the codes of articles, one after the other. */
export const ProductScanner = withLang(['ProductsList'])(View)
