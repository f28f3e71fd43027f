import { withReducer } from '@/helpers/persistence/withReducer'
import { useFacilities } from '../../containers/useFacilities'
import { facilitiesReducer } from '../../reducers/facilitiesReducer'
import { keptFields } from '../../types/keptFields'

/** Shows nothing: who has seen the home page finds phone numbers and hours without a network, too. */
const FacilitiesAhead = () => {
  useFacilities()
  return null
}

export default withReducer('Facilities', facilitiesReducer, keptFields)(FacilitiesAhead)
