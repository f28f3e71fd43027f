/*
 * Shows the button in its many forms, for viewing side by side. Most states hand their props to
 * `Looks`, which draws one button per look; the others set up single buttons for what depends on
 * badges, width or content. The action card has a state and a container of its own.
 */
import { BellIcon } from '@/components/atoms/Icons/BellIcon'
import { ChevronRightIcon } from '@/components/atoms/Icons/ChevronRightIcon'
import { FilterIcon } from '@/components/atoms/Icons/FilterIcon'
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import { BadgePlacement, BadgePosition, Button, ButtonLook, type ButtonProps } from './Button'
import styles from './Button.gallery.module.css'
import { ButtonSize } from './ButtonSize'

/**
 * Seven of the eight looks are left, in the order in which `ButtonLook` lists them.
 */
const looks = Object.values(ButtonLook).filter(look => look !== ButtonLook.ACTION_CARD)

/**
 * Props are spread after `look`, so a look given here would replace that of every button in the
 * row. The label stands between the tags and therefore wins over a `children` prop. The two looks
 * whose value ends in `on_primary` get a wrapper class of their own; plain `primary` doesn't
 * match.
 */
const Looks = (props: ButtonProps) => (
  <div className={styles.row}>
    {looks.map(look => (
      <span key={look} className={look.endsWith('on_primary') ? styles.onPrimary : undefined}>
        <Button look={look} {...props}>
          Send request
        </Button>
      </span>
    ))}
  </div>
)

export const gallery = {
  title: 'Button',
  states: {
    Looks: () => <Looks />,
    'With icons': () => <Looks affix={QrCodeIcon} suffix={ChevronRightIcon} />,
    // MEDIUM is the default, so the states without a size show that one.
    Small: () => <Looks size={ButtonSize.SMALL} affix={BellIcon} />,
    // Loading also turns the buttons off, as `disabled` does, but adds the loader and `aria-busy`.
    Loading: () => <Looks loading />,
    Disabled: () => <Looks disabled />,
    'With a count': () => (
      <div className={styles.row}>
        <Button badge="3">Filters</Button>
        <Button badge="12" badgePosition={BadgePosition.RIGHT} look={ButtonLook.SECONDARY}>
          Filters
        </Button>
        <Button badge="3" badgePlacement={BadgePlacement.INNER} affix={FilterIcon}>
          Filters
        </Button>
      </div>
    ),
    'Full width': () => (
      <div className={styles.column}>
        <Button fullWidth>Continue</Button>
        <Button fullWidth look={ButtonLook.SECONDARY} affix={QrCodeIcon}>
          Scan the code
        </Button>
        <Button fullWidth look={ButtonLook.SECONDARY_INLINE} suffix={ChevronRightIcon}>
          Choose a location
        </Button>
        <Button isMultiline={false}>
          A label that has far more to say than fits on the single line that it was given
        </Button>
        <Button fullWidth>
          A label that has far more to say than fits on a single line and may take several
        </Button>
      </div>
    ),
    'Icon only on phones': () => (
      <div className={styles.row}>
        <Button look={ButtonLook.TERTIARY} inheritStyle="hideTextOnMobile" affix={FilterIcon}>
          Filters
        </Button>
      </div>
    ),
    'Action card': () => (
      <div className={styles.card}>
        <Button look={ButtonLook.ACTION_CARD}>Start the survey</Button>
      </div>
    ),
  },
}
