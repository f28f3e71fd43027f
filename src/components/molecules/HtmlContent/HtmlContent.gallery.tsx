/*
 * Shows a legal text with headings, a link and a list, handed over as one string of HTML. Its line
 * breaks and indents count as plain white space in the markup.
 */
import { HtmlContent } from './HtmlContent'

export const gallery = {
  title: 'HtmlContent',
  states: {
    'A legal text': () => (
      <HtmlContent>
        {`<h1>Terms of use</h1>
        <p>These terms hold for everybody who uses the app on this site. They are kept short on purpose.</p>
        <h2>1. Your account</h2>
        <p>Keep your password to yourself. The team at the reception never asks for it. More in the
        <a href="https://site.example/privacy">privacy notice</a>.</p>
        <ol><li>One account for each person</li><li>The name on it is yours</li></ol>`}
      </HtmlContent>
    ),
  },
}
