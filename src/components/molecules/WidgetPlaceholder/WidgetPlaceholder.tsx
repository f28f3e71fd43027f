/*
 * Puts an info message into a frame, with an optional heading above it and outside the frame.
 */
import { InfoMessage, type InfoMessageProps } from '@/components/atoms/InfoMessage/InfoMessage'
import { Title, type TitleProps, TitleTag } from '@/components/atoms/Title/Title'
import styles from './WidgetPlaceholder.module.css'

interface WidgetPlaceholderProps extends InfoMessageProps {
  overTitle?: TitleProps
}

/**
 * `overTitle` is spread after the tag, so a `tag` of its own wins over H2. Whatever else comes in
 * goes to `InfoMessage` as it is.
 */
export const WidgetPlaceholder = ({ overTitle, ...message }: WidgetPlaceholderProps) => (
  <div className="widgetPlaceholderWrapper">
    {overTitle && (
      <div className="mb-M">
        <Title tag={TitleTag.H2} {...overTitle} />
      </div>
    )}
    <div className={styles.frame}>
      <InfoMessage {...message} />
    </div>
  </div>
)
