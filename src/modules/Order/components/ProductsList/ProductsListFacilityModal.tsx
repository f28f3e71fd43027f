/*
 * Shows the opening hours, contact and description of a facility as three cards in a dialog. It
 * holds no state: the parent keeps the open flag and has to clear it when onFacilityModalDismiss
 * is called.
 */
import { Modal } from '@/components/molecules/Modal/Modal'
import type { Label, TextKey } from '@/helpers/languages/types'
import { FacilityContactCard } from '@/modules/Facilities/context/FacilityContactCard'
import { FacilityDescriptionCard } from '@/modules/Facilities/context/FacilityDescriptionCard'
import { FacilityOpeningHoursCard } from '@/modules/Facilities/context/FacilityOpeningHoursCard'
import type { Facility } from '@/modules/Facilities/types/Facility'
import styles from './ProductsList.module.css'

interface ProductsListFacilityModalProps {
  facility: Facility
  isFacilityModalOpen: boolean
  onFacilityModalDismiss: () => void
  /**
   * Serves the title as well as all three cards, so the caller has to pass a function that knows
   * the texts of ProductsList.
   */
  label: Label<TextKey<'Order', 'ProductsList'>>
}

/** When a restaurant is open, and how to reach it. */
export const ProductsListFacilityModal = ({
  facility,
  isFacilityModalOpen,
  onFacilityModalDismiss,
  label,
}: ProductsListFacilityModalProps) => (
  <Modal
    id="facility_details"
    isOpen={isFacilityModalOpen}
    title={label('Ref: Facility details')}
    onDismiss={onFacilityModalDismiss}
  >
    <Modal.ColumnLayout>
      <div className={styles.cards}>
        <FacilityOpeningHoursCard facility={facility} label={label} />
        <FacilityContactCard facility={facility} label={label} />
        <FacilityDescriptionCard facility={facility} label={label} />
      </div>
    </Modal.ColumnLayout>
  </Modal>
)
