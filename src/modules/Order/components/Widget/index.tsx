import { withReducer } from '@/helpers/persistence/withReducer'
import { orderReducer } from '../../reducers/orderReducer'
import { keptFields } from '../../types/keptFields'

/** Shows nothing: the title bar of the home page counts what a kept cart holds. */
export default withReducer('Order', orderReducer, keptFields)(() => null)
