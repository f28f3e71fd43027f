/*
 * Lays out one site: name, address, picture and further information in the main column, a map or
 * an illustration beside it, and the actions in a bar. It decides nothing about the site itself;
 * the caller supplies the notice and the buttons, so the same layout can serve different pages.
 */
import type { ReactNode } from 'react'
import { Card } from '@/components/atoms/Card/Card'
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { MarkdownContent } from '@/components/molecules/MarkdownContent/MarkdownContent'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Container/Column'
import { Container } from '@/components/templates/Container/Container'
import { getAddressLines } from '@/helpers/addresses/getAddressLines'
import type { Site } from '@/modules/Core/types/Site'
import styles from './SiteDetails.module.css'
import { SiteMap } from './SiteMap'

interface SiteDescriptionProps {
  site: Site
  language: string
  /**
   * Not enough by itself: a site without coordinates gets the illustration even when this is true.
   */
  withMap: boolean
  /** Stands above the site. */
  notice?: ReactNode
  /** What the user can do with the site. */
  actions: ReactNode
}

/**
 * The optional parts depend on the site: the address heading and the card with additional
 * information are left out where there is nothing to put in them. Only the first of the site's
 * images is shown.
 */
export const SiteDescription = ({
  site,
  language,
  withMap,
  notice,
  actions,
}: SiteDescriptionProps) => {
  // An address without lines gives an empty string, which is falsy, so no empty heading appears
  // below.
  const address = getAddressLines(site.address).join(', ')
  return (
    <Container>
      <Column.Main>
        {notice}
        <header className={styles.header}>
          <div>
            <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
              {site.name}
            </Title>
            {address && (
              <Title tag={TitleTag.H3} size={TitleSize.BODYSDEFAULT}>
                {address}
              </Title>
            )}
          </div>
          <StoredImage id={site.images?.[0]} className={styles.picture} />
        </header>
        {site.additionalInfo && (
          <Card>
            <MarkdownContent language={language}>{site.additionalInfo.markdown}</MarkdownContent>
          </Card>
        )}
      </Column.Main>
      {withMap && site.geoCoordinates ? (
        <Column.Side className={styles.side}>
          <SiteMap name={site.name} coordinates={site.geoCoordinates} />
        </Column.Side>
      ) : (
        <Column.Complementary>
          <PlaceIllustration />
        </Column.Complementary>
      )}
      <ActionsBar>{actions}</ActionsBar>
    </Container>
  )
}
