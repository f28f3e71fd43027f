/*
 * Renders one text that mixes both kinds of line break, four links and a table, and reads the
 * result from the DOM.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { MarkdownContent } from './MarkdownContent'

const text = `Kitchen\r\nNoon to two
[Call](tel:+4930123) [Write](mailto:kitchen@site.example) [Menu](/menus) [Trap](javascript:alert)

| Day | Dish |
| --- | --- |
| Monday | <b>Soup</b> |`

test('keeps the lines of the author, and links that lead somewhere', async () => {
  const page = await render(<MarkdownContent language="en-US">{text}</MarkdownContent>)
  await expect.element(page.getByRole('cell', { name: '<b>Soup</b>' })).toBeVisible()
  // "\r\n" counts as one break, and the blank line before the table ends the paragraph, which
  // leaves two.
  expect(page.container.querySelectorAll('br')).toHaveLength(2)
  const links = [...page.container.querySelectorAll('a')]
  expect(links.map(link => link.getAttribute('href'))).toEqual([
    'tel:+4930123',
    'mailto:kitchen@site.example',
    '/menus',
  ])
})
