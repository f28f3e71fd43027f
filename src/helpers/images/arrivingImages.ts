const secondsToStore = 5

const images = new Map<string, string>()

/** What is on its way to the device's store. That takes a moment, and the page may ask before. */
export const arrivingImages = {
  get: (id: string) => images.get(id),
  add: (id: string, src: string) => {
    images.set(id, src)
    setTimeout(() => images.delete(id), secondsToStore * 1000)
  },
}
