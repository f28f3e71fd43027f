interface Sample {
  id: string
  title: string
  /** HTML. */
  details: string
  type: string
  url?: string
  linkedEntity?: 'Event' | 'Survey'
  linkedEntityId?: string
  image?: string
  hoursAgo: number
}

const month = 30 * 24 * 3_600_000

/** One of the two forms in which the back end writes its dates. */
const toAmericanTime = (date: Date) => date.toLocaleString('en-US').replace(',', '')

const toIsoTime = (date: Date) => `${date.toISOString().slice(0, 19)}Z`

/** Makes the news of a site, so that they are always fresh. */
export const createNews = (samples: Sample[]) =>
  samples.map(({ image, hoursAgo, url = '', ...item }, index) => {
    const date = new Date(Date.now() - hoursAgo * 3_600_000)
    const write = index % 3 === 1 ? toAmericanTime : toIsoTime
    return {
      linkedEntity: '',
      linkedEntityId: '',
      ...item,
      publishedDate: write(date),
      expiryDate: write(new Date(date.getTime() + 2 * month)),
      images: image ? [image] : [],
      preferences: [],
      link: { url, text: '' },
      matchUserPreferenceCount: 0,
      score: 0,
    }
  })

type ListedNews = ReturnType<typeof createNews>[number]

/** The details bring the images themselves, and don't say how well the news suit the user. */
export const toNewsDetails = <Image>(
  { matchUserPreferenceCount, score, ...item }: ListedNews,
  images: Image[],
) => ({ ...item, images })
