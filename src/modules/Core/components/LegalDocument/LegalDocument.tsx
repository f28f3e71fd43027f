/*
 * Shows one legal document as a titled card, with a notice above it when the user has agreed to an
 * earlier version. The raw text is decoded into HTML, and that one string feeds both the page and
 * the print button, so both work from the same content. The brand's configuration decides whether
 * the button is there.
 */
import { useMemo } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { Card } from '@/components/atoms/Card/Card'
import { DownloadIcon } from '@/components/atoms/Icons/DownloadIcon'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { HtmlContent } from '@/components/molecules/HtmlContent/HtmlContent'
import { Notification } from '@/components/molecules/Notification/Notification'
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { printHtml } from '@/helpers/html/printHtml'
import type { Label, SharedKey } from '@/helpers/languages/types'
import { decodeLegalText } from './decodeLegalText'
import styles from './LegalDocument.module.css'

/**
 * Narrows the label function to the shared keys and the two texts of the notice, which is all that
 * a parent has to supply.
 */
export type LegalDocumentLabel = Label<
  SharedKey | 'Ref: Legal changed notification title' | 'Ref: Legal changed notification content'
>

interface LegalDocumentProps {
  name: string
  /** As the back end writes it. */
  text: string
  /** The user has agreed to an earlier version. */
  hasChanged: boolean
  label: LegalDocumentLabel
}

/**
 * A function rather than a constant, so the brand is looked up at render and not when the module
 * loads.
 */
const legalDocumentsConfig = () =>
  getBrandConfig({
    default: { shouldDisplayDownloadButton: true },
    rudozuzer: { shouldDisplayDownloadButton: false },
  })

export const LegalDocument = ({ name, text, hasChanged, label }: LegalDocumentProps) => {
  // Decoded again when `text` changes; a render caused by another prop reuses the string.
  const html = useMemo(() => decodeLegalText(text), [text])
  const { shouldDisplayDownloadButton } = legalDocumentsConfig()
  return (
    <>
      {hasChanged && (
        <Notification
          dismissable
          title={label('Ref: Legal changed notification title', {
            replace: { legal_doc_type: name },
          })}
        >
          {label('Ref: Legal changed notification content')}
        </Notification>
      )}
      <Card
        overTitle={{
          tag: TitleTag.H1,
          size: TitleSize.HEADLINES,
          className: styles.title,
          children: name,
          suffix: shouldDisplayDownloadButton && (
            <Button
              look={ButtonLook.TERTIARY}
              size={ButtonSize.SMALL}
              affix={DownloadIcon}
              onClick={() => printHtml(html)}
            >
              {label('Download')}
            </Button>
          ),
        }}
      >
        <div id="legalDocumentContainer">
          <HtmlContent>{html}</HtmlContent>
        </div>
      </Card>
    </>
  )
}
