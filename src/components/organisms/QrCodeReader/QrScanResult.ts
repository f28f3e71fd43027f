/** What the camera has read, or why it could not. */
export interface QrScanResult {
  response?: string
  error?: string
}
