import { withReducer } from '@/helpers/persistence/withReducer'
import { useMenusAhead } from '../../containers/useMenusAhead'
import { orderReducer } from '../../reducers/orderReducer'
import { keptFields } from '../../types/keptFields'

/** Shows nothing: the title bar of the home page counts what a kept cart holds. */
const OrderAhead = () => {
  useMenusAhead()
  return null
}

export default withReducer('Order', orderReducer, keptFields)(OrderAhead)
