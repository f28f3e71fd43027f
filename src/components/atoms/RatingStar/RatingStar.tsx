import { RatingStarFilledIcon } from '@/components/atoms/Icons/RatingStarFilledIcon'
import { RatingStarOutlinedIcon } from '@/components/atoms/Icons/RatingStarOutlinedIcon'
import styles from './RatingStar.module.css'

interface RatingStarProps {
  question?: string
  groupName: string
  /** The number of filled stars. */
  value?: number
  required?: boolean
  onChange: (stars: number) => void
  starsNum?: number
  'aria-describedby'?: string
}

export const RatingStar = ({
  question,
  groupName,
  value = 0,
  required,
  onChange,
  starsNum,
  'aria-describedby': description,
}: RatingStarProps) => (
  <fieldset id={groupName} aria-describedby={description} className={styles.rating}>
    {question && (
      <legend className="bodySBold mb-M">
        {question}
        {required && ' *'}
      </legend>
    )}
    <div className={styles.stars}>
      {Array.from({ length: starsNum || 5 }, (_, index) => index + 1).map(star => {
        const Icon = star <= value ? RatingStarFilledIcon : RatingStarOutlinedIcon
        return (
          <label key={star} className={styles.star}>
            <input
              type="radio"
              name={groupName}
              value={star}
              checked={star === value}
              aria-label={`${star}`}
              onChange={() => onChange(star)}
            />
            <Icon />
          </label>
        )
      })}
    </div>
  </fieldset>
)
