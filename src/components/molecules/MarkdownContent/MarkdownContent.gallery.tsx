/*
 * Renders one text with language blocks in English and in French, so that both results can be
 * compared.
 */
import { MarkdownContent } from './MarkdownContent'

/**
 * What stands outside the blocks, such as the headings, the list and the table, stays English in
 * both states.
 */
const text = `# Moving in

[lang:en-US]Welcome to the camp! Your room is ready from **14:00**.
The key waits at the reception, [building A](/sites).[/lang:en-US]
[lang:fr-FR]Bienvenue au camp ! Votre chambre est prête à **14 h**.[/lang:fr-FR]

## What to bring

- Your badge
- Shoes for outside ~~and a towel~~
- [x] A picture for your new badge

> Quiet hours begin at ten in the evening.

| Meal | From | To |
| --- | --- | --- |
| Breakfast | 5:30 | 8:00 |
| Dinner | 17:30 | 20:00 |

Questions? Write to [the reception](mailto:reception@site.example) and give the code \`A-17\`.`

export const gallery = {
  title: 'MarkdownContent',
  states: {
    English: () => <MarkdownContent language="en-US">{text}</MarkdownContent>,
    French: () => <MarkdownContent language="fr-FR">{text}</MarkdownContent>,
  },
}
