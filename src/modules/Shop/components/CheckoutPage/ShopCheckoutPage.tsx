import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Layout } from '@/components/templates/Layout/Layout'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import styles from './CheckoutPage.module.css'

interface ShopCheckoutPageProps extends LangProps<'Shop', 'CheckoutPage'> {
  isConfirming: boolean
  onSuccess: () => void
  onCancel: () => void
  onFail: () => void
}

const View = ({ isConfirming, onSuccess, onCancel, onFail, label }: ShopCheckoutPageProps) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Layout mainWidth={MainWidth.WIDE}>
      <div className={styles.outcomes}>
        <Button fullWidth loading={isConfirming} onClick={onSuccess}>
          Success
        </Button>
        <Button fullWidth look={ButtonLook.SECONDARY} disabled={isConfirming} onClick={onCancel}>
          Cancel
        </Button>
        <Button fullWidth look={ButtonLook.TERTIARY} disabled={isConfirming} onClick={onFail}>
          Fail
        </Button>
      </div>
    </Layout>
  </TitledPage>
)

/** Stands for the page on which an order is paid: it only settles the outcome. */
export const ShopCheckoutPage = withLang(['CheckoutPage'])(View)
