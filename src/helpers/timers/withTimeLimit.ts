import { waitSeconds } from './waitSeconds'

/** Gives what the work comes to, or nothing when it fails or takes too long; it may still go on then. */
export const withTimeLimit = async <Value>(seconds: number, work: Promise<Value>) => {
  try {
    return await Promise.race([work, waitSeconds(seconds)])
  } catch (error) {
    console.error(error)
  }
}
