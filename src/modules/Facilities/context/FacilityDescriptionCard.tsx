/*
 * Shows the description of a facility in a card of its own.
 */
import { Card } from '@/components/atoms/Card/Card'
import { InformationIcon } from '@/components/atoms/Icons/InformationIcon'
import { TitleTag } from '@/components/atoms/Title/Title'
import type { FacilityCardProps } from './FacilityCardProps'
import styles from './FacilityDescriptionCard.module.css'

/**
 * `Boolean` turns a missing or empty description into `false`, for which React renders nothing, so
 * callers can place the card without checking first.
 */
export const FacilityDescriptionCard = ({ facility: { description }, label }: FacilityCardProps) =>
  Boolean(description) && (
    <Card
      icon={{ icon: InformationIcon }}
      title={{ tag: TitleTag.H2, children: label('More (as in: see more info)') }}
    >
      <p className={styles.description}>{description}</p>
    </Card>
  )
