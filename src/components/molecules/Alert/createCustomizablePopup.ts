import type { AlertPopup } from './AlertPopup'

interface CustomizablePopupOptions extends Omit<AlertPopup, 'buttons'> {
  cancel: string
  /** To the lines of the cart, which each have their own options. */
  changeInCart: { text: string; handler: () => void }
  /** To another line, with other options. Only a plus offers it. */
  addNewVersion?: { text: string; handler: () => void }
}

/** For a plus or a minus beside a dish that is in the cart with options: nobody knows which line is meant. */
export const createCustomizablePopup = ({
  cancel,
  changeInCart,
  addNewVersion,
  ...popup
}: CustomizablePopupOptions): AlertPopup => ({
  ...popup,
  buttons: [cancel, changeInCart, ...(addNewVersion ? [addNewVersion] : [])],
})
