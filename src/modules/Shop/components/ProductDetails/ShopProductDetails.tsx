import equal from 'fast-deep-equal'
import { useEffect, useEffectEvent, useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { DishPicture } from '@/components/atoms/Pictures/DishPicture'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Alert } from '@/components/molecules/Alert/Alert'
import { RequiredFieldsAlert } from '@/components/molecules/RequiredFieldsAlert/RequiredFieldsAlert'
import { List } from '@/components/organisms/List/List'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getPrice } from '@/helpers/prices/getPrice'
import { pagePaths } from '../../config'
import { MenuItemQtySetterContainer } from '../../containers/MenuItemQtySetterContainer'
import { withLang } from '../../context/withLang'
import { calculateCartItemId } from '../../helpers/calculateCartItemId'
import { getAllergenIcon } from '../../helpers/getAllergenIcon'
import { getCurrentSiteCart } from '../../helpers/getCurrentSiteCart'
import { getDisabledProductAlert } from '../../helpers/getDisabledProductAlert'
import { getItemPrice } from '../../helpers/getItemPrice'
import { getProductPath } from '../../helpers/getProductPath'
import { getMissingGroups, renewOptions } from '../../helpers/options'
import type { CartChange } from '../../types/ShopAction'
import type { ChosenOptions, ShopCartItem } from '../../types/ShopCart'
import type { ShopMenuItem } from '../../types/ShopMenu'
import { Modifiers } from './Modifiers'
import { Nutrition } from './Nutrition'
import styles from './ProductDetails.module.css'

interface ShopProductDetailsProps extends LangProps<'Shop', 'ProductDetails'> {
  menuItem: ShopMenuItem
  /** The line of the cart that the page is about: what is chosen here changes it. */
  cartItem: ShopCartItem | undefined
  optionsOfAddress: ChosenOptions
  /** The dish can join the cart as it is now. */
  isEnabled: boolean
  canOrder: boolean
  isLocked: boolean
  currency?: string
  change: (change: CartChange) => void
}

const View = ({
  menuItem,
  cartItem,
  optionsOfAddress,
  isEnabled,
  canOrder,
  isLocked,
  currency,
  change,
  label,
  languageCode,
}: ShopProductDetailsProps) => {
  const [chosen, setChosen] = useState(optionsOfAddress)
  const [isIncomplete, setIsIncomplete] = useState(false)
  const [isRefused, setIsRefused] = useState(false)
  const isComplete = (choice: ChosenOptions) => getMissingGroups(menuItem, choice).length === 0
  const options = renewOptions(menuItem, cartItem && isComplete(chosen) ? cartItem.options : chosen)
  const refusal = getDisabledProductAlert(label)
  const missing = getMissingGroups(menuItem, options)
  const price = getPrice(
    getItemPrice({ menuItem, options, qty: cartItem?.qty }),
    languageCode,
    currency,
  )

  /** The page stays, and its address tells which line it is about. */
  const showLine = (id: string) => appHistory.replace(getProductPath('cartItem', id))
  const choose = (next: ChosenOptions) => {
    setChosen(next)
    // What is in the cart may be ordered at any time: until the choice is complete, it stays as it was.
    if (!cartItem || !isComplete(next)) return
    const place = getCurrentSiteCart().items.findIndex(({ id }) => id === cartItem.id)
    change({
      type: 'CART_ITEM_REPLACE',
      replacedCartItemId: cartItem.id,
      replacementOptions: next,
    })
    const line = getCurrentSiteCart().items[place]
    if (line) showLine(line.id)
  }
  // The dish may have other options now than when it came into the cart.
  const complete = useEffectEvent(() => {
    if (cartItem && !equal(cartItem.options, options)) choose(options)
  })
  useEffect(() => complete(), [])
  const add = () => {
    if (!isEnabled) return setIsRefused(true)
    if (missing.length > 0) return setIsIncomplete(true)
    change({ type: 'CART_ADD_ITEM', menuItem, options })
    showLine(calculateCartItemId(menuItem.id, options))
  }
  const openCart = () =>
    missing.length > 0 ? setIsIncomplete(true) : appHistory.push(pagePaths.Cart)

  const getAction = () => {
    const isReady = missing.length === 0 && (cartItem || isEnabled)
    const look = isReady ? ButtonLook.PRIMARY : ButtonLook.INACTIVE
    if (cartItem) {
      return (
        <Button look={look} onClick={openCart}>
          {label('View in cart')}
        </Button>
      )
    }
    if (!canOrder) return null
    return (
      <Button look={look} loading={isLocked} onClick={add}>
        {[label('Add to cart'), price].filter(Boolean).join(' - ')}
      </Button>
    )
  }

  return (
    <ContentDetailsPage
      title={label('Ref: Page title')}
      header={{
        image: <DishPicture address={menuItem.mainImgUrl} />,
        isImageLarge: true,
        children: (
          <div className={styles.title}>
            <div>
              <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
                {menuItem.name}
              </Title>
              <Title tag={TitleTag.SPAN} size={TitleSize.HEADLINEXS}>
                {price}
              </Title>
            </div>
            {cartItem && <MenuItemQtySetterContainer menuItem={menuItem} cartItem={cartItem} />}
          </div>
        ),
      }}
      actions={getAction()}
    >
      {menuItem.description && <p className="bodyMDefault">{menuItem.description}</p>}
      {menuItem.ingredients && (
        <Card title={{ tag: TitleTag.H2, children: label('Ingredients') }}>
          {menuItem.ingredients}
        </Card>
      )}
      {menuItem.allergens.length > 0 && (
        <Card
          title={{
            tag: TitleTag.H2,
            children: label('Allergens'),
            small: menuItem.modifiers.length > 0 && label('Apply to the base product only.'),
          }}
        >
          <List
            items={menuItem.allergens.map(name => {
              const icon = getAllergenIcon(name)
              return { id: name, label: name, icons: icon && [{ icon }] }
            })}
          />
        </Card>
      )}
      {menuItem.modifiers.length > 0 && (
        <>
          <Title tag={TitleTag.H2}>{label('Customization')}</Title>
          {menuItem.modifiers.map(group => (
            <Modifiers
              key={group.id}
              group={group}
              options={options}
              onChange={choose}
              label={label}
              languageCode={languageCode}
              currency={currency}
            />
          ))}
        </>
      )}
      <Nutrition menuItem={menuItem} options={options} label={label} />
      <RequiredFieldsAlert
        show={isIncomplete}
        missingInfo={missing}
        onDidDismiss={() => setIsIncomplete(false)}
        label={label}
      />
      <Alert
        isOpen={isRefused}
        className="popup-warning"
        header={refusal.header}
        message={refusal.body}
        buttons={refusal.buttons}
        onDidDismiss={() => setIsRefused(false)}
      />
    </ContentDetailsPage>
  )
}

/** A dish, with what it can be made of. */
export const ShopProductDetails = withLang(['ProductDetails'])(View)
