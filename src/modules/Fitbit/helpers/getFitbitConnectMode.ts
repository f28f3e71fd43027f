/*
 * Reduces two flags to one mode; an error wins even over a linked account.
 */
import { FitBitConnectMode } from '../types/FitBitConnectMode'

export const getFitbitConnectMode = (isConnected: boolean, isConnectionError: boolean) => {
  if (isConnectionError) return FitBitConnectMode.Error
  return isConnected ? FitBitConnectMode.Connected : FitBitConnectMode.Disconnected
}
