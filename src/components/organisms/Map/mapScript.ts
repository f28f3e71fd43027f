/// <reference types="google.maps" />
import { onDemand } from '@/helpers/modules/onDemand'
import { settings } from '@/helpers/settings/settings'

const callback = 'onMapScriptLoaded'

const loadScript = () =>
  new Promise<{ default: typeof google.maps }>((resolve, reject) => {
    const query = new URLSearchParams({
      key: settings.GOOGLE_MAPS_API_KEY,
      libraries: 'geometry',
      loading: 'async',
      callback,
    })
    const script = document.createElement('script')
    script.src = `${settings.GOOGLE_MAPS_SCRIPT}?${query}`
    script.onerror = () => {
      // A later try would add a new element, so the failed one goes.
      script.remove()
      reject(new Error('The map script could not be loaded'))
    }
    // Google's script calls this global by the name in the query once the API is ready, so it must
    // be in place before the element is appended and the download starts.
    Object.assign(window, { [callback]: () => resolve({ default: google.maps }) })
    document.head.append(script)
  })

/** All maps of the page share it. */
export const mapScript = onDemand(loadScript)
