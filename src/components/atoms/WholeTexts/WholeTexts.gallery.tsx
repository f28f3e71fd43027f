/*
 * Shows the same two texts with free width and in a narrow box, where they should wrap between
 * them.
 */
import { WholeTexts } from './WholeTexts'

const texts = ['From: Thursday, 31 December', 'To: Sunday, 3 January']

export const gallery = {
  title: 'Whole texts',
  states: {
    'On one line': () => <WholeTexts texts={texts} />,
    'On one line each': () => (
      <div style={{ width: '16rem' }}>
        <WholeTexts texts={texts} />
      </div>
    ),
  },
}
