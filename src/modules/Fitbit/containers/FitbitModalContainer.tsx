/*
 * Joins the dialog to the store: it passes on whether a dish is being logged, and turns the chosen
 * day and meal, together with the dish from the page, into a logFood action. The promise of that
 * action goes back to the dialog, which needs its result.
 */
import { useDispatch, useSelector } from 'react-redux'
import { formatDay } from '@/helpers/dates/formatDay'
import { withReducer } from '@/helpers/persistence/withReducer'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { logFood } from '../actions/logFood'
import { FitbitModal } from '../components/FitbitModal/FitbitModal'
import { fitbitReducer, keptFields } from '../slice'
import type { FoodItem } from '../types/FoodItem'
import { LogToFitBitStatus } from '../types/LogToFitBitStatus'

interface FitbitModalContainerProps {
  isModalOpen: boolean
  handleCloseModal: () => void
  foodItem: FoodItem
}

const Container = ({
  isModalOpen,
  handleCloseModal,
  foodItem: food,
}: FitbitModalContainerProps) => {
  const dispatch = useDispatch<AppDispatch>()
  // May be undefined, hence the optional access below: without state the dialog stays closed.
  const fitbit = useSelector(({ Fitbit }: RootState) => Fitbit)
  return (
    <FitbitModal
      // A link that the food log's service refuses ends while the dialog is open.
      isModalOpen={isModalOpen && Boolean(fitbit?.accessToken)}
      handleCloseModal={handleCloseModal}
      isPending={fitbit?.logToFitbitStatus === LogToFitBitStatus.Pending}
      logFood={({ day, moment }) => dispatch(logFood({ food, moment, day: formatDay(day) }))}
    />
  )
}

/**
 * The dialog opens on pages outside the module's route, so it brings the reducer along itself.
 */
export default withReducer('Fitbit', fitbitReducer, keptFields)(Container)
