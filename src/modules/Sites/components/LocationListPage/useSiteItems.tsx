/*
 * Turns the sites into tiles, sorted by distance where the position is known and otherwise in the
 * order given. The tiles are memoized, so a caller should pass a stable onSiteSelection and label;
 * a new function on each render would build them all again.
 */
import { useMemo } from 'react'
import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { BuildingIcon } from '@/components/atoms/Icons/BuildingIcon'
import type { Label } from '@/helpers/languages/types'
import type { GeoCoordinates, Site } from '@/modules/Core/types/Site'
import styles from './LocationListPage.module.css'
import { sortSitesByDistance } from './sortSitesByDistance'

interface Options {
  sites: Site[] | null | undefined
  position: GeoCoordinates | undefined
  onSiteSelection: (site: Site) => void
  label: Label<'Select site'>
}

/**
 * Leaves out absent and empty parts, so a city without a country gives "Paris" and not "Paris, ".
 */
const join = (parts: (string | undefined)[]) => parts.filter(Boolean).join(', ')

/** The sites as tiles. */
export const useSiteItems = ({ sites, position, onSiteSelection, label }: Options) =>
  useMemo(
    () =>
      sortSitesByDistance(sites ?? [], position).map(site => ({
        id: site.id,
        title: site.name,
        description: join([site.address?.city, site.address?.country]),
        searchableDescription: join([site.address?.line1, site.address?.line2]),
        imgElement: <BuildingIcon className={styles.picture} />,
        highlightedActions: [{ element: <ArrowRightIcon title={label('Select site')} /> }],
        // Hands over the whole site, not just the id that the tile carries.
        tileAction: () => onSiteSelection(site),
      })),
    [sites, position, onSiteSelection, label],
  )

export type SiteItem = ReturnType<typeof useSiteItems>[number]
