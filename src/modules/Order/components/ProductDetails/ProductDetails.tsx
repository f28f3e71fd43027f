/*
 * Shows one dish with its sizes, options, nutrition and allergens, and lets the user put it in the
 * cart or change a line that is there. useDish holds the portion and the choice; nearly everything
 * on the page is derived from these two on each render. A new size or option goes through change,
 * which updates the page first and then, for a line of the cart, passes a valid choice on to
 * changeLine. For a dish not yet in the cart, the choice waits for DishCartActionsContainer, which
 * gets validate along with it.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { CommentIcon } from '@/components/atoms/Icons/CommentIcon'
import { TitleTag } from '@/components/atoms/Title/Title'
import { SecondaryActions } from '@/components/organisms/ActionsBar/SecondaryActions'
import { List } from '@/components/organisms/List/List'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import type { LangProps } from '@/helpers/languages/types'
import { getReviewPath } from '@/helpers/modules/paths/getReviewPath'
import { PATH_REVIEW_TYPES } from '@/helpers/modules/paths/PATH_REVIEW_TYPES'
import { REDIRECTED_PAGES } from '@/helpers/modules/paths/REDIRECTED_PAGES'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getPrice } from '@/helpers/prices/getPrice'
import { DishCartActionsContainer } from '../../containers/cart/DishCartActionsContainer'
import { ProductScannerContainer } from '../../containers/scan/ProductScannerContainer'
import { withLang } from '../../context/withLang'
import { buildAdditives } from '../../helpers/buildAdditives'
import { hasLostOption } from '../../helpers/cart/hasLostOption'
import { getTitlePrice } from '../../helpers/getTitlePrice'
import { getUsualChoice } from '../../helpers/getUsualChoice'
import { validateModifiers } from '../../helpers/validateModifiers'
import type { DishChoice } from '../../types/DishChoice'
import type { OrderCartItem } from '../../types/OrderCart'
import type { OrderDraft } from '../../types/OrderDraft'
import type { OrderMenu } from '../../types/OrderMenu'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import type { ProductPortion } from '../../types/ProductPortion'
import { OldMenuNotice } from '../OldMenuNotice/OldMenuNotice'
import { Allergens } from './Allergens'
import { AllergensNotification } from './AllergensNotification'
import { FoodLogButton } from './FoodLogButton'
import { MenuEmissions } from './MenuEmissions'
import { MenuImage } from './MenuImage'
import { MenuModifiers, showGroup } from './MenuModifiers'
import { MenuNutritions } from './MenuNutritions'
import { MenuServingSize } from './MenuServingSize'
import { MenuTitle } from './MenuTitle'
import styles from './ProductDetails.module.css'
import { useDish } from './useDish'

interface ProductDetailsProps {
  /**
   * Its isOrderable flag decides whether there are cart actions and a discount, or a list of
   * prices to look at; isScanAndGo adds the scanner.
   */
  menu: OrderMenu
  /** Where the menu could not be read again. */
  retryMenu?: () => void
  menuItem: OrderMenuItem
  /** The line of the cart that is looked at, if any. */
  cartItem?: OrderCartItem
  /**
   * Read for its promotions alone; without a draft the dish has its normal price.
   */
  draft?: OrderDraft
  currency?: string
  /** What the user can't eat. */
  selectedAllergens: string[]
  canReview: boolean
  canLogFood: boolean
  /** Has the line of the cart come in another way. */
  changeLine: (choice: DishChoice) => void
}

/**
 * Leaves out the whole card, title included, when there is no text.
 */
const TextCard = ({ title, text }: { title: string; text: string }) =>
  text ? <Card title={{ tag: TitleTag.H2, children: title }}>{text}</Card> : null

