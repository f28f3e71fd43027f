/*
 * Runs the dialog that logs a dish, in three steps: the form, the calendar and a loader. The
 * reducer's form holds the chosen day, the meal and the step, and MealForm and the calendar change
 * it through dispatch. The log button hands the form to logFood, whose result becomes a toast and
 * decides whether the dialog closes. While the request runs, isPending from outside takes
 * precedence over the step in the form.
 */
import { useEffect, useReducer } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { ChevronLeftIcon } from '@/components/atoms/Icons/ChevronLeftIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { FoodLogIllustration } from '@/components/atoms/Illustrations/FoodLogIllustration'
import { Loader } from '@/components/atoms/Loader/Loader'
import { smallScreen } from '@/components/hooks/isSmallScreen'
import { useMediaQuery } from '@/components/hooks/useMediaQuery'
import { Calendar } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { ApiResult } from '@/helpers/fetch/types'
import type { Label, LangProps, SharedKey, TextKey } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { createFitbitForm, fitbitFormReducer } from '../../helpers/fitbitFormReducer'
import { STEPS } from '../../types/FitbitForm'
import styles from './FitbitModal.module.css'
import { MealForm } from './MealForm'

interface FitbitModalProps {
  isModalOpen: boolean
  handleCloseModal: () => void
  /** A dish is on its way to the food log. */
  isPending: boolean
  /**
   * Expected to resolve on failure too: the result, not a rejection, says what went wrong.
   */
  logFood: (meal: { day: Date; moment: string }) => Promise<ApiResult<unknown>>
}

const options = { autoClose: 5000, closeOnClick: true, pauseOnHover: true, draggable: true }

/** Reaches the user wherever they have gone meanwhile. */
const tellResult = (
  { ok, mayHaveArrived }: ApiResult<unknown>,
  label: Label<TextKey<'Fitbit', 'FitbitModal'> | SharedKey>,
) => {
  if (ok) {
    return showToast('success', label('Ref: Notification success'), CheckCircleFilledIcon, options)
  }
  // An uncertain outcome gets its own message, since logging the dish again could enter it twice.
  const message = label(mayHaveArrived ? 'Ref: May have arrived' : 'Ref: Notification error')
  return showToast('error', message, ErrorFilledIcon, options)
}

const View = ({
  isModalOpen,
  handleCloseModal,
  isPending,
  logFood,
  label,
}: FitbitModalProps & LangProps<'Fitbit', 'FitbitModal'>) => {
  const [form, dispatch] = useReducer(fitbitFormReducer, undefined, createFitbitForm)
  const isSmall = useMediaQuery(smallScreen)
  // Derived and not stored: when isPending ends, the step from before is back, with the day and
  // meal still in the form.
  const step = isPending ? STEPS.LOADING : form.step
  const showForm = () => dispatch({ type: 'SHOW_STEP', step: STEPS.FORM })

  // The form is reset on opening, not on closing, so each opening starts afresh even if this
  // component has stayed mounted in between.
  useEffect(() => {
    if (isModalOpen) dispatch({ type: 'RESET_FORM' })
  }, [isModalOpen])

  // The toast comes first and does not depend on the dialog being open. Only a success closes the
  // dialog; after a failure the user finds the form again and can retry.
  const log = async () => {
    const result = await logFood(form)
    tellResult(result, label)
    if (result.ok) handleCloseModal()
  }

  // The step decides on the frame as well: the back button belongs to the calendar and the log
  // button to the form, so nothing can be sent from the calendar or while a dish is on its way.
  return (
    <Modal
      id="food_log"
      isOpen={isModalOpen}
      title={label('Ref: Log to Fitbit')}
      onDismiss={handleCloseModal}
      leftButton={
        step === STEPS.CALENDAR && (
          <Button
            look={ButtonLook.TERTIARY}
            affix={ChevronLeftIcon}
            aria-label={label('previous')}
            onClick={showForm}
          />
        )
      }
      footer={step === STEPS.FORM && <Button onClick={log}>{label('Ref: Log Button')}</Button>}
    >
      <Modal.ColumnLayout
        image={!isSmall && <FoodLogIllustration aria-label={label('Ref: Fitbit logo')} />}
      >
        {step === STEPS.FORM && <MealForm form={form} dispatch={dispatch} label={label} />}
        {step === STEPS.CALENDAR && (
          <Calendar
            value={form.day}
            onChange={value => dispatch({ type: 'UPDATE_FORM', field: 'day', value })}
          />
        )}
        {step === STEPS.LOADING && (
          <div className={styles.loading}>
            <Loader />
          </div>
        )}
      </Modal.ColumnLayout>
    </Modal>
  )
}

/** Asks when a dish is eaten, and hands it over to the food log. */
export const FitbitModal = withLang(['FitbitModal'])(View)
