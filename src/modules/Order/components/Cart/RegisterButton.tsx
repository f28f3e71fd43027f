/*
 * Takes the place of the ordering button for a guest: a hint and a button that leads to
 * registration.
 */
import { Button } from '@/components/atoms/Button/Button'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths as corePaths } from '@/modules/Core/config/pagePaths'
import { withLang } from '../../context/withLang'
import styles from './Cart.module.css'

/**
 * Reads the location at the moment of the click and passes it as from, so that the registration
 * page knows where the user came from.
 */
const register = () => appHistory.push(corePaths.GuestRegistration, { from: appHistory.location })

const View = ({ label }: LangProps<'Order', 'Cart'>) => (
  <div>
    <p className={`bodySDefault ${styles.hint}`}>
      {label('Ref: Please login or sign up to place an order')}
    </p>
    <Button fullWidth onClick={register}>
      {label('Ref: Continue')}
    </Button>
  </div>
)

/** A guest can fill a cart, and needs an account to order it. */
export const RegisterButton = withLang(['Cart'])(View)
