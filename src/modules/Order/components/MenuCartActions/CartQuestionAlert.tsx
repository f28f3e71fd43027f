/*
 * Puts a question to the user when a tap could mean several things for the cart. The question
 * picks one set of header, message and buttons; the buttons then call back to the owner or lead to
 * the cart page. The cart itself is not touched here.
 */
import { Alert } from '@/components/molecules/Alert/Alert'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { CartQuestion } from '../../types/CartQuestion'

interface CartQuestionAlertProps {
  question: CartQuestion
  onDidDismiss: () => void
  clearCart: () => void
  /** Opens the page on which a dish is customised. */
  openDish: () => void
}

const View = ({
  question,
  onDidDismiss,
  clearCart,
  openDish,
  label,
}: CartQuestionAlertProps & LangProps<'Order', 'MenuCartActions'>) => {
  const cancel = label('Ref: cancel')
  // Shared by both questions about customised dishes. It changes no quantity itself, it only leads
  // to the cart, where the right version can be picked.
  const change = {
    text: label('Ref: change in cart'),
    handler: () => appHistory.push(pagePaths.Cart),
  }
  const add = { text: label('Ref: add new version'), handler: openDish }
  const customizable = 'Ref: Popup header for customizable item qty update'
  const inCart = 'Ref: Popup body for customizable item qty having to be changed from the cart'
  // All the sets are built on each render and one is taken by its key, so a new question needs its
  // own entry here.
  const { header, message, buttons } = {
    [CartQuestion.CLEAR]: {
      header: label('Ref: notice'),
      message: label('Ref: another context body'),
      buttons: [cancel, { text: label('Ref: clear cart'), handler: clearCart, destroys: true }],
    },
    [CartQuestion.CHANGE_OR_ADD]: {
      header: label(customizable),
      message: label(`${inCart} or new version created`),
      buttons: [cancel, change, add],
    },
    [CartQuestion.CHANGE]: {
      header: label(customizable),
      message: label(inCart),
      buttons: [cancel, change],
    },
  }[question]
  // It is open for as long as it is rendered, so the owner has to stop rendering it once it is
  // dismissed.
  return (
    <Alert isOpen header={header} message={message} buttons={buttons} onDidDismiss={onDidDismiss} />
  )
}

/** Asks what is meant before the cart changes. */
export const CartQuestionAlert = withLang(['MenuCartActions'])(View)
