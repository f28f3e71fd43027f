import { useRef, useState } from 'react'
import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { QrScanResult } from '@/components/organisms/QrCodeReader/QrScanResult'
import type { Label, TextKey } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { decodePart } from '@/helpers/navigation/decodePart'
import { getProductsPath } from '../../helpers/getProductsPath'
import { getUsualChoice } from '../../helpers/getUsualChoice'
import { ModuleContext } from '../../types/ModuleContext'
import type { OrderMenu } from '../../types/OrderMenu'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import { useCartControl } from '../cart/useCartControl'

interface Articles {
  menu: OrderMenu
  /** Those that are looked for. */
  menuItems: OrderMenuItem[]
  label: Label<TextKey<'Order', 'ProductsList'>>
}

interface ScanState {
  seenCode?: string
}

/** The code of an article; where it is printed as a web address, its last part. */
const getArticleCode = (text: string) =>
  /http/i.test(text) ? decodePart(text.slice(text.lastIndexOf('/') + 1)) : text

/** The first dish that has a portion with a code, and that portion. */
const findArticle = (menuItems: OrderMenuItem[], code: string) => {
  for (const menuItem of menuItems) {
    const portion = menuItem.productPortions.find(({ uomBarcodes }) => uomBarcodes.includes(code))
    if (portion) return { menuItem, portion }
  }
}

/** Puts into the cart what has a code, and says so. */
export const useArticles = ({ menu, menuItems, label }: Articles) => {
  const control = useCartControl(menu)
  const [last, setLast] = useState<{ menuItemId: number; uomId: number }>()
  // Also after a reload or on the way back, the camera may still look at the same article.
  const seenCode = useRef((appHistory.location.state as ScanState | null)?.seenCode)

  const take = (code: string, path = appHistory.location.pathname) => {
    appHistory.replace(path, { seenCode: code } satisfies ScanState)
    const article = findArticle(menuItems, code)
    if (!article) {
      showToast('error', label('Ref: Product Not Matched'), ErrorFilledIcon)
      return true
    }
    const { menuItem, portion } = article
    const isAdded = control.add(menuItem, getUsualChoice(portion))
    if (isAdded) {
      setLast({ menuItemId: menuItem.menuItemId, uomId: portion.uomId })
      showToast(
        'success',
        `${menuItem.name} ${label('Ref: Product Scanned')}`,
        CheckCircleFilledIcon,
      )
    }
    return isAdded
  }

  return {
    /** For the link of an article, which adds it once. Says whether nothing is asked now. */
    follow: (code: string) => {
      seenCode.current = code
      return take(code, getProductsPath(ModuleContext.ORDER, menu))
    },
    /** For what the camera reads. */
    scan: ({ response }: QrScanResult) => {
      if (!response) return
      const code = getArticleCode(response)
      const isSeen = code === seenCode.current
      seenCode.current = undefined
      if (!isSeen) take(code)
    },
    /** For the camera that closes: what it sees later is meant anew. */
    forget: () => {
      seenCode.current = undefined
    },
    /** What was put into the cart last. */
    last,
    control,
  }
}
