/*
 * Shows a long text beside one short enough to need no switch. `ShowMore` takes `label` as a prop,
 * so each state is wrapped in `withModuleLang` to get one.
 */
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { ShowMore } from './ShowMore'

const text =
  'The canteen opens at half past eleven. Today the kitchen serves grilled sea bream with fennel, a chickpea stew and three salads. Tell the team at the counter about allergies; they know every ingredient and gladly change a plate for you.'

export const gallery = {
  title: 'ShowMore',
  states: {
    'Long text': withModuleLang()(({ label }: LangProps) => <ShowMore text={text} label={label} />),
    'Short text': withModuleLang()(({ label }: LangProps) => (
      <ShowMore text="Closed today." label={label} />
    )),
  },
}
