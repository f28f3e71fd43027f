/*
 * Shows one supplier on a page of its own: a map next to the name, address, website and
 * description. The page gets the whole list of suppliers and looks for the one whose computed id
 * equals the id it was given. Loadable stands between the fetched list and that search, so the
 * search runs on loaded data.
 */
import { Redirect } from 'wouter'
import { Card } from '@/components/atoms/Card/Card'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { List } from '@/components/organisms/List/List'
import { Map } from '@/components/organisms/Map/Map'
import { Column } from '@/components/templates/Container/Column'
import { Container } from '@/components/templates/Container/Container'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { modulePath } from '../../config'
import { withLang } from '../../context/withLang'
import { getSupplierAddress } from '../../helpers/getSupplierAddress'
import { getSupplierId } from '../../helpers/getSupplierId'
import { toMarker } from '../../helpers/toMarker'
import type { SupplierItem, SupplierMap } from '../../types/SupplierMap'
import styles from './SupplierDetails.module.css'

interface SupplierDetailsProps {
  /**
   * In the form that getSupplierId gives, as there is no id in the supplier's data.
   */
  id: string
  suppliers: Fetched<SupplierMap>
}

type Props = LangProps<'Suppliers', 'SupplierDetails'>

/**
 * Optional texts may be empty: without a link the website row is hidden, and without a description
 * the whole card is left out.
 */
const Supplier = ({ supplier, label }: { supplier: SupplierItem } & Pick<Props, 'label'>) => {
  // The map is centred on the same coordinates as its only marker.
  const marker = toMarker(supplier)
  const address = getSupplierAddress(supplier)
  return (
    <Container>
      <Column.Side>
        <Map center={marker.coordinates} zoom={14} markers={[marker]} height="20.75rem" />
      </Column.Side>
      <Column.Main>
        <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
          {supplier.name}
        </Title>
        <Card>
          <List
            items={[
              { id: 'address', label: label('Address label'), value: address },
              {
                id: 'website',
                label: label('Website label'),
                value: supplier.httpLink,
                hide: !supplier.httpLink,
              },
            ]}
          />
        </Card>
        {supplier.description && (
          <Card title={{ tag: TitleTag.H2, children: label('Details label') }}>
            <p className={styles.description}>{supplier.description}</p>
          </Card>
        )}
      </Column.Main>
    </Container>
  )
}

const View = ({ id, suppliers, label }: SupplierDetailsProps & Props) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Loadable {...suppliers}>
      {map => {
        // Ids are worked out again for each item, so both sides must come from getSupplierId:
        // 45.6483 and 4.8106 give "45.64834.8106".
        const supplier = map.suppliers.find(item => getSupplierId(item) === id)
        // An id that fits no supplier, such as "12", leads to the module's first page. Because the
        // entry in the history is replaced, going back does not end up here and redirect again.
        if (!supplier) return <Redirect to={modulePath} replace />
        return <Supplier supplier={supplier} label={label} />
      }}
    </Loadable>
  </TitledPage>
)

export const SupplierDetails = withLang(['SupplierDetails'])(View)
