/*
 * Draws the text of the pass as an SVG code on a card, with a greeting and an explanation below
 * it. `withLang` supplies `label`, so a caller passes just the code and the name.
 */
import { QRCodeSVG } from 'qrcode.react'
import { Card } from '@/components/atoms/Card/Card'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Layout } from '@/components/templates/Layout/Layout'
import { LayoutBehaviorType } from '@/components/templates/Layout/LayoutBehaviorType'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import styles from './QrCode.module.css'

interface QrCodeProps {
  /** What the reader in the bus gets. */
  qrCode: string
  /**
   * May be empty, as the container trims what it joins; the heading then shows the greeting alone.
   */
  name: string
}

/**
 * The code is an image without words, so it takes the page title as its accessible name. Its
 * transparent background lets the card show through between the modules.
 */
const View = ({ qrCode, name, label }: QrCodeProps & LangProps<'ZaDav', 'QrCode'>) => (
  <TitledPage title={label('Ref: Page title')} hasBackLink={false}>
    <Layout layoutBehaviorType={LayoutBehaviorType.CenteredPage}>
      <Card>
        <div className={styles.pass}>
          <QRCodeSVG
            value={qrCode}
            size={200}
            bgColor="transparent"
            role="img"
            aria-label={label('Ref: Page title')}
          />
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {label('Ref: Hi')} {name}
          </Title>
          <p className="bodyMDefault">{label('Ref: Page content body')}</p>
        </div>
      </Card>
    </Layout>
  </TitledPage>
)

/** The user's pass for the bus. */
export const QrCode = withLang(['QrCode'])(View)
