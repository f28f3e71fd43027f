/*
 * Makes the user pick one of several jobs, as tiers, before going on. The choice lives here until
 * the button is pressed; only then does the owner learn of it through the callback. The owner also
 * decides when the dialog goes away, since it is open as long as there are tiers.
 */
import { useState } from 'react'
import { Button } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Modal } from '@/components/molecules/Modal/Modal'
import { List } from '@/components/organisms/List/List'
import { ListControlType } from '@/components/organisms/List/ListControlType'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { DiscountTier } from '../../types/DiscountTier'

interface TierDialogProps {
  tiers: DiscountTier[]
  /**
   * Shows the button as loading while the choice is being stored.
   */
  isSaving: boolean
  chooseTier: (id: number) => void
}

const View = ({
  tiers,
  isSaving,
  chooseTier,
  label,
}: TierDialogProps & LangProps<'Order', 'MenuSelector'>) => {
  // Undefined until the user picks something.
  const [chosen, setChosen] = useState<number>()
  // The first tier counts as chosen from the start: with the ids 3 and 7, pressing the button at
  // once sends 3. Without tiers this is undefined, and the check in the button keeps that from
  // being sent.
  const tier = chosen ?? tiers[0]?.id
  return (
    <Modal
      id="pricing_tiers"
      isOpen={tiers.length > 0}
      title={label('Ref: Choose your job')}
      backdropDismiss={false}
      footer={
        <Button loading={isSaving} onClick={() => tier !== undefined && chooseTier(tier)}>
          {label('Ref: Validate')}
        </Button>
      }
    >
      <Modal.ColumnLayout>
        <Title tag={TitleTag.H2} size={TitleSize.SUBTITLEL}>
          {label('Ref: Pricing Tiers dialog message')}
        </Title>
        <Title tag={TitleTag.H2} size={TitleSize.BODYMBOLD}>
          {label('Ref: Please select your job in the company')}
        </Title>
        <List
          items={tiers.map(({ id, name }) => ({
            id,
            label: name,
            control: {
              type: ListControlType.RADIO,
              props: { name: 'pricing_tier', checked: id === tier },
            },
          }))}
          onChange={(_, id) => setChosen(id)}
        />
      </Modal.ColumnLayout>
    </Modal>
  )
}

/** Asks for the job on which the prices depend. Nobody gets past it. */
export const TierDialog = withLang(['MenuSelector'])(View)
