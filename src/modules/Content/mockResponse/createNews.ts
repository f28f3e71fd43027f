import type { ContentItem } from '../types/ContentItem'

interface Sample extends Omit<ContentItem, 'publishedDate' | 'images'> {
  image?: string
  hoursAgo: number
}

/** One of the two forms in which the back end writes its dates. */
const toAmericanTime = (date: Date) => date.toLocaleString('en-US').replace(',', '')

/** Makes the news of a site, so that they are always fresh. */
export const createNews = ([first, ...others]: [Sample, ...Sample[]]): [
  ContentItem,
  ...ContentItem[],
] => {
  const toItem = ({ image, hoursAgo, ...item }: Sample, index = 0): ContentItem => {
    const date = new Date(Date.now() - hoursAgo * 3_600_000)
    return {
      ...item,
      images: image ? [image] : [],
      publishedDate: index % 3 === 1 ? toAmericanTime(date) : date.toISOString(),
    }
  }
  return [toItem(first), ...others.map(toItem)]
}
