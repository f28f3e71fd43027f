/*
 * Turns the sites into tiles for the list and the map, nearest first where the position is known.
 * Choosing a tile calls onSiteSelection, while the link inside it leads to the site's own page and
 * takes the current history state along. The tiles are memoized on all inputs, so unstable
 * callbacks would rebuild them on each render.
 */
import { type MouseEvent, useMemo } from 'react'
import { Link } from 'wouter'
import { useHistoryState } from 'wouter/use-browser-location'
import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { BuildingIcon } from '@/components/atoms/Icons/BuildingIcon'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import type { TileItem } from '@/components/organisms/TilesList/types'
import type { Label } from '@/helpers/languages/types'
import type { GeoCoordinates, Site } from '@/modules/Core/types/Site'
import styles from './LocationListPage.module.css'
import { sortSitesByDistance } from './sortSitesByDistance'

interface Options {
  sites: Site[] | null | undefined
  /**
   * Null and undefined both leave the sites in the order given.
   */
  position: GeoCoordinates | null | undefined
  onSiteSelection: (site: Site) => void
  /** The page of one site, with ":id" in the place of its id. */
  detailsPath: `${string}:id${string}`
  /**
   * Without pictures no image id is passed, and the building icon is there as the fallback.
   */
  withPictures: boolean
  label: Label<'Select site' | 'See details'>
}

export interface SiteTile extends TileItem {
  searchableDescription: string
  /**
   * Absent where the site has no known place; such a tile is in the list but gets no marker on the
   * map.
   */
  coordinates: GeoCoordinates | undefined
}

/**
 * Skips absent and empty parts, so no stray comma is left; with none at all the result is an empty
 * string.
 */
const join = (parts: (string | undefined)[]) => parts.filter(Boolean).join(', ')

/** The tile chooses the site; this link doesn't. */
const stopPropagation = (event: MouseEvent) => event.stopPropagation()

/** The sites as tiles. */
export const useSiteTiles = ({
  sites,
  position,
  onSiteSelection,
  detailsPath,
  withPictures,
  label,
}: Options) => {
  // A choice on the site's own page leads on to the same place as one here.
  const state = useHistoryState<unknown>()
  // In the link's path the id is put in by a function, since in a plain replacement string signs
  // such as "$&" would have a special meaning. Encoding it keeps a slash in an id from splitting
  // the path: "a/b" becomes "a%2Fb".
  return useMemo(
    () =>
      sortSitesByDistance(sites ?? [], position).map(
        (site): SiteTile => ({
          id: site.id,
          title: site.name,
          description: join([site.address?.city, site.address?.country]),
          searchableDescription: join([site.address?.line1, site.address?.line2]),
          coordinates: site.geoCoordinates,
          imgElement: (
            <StoredImage
              id={withPictures ? site.images?.[0] : undefined}
              alt={site.name}
              fallback={<BuildingIcon className={styles.picture} />}
            />
          ),
          addendum: (
            <Link
              to={detailsPath.replace(':id', () => encodeURIComponent(site.id))}
              state={state}
              className="link"
              onClick={stopPropagation}
            >
              {label('See details')}
            </Link>
          ),
          highlightedActions: [{ element: <ArrowRightIcon title={label('Select site')} /> }],
          tileAction: () => onSiteSelection(site),
        }),
      ),
    [sites, position, onSiteSelection, detailsPath, withPictures, label, state],
  )
}
