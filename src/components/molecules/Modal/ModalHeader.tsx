/*
 * Draws the top row of a dialog: an optional button on the left, the title, and a close button if
 * the dialog may be left without an answer. It holds no state; a click on the cross is handed to
 * the caller.
 */
import type { ReactNode } from 'react'
import { CrossIcon } from '@/components/atoms/Icons/CrossIcon'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './ModalHeader.module.css'

interface ModalHeaderProps extends LangProps {
  /**
   * Has to be the id in the dialog's aria-labelledby, which takes its name from this heading.
   */
  titleId: string
  title: ReactNode
  leftButton?: ReactNode
  hasCloseButton: boolean
  onClose?: () => void
}

export const ModalHeader = withModuleLang()(
  ({ titleId, title, leftButton, hasCloseButton, onClose, label }: ModalHeaderProps) => (
    <div className={styles.header}>
      {leftButton && <div className={styles.left}>{leftButton}</div>}
      <Title id={titleId} tag={TitleTag.H1}>
        {title}
      </Title>
      {hasCloseButton && (
        <button
          type="button"
          aria-label={label('close')}
          className={styles.close}
          onClick={() => onClose?.()}
        >
          <CrossIcon />
        </button>
      )}
    </div>
  ),
)
