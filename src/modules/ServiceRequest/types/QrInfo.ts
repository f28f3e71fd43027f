/** What the code of a place says. */
export interface CodedPlace {
  siteId: string
  locationId: string
}

/** How far the scan of such a code is. */
export interface QrInfo {
  scanProcessing: boolean
  /** It was no place's code, or the back end didn't accept it. */
  scanError: boolean
  /** Nobody could say whether the code is good. */
  isUnchecked: boolean
  /** The place, once the back end has accepted its code. */
  scanQRCode: CodedPlace | null
  /** The place lies at another site, which is the user's now. */
  isSiteChanged: boolean
}