const View = ({
  menu,
  retryMenu,
  menuItem,
  cartItem,
  draft,
  currency,
  selectedAllergens,
  canReview,
  canLogFood,
  changeLine,
  label,
  languageCode,
}: ProductDetailsProps & LangProps<'Order', 'ProductDetails'>) => {
  // Whether messages about the options are shown. It starts as false, so that nobody is told off
  // before choosing, and once set it stays true while the page is there.
  const [isChecked, setIsChecked] = useState(false)
  // portion can be undefined, so what depends on it is guarded below.
  const { portion, choice, choose } = useDish(menuItem, cartItem)
  const selectedModifiers = choice?.modifiers ?? []
  // Takes the portion and the choice as arguments, since change has to test the next ones before
  // they have become state. The result is keyed by group id, and no keys means that the choice is
  // valid.
  const findErrors = ({ modifiers }: ProductPortion, next: DishChoice) =>
    validateModifiers(modifiers, next.modifiers ?? [], label)
  // The page follows the choice even if the line does not. If a group that needs one option has
  // none after a change of size, the new size is shown with its messages while the cart keeps the
  // old line.
  const change = (of: ProductPortion, next: DishChoice) => {
    choose(next)
    if (!cartItem) return
    // The line stays as it was until all is chosen that has to be.
    if (Object.keys(findErrors(of, next)).length === 0) changeLine(next)
    else setIsChecked(true)
  }
  // What has left the menu leaves the line as soon as somebody chooses again.
  const isOutdated = cartItem !== undefined && hasLostOption(cartItem, menu)
  // An effect event sees the latest portion and choice without being a dependency. Were they
  // listed below, the effect would run again after every choice while the line is outdated.
  const renewLine = useEffectEvent(() => portion && change(portion, choice))
  // Runs after the first render and when isOutdated changes. If the line has lost an option, the
  // current choice goes through change: a valid one is written to the line, any other turns the
  // messages on.
  useEffect(() => {
    if (isOutdated) renewLine()
  }, [isOutdated])

  const money = { languageCode, currency }
  const price = getTitlePrice({ menu, menuItem, portion, ...money })
  // A promotion belongs to the foodItemId of a portion, so another size of the same dish may have
  // none.
  const promotion = draft?.promotionalDiscountForItems.find(
    ({ foodItemId }) => foodItemId === portion?.foodItemId,
  )
  // A promotion price of 0 is handed on as undefined, just like no promotion. When there is a
  // discount price, it takes the place of the title price, which moves to fullPrice; on a menu
  // that can't be ordered from this is false.
  const discountPrice =
    menu.isOrderable && getPrice(promotion?.price || undefined, languageCode, currency)
  // Filled just for a menu that can't be ordered from. The list appears from two prices on.
  const viewablePrices = (!menu.isOrderable && portion?.viewablePrices) || []
  const review = ({ foodItemId }: ProductPortion) =>
    appHistory.push(
      getReviewPath(
        REDIRECTED_PAGES.PRODUCT_DETAILS,
        PATH_REVIEW_TYPES.MENU_ITEM,
        menu.facilityId,
        menu.id,
        foodItemId,
      ),
    )
  // What the parts of the page have in common, ready to be spread as props. It is undefined
  // without a portion, and one test of it then leaves out all that needs one.
  const dish = portion && { portion, choice, selectedModifiers, selectedAllergens, label }
  // Worked out on each render, whether shown or not, because validate needs it before any message
  // is visible.
  const errors = dish ? findErrors(dish.portion, dish.choice) : {}
  // Handed to the cart actions as their check. With groups 4, 7 and 9 and errors in 7 and 9, it
  // turns the messages on, leads the user to 7, the first in the order of the menu, and returns
  // false. Without errors it returns true and the page stays where it is.
  const validate = () => {
    const failing = portion?.modifiers.find(({ id }) => errors[id])
    setIsChecked(true)
    if (failing) showGroup(failing.id)
    return !failing
  }

  // Without a portion the picture, the name, the description and the sizes still show.
  // MenuNutritions is keyed by portionId to forget its basis with a new size. MenuModifiers gets
  // the errors once isChecked is set, and spreads its new selection over the rest of the choice,
  // so that other fields of it survive.
  return (
    <ContentDetailsPage
      title={label('Ref: Page title')}
      notificationContent={
        <>
          {retryMenu && <OldMenuNotice onRetry={retryMenu} />}
          {dish && <AllergensNotification {...dish} />}
        </>
      }
      header={{
        image: <MenuImage menuItem={menuItem} portion={portion} />,
        isImageLarge: true,
        children: (
          <MenuTitle
            name={menuItem.name}
            price={discountPrice || price}
            fullPrice={discountPrice ? price : undefined}
          />
        ),
      }}
      actions={
        menu.isOrderable &&
        dish && (
          <>
            <DishCartActionsContainer
              menu={menu}
              menuItem={menuItem}
              portion={dish.portion}
              choice={dish.choice}
              lineId={cartItem?.id}
              validate={validate}
              {...money}
            />
            {menu.isScanAndGo && <ProductScannerContainer menu={menu} menuItems={[menuItem]} />}
          </>
        )
      }
      sideChildren={
        dish &&
        (canLogFood || canReview) && (
          <SecondaryActions>
            {canLogFood && <FoodLogButton menuItem={menuItem} {...dish} />}
            {canReview && (
              <Button
                look={ButtonLook.TERTIARY}
                affix={CommentIcon}
                onClick={() => review(dish.portion)}
              >
                {label('Ref: Review')}
              </Button>
            )}
          </SecondaryActions>
        )
      }
    >
      {menuItem.description && (
        <p className={`bodyMDefault ${styles.description}`}>{menuItem.description}</p>
      )}
      <Card
        title={
          menu.isOrderable ? { tag: TitleTag.H2, children: label('Ref: Serving Size') } : undefined
        }
      >
        <div className={styles.parts}>
          {viewablePrices.length > 1 && (
            <List
              items={viewablePrices.map(({ name, value }) => ({
                id: name,
                label: name,
                value: getPrice(value, languageCode, currency),
              }))}
            />
          )}
          <MenuServingSize
            menuItem={menuItem}
            selectedPortion={portion}
            onPortionSelected={id => {
              // Picking the size that is already shown must not go through change, as
              // getUsualChoice would replace the options chosen so far. An id that no portion has
              // is ignored.
              const next = menuItem.productPortions.find(({ portionId }) => portionId === id)
              // Another portion has options of its own.
              if (next && next !== portion) change(next, getUsualChoice(next))
            }}
            {...money}
          />
        </div>
      </Card>
      {dish && (
        <>
          <MenuNutritions key={dish.portion.portionId} {...dish} />
          <MenuModifiers
            modifiers={dish.portion.modifiers}
            selectedModifiers={selectedModifiers}
            errors={isChecked ? errors : {}}
            onChange={modifiers => change(dish.portion, { ...dish.choice, modifiers })}
            label={label}
            {...money}
          />
          <Allergens {...dish} />
          <MenuEmissions co2Value={dish.portion.co2Value} label={label} />
          <TextCard title={label('Ref: Additives')} text={buildAdditives(dish.portion, label)} />
          <TextCard title={label('Ref: Ingredients')} text={dish.portion.ingredients} />
        </>
      )}
    </ContentDetailsPage>
  )
}

/** One dish, with all that somebody may want to know before eating it. */
export const ProductDetails = withLang(['ProductDetails'])(View)
