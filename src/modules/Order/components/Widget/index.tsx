import { withReducer } from '@/helpers/persistence/withReducer'
import { useSubmission } from '../../containers/cart/useSubmission'
import { orderReducer } from '../../reducers/orderReducer'
import { keptFields } from '../../types/keptFields'

const Widget = () => {
  useSubmission()
  return null
}

/**
 * Shows nothing: the title bar of the home page counts what a kept cart holds, and whoever comes back
 * in the middle of an order learns how it has ended.
 */
export default withReducer('Order', orderReducer, keptFields)(Widget)
