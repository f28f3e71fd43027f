/*
 * Shows a dish with its options, and either adds it to the cart or, when it is opened from a line
 * there, shows that line. The options live in useOptions, which also tells which required choices
 * are missing; price, modifiers and nutrition all read the same options. Buttons stay pressable
 * when something is in the way, and a press then opens one of two popups that explain it.
 */
import { useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { DishPicture } from '@/components/atoms/Pictures/DishPicture'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Alert } from '@/components/molecules/Alert/Alert'
import { RequiredFieldsAlert } from '@/components/organisms/Form/RequiredFieldsAlert'
import { List } from '@/components/organisms/List/List'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getPrice } from '@/helpers/prices/getPrice'
import { pagePaths } from '../../config'
import { MenuItemQtySetterContainer } from '../../containers/MenuItemQtySetterContainer'
import { withLang } from '../../context/withLang'
import { getAllergenIcon } from '../../helpers/getAllergenIcon'
import { getDisabledProductAlert } from '../../helpers/getDisabledProductAlert'
import { getItemPrice } from '../../helpers/getItemPrice'
import { Modifiers } from './Modifiers'
import { Nutrition } from './Nutrition'
import styles from './ProductDetails.module.css'
import { type DishOfPage, useOptions } from './useOptions'

interface ShopProductDetailsProps extends DishOfPage, LangProps<'Shop', 'ProductDetails'> {
  /** The dish can join the cart as it is now. */
  isEnabled: boolean
  /**
   * Without this there is no button for adding, but a dish that is already a line keeps its way to
   * the cart.
   */
  canOrder: boolean
  currency?: string
}

const View = ({
  menuItem,
  cartItem,
  optionsOfAddress,
  isEnabled,
  canOrder,
  currency,
  change,
  label,
  languageCode,
}: ShopProductDetailsProps) => {
  // What choose changes here comes back as options and missing on the next render. The add
  // function doesn't get checked for missing choices at this end, so addToCart does that before
  // calling it.
  const { options, missing, choose, add } = useOptions({
    menuItem,
    cartItem,
    optionsOfAddress,
    change,
  })
  // Two separate flags, as the popups differ: this one names the missing choices, the next one
  // says that the dish can't be added.
  const [isIncomplete, setIsIncomplete] = useState(false)
  const [isRefused, setIsRefused] = useState(false)
  const refusal = getDisabledProductAlert(label)
  // Follows the options and, for a line of the cart, also its quantity. For a dish that isn't in
  // the cart yet the quantity is passed as undefined.
  const price = getPrice(
    getItemPrice({ menuItem, options, qty: cartItem?.qty }),
    languageCode,
    currency,
  )

  // The refusal comes first: there is no use in asking for the missing choices of a dish that
  // can't join the cart anyway.
  const addToCart = () => {
    if (!isEnabled) return setIsRefused(true)
    if (missing.length > 0) return setIsIncomplete(true)
    add()
  }
  // Also a line that is in the cart already has to be complete before this button leads back
  // there.
  const openCart = () =>
    missing.length > 0 ? setIsIncomplete(true) : appHistory.push(pagePaths.Cart)

  const getAction = () => {
    // A line of the cart doesn't need isEnabled, since it has joined already; only missing choices
    // make its button look inactive. The look doesn't block a press, which is what lets the popups
    // open.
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
      <Button look={look} onClick={addToCart}>
        {[label('Add to cart'), price].filter(Boolean).join(' - ')}
      </Button>
    )
  }

  // The quantity can be set only for a line of the cart. The price is announced when it changes,
  // because it does so on a press elsewhere on the page.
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
                <span aria-live="polite">{price}</span>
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
              // An allergen without an icon still gets its row, only with no icons in it. The name
              // serves as id, so it should occur once per dish.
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
