import { withReducer } from '@/helpers/persistence/withReducer'
import { useFacilities } from '../../containers/useFacilities'
import { facilitiesReducer, keptFields } from '../../slice'

/** Shows nothing: who has seen the home page finds phone numbers and hours without a network, too. */
const FacilitiesAhead = () => {
  useFacilities()
  return null
}

export default withReducer('Facilities', facilitiesReducer, keptFields)(FacilitiesAhead)
