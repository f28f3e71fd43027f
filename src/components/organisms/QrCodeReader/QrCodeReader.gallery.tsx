/*
 * Shows the QR code reader in two states, one that closes after a code and one that goes on from
 * product to product. Both go through one wrapper, which takes the scan results itself and prints
 * the text or the error below the reader.
 */
import { useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { QrCodeReader, type QrCodeReaderProps } from './QrCodeReader'
import type { QrScanResult } from './QrScanResult'

const Reader = withModuleLang()((props: Partial<QrCodeReaderProps> & LangProps) => {
  // Empty until the first scan, so nothing is printed. Each result replaces the last one whole: an
  // error also drops an earlier text, and the hint given as children comes back.
  const [{ response, error }, setResult] = useState<QrScanResult>({})
  return (
    <>
      <QrCodeReader title="Scan the QR code" {...props} onQrCodeScan={setResult}>
        {props.children && (response ?? props.children)}
      </QrCodeReader>
      <p>{response ?? error}</p>
    </>
  )
})

export const gallery = {
  title: 'QR code reader',
  states: {
    'One code': () => (
      <Reader buttonProps={{ affix: QrCodeIcon, fullWidth: true, contentCenterAlign: true }} />
    ),
    'One product after the other': () => (
      <Reader
        buttonLabel="Scan products"
        buttonProps={{ look: ButtonLook.TERTIARY, size: ButtonSize.SMALL, affix: QrCodeIcon }}
        preventCloseAfterScan
        timeBetweenScans={2000}
        actions={[<Button key="cart">Cart • 12.40 €</Button>]}
      >
        Hold the code of a product before the camera.
      </Reader>
    ),
  },
}
