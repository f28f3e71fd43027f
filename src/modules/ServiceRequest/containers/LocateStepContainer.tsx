/*
 * Connects the page for choosing a place with the store, the address and the setup options. Places
 * come from the list of the site or, where that is off, from a search; a scanned code ends up as a
 * search text too. A choice leaves through `onChoose` either as a known place or as a typed name,
 * and each clears the other.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useFetch } from '@/helpers/fetch/useFetch'
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'
import { appHistory } from '@/helpers/navigation/appHistory'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import { isSameId } from '@/helpers/records/findById'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { processQRCode } from '../actions/processQRCode'
import { searchLocations } from '../actions/searchLocations'
import { updateQrInfo } from '../actions/updateQrInfo'
import { LocateComponent } from '../components/LocateComponent/LocateComponent'
import { noQrInfo } from '../config/noQrInfo'
import type { RequestLocation } from '../types/RequestLocation'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'

/**
 * One array for all renders, so that an empty result does not look like a new one each time.
 */
const none: RequestLocation[] = []

/** The places to choose from. Where a site has too many of them, only the back end knows them all. */
const useFoundLocations = (
  known: Fetched<RequestLocation[]>,
  searchText: string,
  isSearchedOnly: boolean,
) => {
  const siteId = useSiteId()
  const locationtext = searchText.trim()
  // At least two letters after trimming: "r" asks for nothing, "room " asks for "room".
  const isWanted = isSearchedOnly && locationtext.length > 1
  const { isAnswered, ...found } = useFetch(searchLocations, { siteId, locationtext }, isWanted)
  if (!isSearchedOnly) return known
  if (!isWanted) return { ...known, data: none }
  // The answer of the search only says when it is done. The places are read from `known`, so they
  // have to be there by then; until then `data` is undefined.
  return { ...found, data: isAnswered ? known.data : undefined }
}

interface LocateStepContainerProps {
  /** All places of the site, where the app has them. */
  locations: Fetched<RequestLocation[]>
  setupOptions: SetupOptions
  path: string
  draft: ServiceRequestDraft
  /** The user has gone to another site since they chose a place. */
  hasLostPlace: boolean
  onLossRead: () => void
  onChoose: (place: Pick<ServiceRequestDraft, 'myLocation' | 'roomText'>) => void
}

const getLocationQrScannerConfiguration = (setupOptions: SetupOptions) =>
  getBrandConfig({
    default: { canScanLocationQr: readSetupOption('canScanLocationQr', setupOptions).isActive },
    rudozuzer: { canScanLocationQr: true },
  })

export const LocateStepContainer = ({
  locations,
  setupOptions,
  path,
  draft: { myLocation, roomText },
  hasLostPlace,
  onLossRead,
  onChoose,
}: LocateStepContainerProps) => {
  const dispatch = useDispatch<AppDispatch>()
  const site = useSelector(({ Core }: RootState) => Core.context.site)
  const ownLocation = useSelector(({ Core }: RootState) => Core.user.preferredLocation)
  const qrInfo = useSelector(({ ServiceRequest }: RootState) => ServiceRequest?.qrInfo ?? noQrInfo)
  const [searchText, setSearchText] = useState('')
  const [scannedId, setScannedId] = useState<string>()
  const isSearchedOnly = readSetupOption('disableLocationsTree', setupOptions).isActive
  const found = useFoundLocations(locations, searchText, isSearchedOnly)
  // In the address, so that "back" leads out of a building, not out of the request.
  const { in: openId } = useQueryParams()
  // "2" becomes the level 2, and a missing or empty value becomes 3. A word such as "none" becomes
  // NaN, which no comparison of levels meets.
  const { value: lowestLevel } = readSetupOption('allowLocationSelectionFromLevel', setupOptions)

  const { scanQRCode } = qrInfo
  // An effect event sees the latest `locations` without making the effect run again whenever they
  // change.
  const showScanned = useEffectEvent((id: string) => {
    // Ids are compared with `isSameId`, and the spelling of the list wins. Without a match the id
    // itself becomes the search text.
    const place = locations.data?.find(location => isSameId(location.id, id))
    setScannedId(place?.id ?? id)
    setSearchText(place?.title ?? id)
    // Back to null, so that the same code can be scanned again and still counts as a change.
    dispatch(updateQrInfo({ scanProcessing: false, scanQRCode: null }))
  })
  useEffect(() => {
    if (scanQRCode) showScanned(scanQRCode.locationId)
  }, [scanQRCode])

  const { canScanLocationQr } = getLocationQrScannerConfiguration(setupOptions)
  const scanner = {
    qrInfo,
    onOpen: () => {
      dispatch(updateQrInfo(noQrInfo))
    },
    onScan: (content: string) => dispatch(processQRCode(content)),
    onErrorRead: () => dispatch(updateQrInfo({ scanError: false, scanProcessing: false })),
  }
  const isTypingOff = readSetupOption('disableManualLocation', setupOptions).isActive

  return (
    <LocateComponent
      returnPath={path}
      isSiteChanged={qrInfo.isSiteChanged || hasLostPlace}
      onSiteNoticeRead={() => {
        // The notice has two possible causes, a scanned code and a lost place, so both are
        // cleared; one that was left would keep it open.
        dispatch(updateQrInfo({ isSiteChanged: false }))
        onLossRead()
      }}
      locations={found}
      isSearchedOnly={isSearchedOnly}
      searchText={searchText}
      onSearch={text => {
        // A text typed by hand no longer stands for the scanned place.
        setScannedId(undefined)
        setSearchText(text)
      }}
      scannedId={scannedId}
      openId={openId}
      onOpenLocation={id => {
        // Ids can hold commas and spaces: "East,Floor 1" becomes "East%2CFloor%201". Without an id
        // the bare path leads out of all buildings.
        appHistory.push(id ? `${path}?in=${encodeURIComponent(id)}` : path)
        window.scrollTo(0, 0)
      }}
      lowestLevel={lowestLevel ? Number.parseInt(lowestLevel, 10) : 3}
      myLocation={myLocation}
      preferredLocation={ownLocation?.site?.id === site?.id ? ownLocation : undefined}
      onSelect={place => onChoose({ myLocation: place, roomText: '' })}
      roomText={roomText}
      onType={isTypingOff ? undefined : name => onChoose({ myLocation: undefined, roomText: name })}
      scanner={canScanLocationQr ? scanner : undefined}
    />
  )
}
