/*
 * Puts the cards with opening hours, contact details and description of one facility into a modal.
 * Whether it is open is up to the caller, who also gets told when it is dismissed.
 */
import { Modal } from '@/components/molecules/Modal/Modal'
import type { FacilityCardProps } from './FacilityCardProps'
import { FacilityContactCard } from './FacilityContactCard'
import { FacilityDescriptionCard } from './FacilityDescriptionCard'
import styles from './FacilityDetailsModal.module.css'
import { FacilityOpeningHoursCard } from './FacilityOpeningHoursCard'

/**
 * The rest props, `facility` and `label`, are spread onto each card, so a new prop added here
 * reaches the cards too unless it is taken out first.
 */
interface FacilityDetailsModalProps extends FacilityCardProps {
  title: string
  isOpen: boolean
  onDismiss: () => void
}

/** When a place is open, and how to reach it. */
export const FacilityDetailsModal = ({
  title,
  isOpen,
  onDismiss,
  ...facility
}: FacilityDetailsModalProps) => (
  <Modal id="facility_details" isOpen={isOpen} title={title} onDismiss={onDismiss}>
    <Modal.ColumnLayout>
      <div className={styles.cards}>
        <FacilityOpeningHoursCard {...facility} />
        <FacilityContactCard {...facility} />
        <FacilityDescriptionCard {...facility} />
      </div>
    </Modal.ColumnLayout>
  </Modal>
)
