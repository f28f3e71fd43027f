/*
 * Chooses what the suppliers page shows: the map, a loading page, or a message with a button to
 * try again. The choice depends only on the props, and the order of the checks decides which state
 * wins.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { RefreshIcon } from '@/components/atoms/Icons/RefreshIcon'
import { SuppliersIcon } from '@/components/atoms/Icons/SuppliersIcon'
import { InfoMessage } from '@/components/atoms/InfoMessage/InfoMessage'
import { Layout } from '@/components/templates/Layout/Layout'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { SupplierMap } from '../../types/SupplierMap'
import { SuppliersMap } from './SuppliersMap'

interface SuppliersListProps {
  /**
   * Undefined as long as no map is known.
   */
  suppliers: SupplierMap | undefined
  isLoading: boolean
  onReload: () => void
}

const View = ({
  suppliers,
  isLoading,
  onReload,
  label,
}: SuppliersListProps & LangProps<'Suppliers', 'SuppliersList'>) => {
  const showContent = () => {
    // Zeros stand for a site without a map, so both coordinates must be truthy: latitude 45.7401
    // with longitude 0 falls through. This check goes first, so that a map which is already known
    // stays visible during loading.
    if (suppliers?.latitude && suppliers.longitude)
      return <SuppliersMap {...suppliers} label={label} />
    // Must precede the message, or a first visit would report missing suppliers before the answer
    // is in.
    if (isLoading) return <LoadingPage />
    return (
      <InfoMessage
        icon={<SuppliersIcon className="service_icon" />}
        title={
          <>
            {label(getFailureText('Missing supplier list'))}
            <br />
            {label('Try again later')}
          </>
        }
        button={
          <Button look={ButtonLook.SECONDARY} affix={RefreshIcon} onClick={onReload}>
            {label('Reload')}
          </Button>
        }
      />
    )
  }
  return (
    <TitledPage title={label('Ref: Page title')} hasBackLink={false}>
      <Layout mainWidth={MainWidth.WIDE}>{showContent()}</Layout>
    </TitledPage>
  )
}

export const SuppliersList = withLang(['SuppliersList'])(View)
