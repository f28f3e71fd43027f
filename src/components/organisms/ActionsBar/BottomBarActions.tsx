/*
 * Draws the inside of an actions bar from data: the top content, then each action with its hint
 * above its button. Without actions the container for the buttons is left out.
 */
import { Button } from '@/components/atoms/Button/Button'
import { Hint } from '@/components/atoms/Hint/Hint'
import styles from './Bar.module.css'
import { getLookByOrder } from './getLookByOrder'
import type { BottomBarConfig } from './types'

/**
 * A `look` of its own wins, yet the action keeps its number. Without an `id` the index is the key,
 * so state stays with the place, not the action.
 */
export const BottomBarActions = ({
  actions = [],
  topContent,
}: Pick<BottomBarConfig, 'actions' | 'topContent'>) => (
  <>
    {topContent && <div className="mb-S">{topContent}</div>}
    {actions.length > 0 && (
      <div className={styles.buttons}>
        {actions.map(({ label, action, hint, look, ...settings }, index) => (
          <div key={settings.id ?? index}>
            {hint && <Hint text={hint} />}
            <Button {...settings} look={look ?? getLookByOrder(index)} fullWidth onClick={action}>
              {label}
            </Button>
          </div>
        ))}
      </div>
    )}
  </>
)
