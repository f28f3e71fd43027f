/*
 * Shows one link for each way that `Link` can take: through the router, into a new window, and as
 * a plain anchor for mail.
 */
import { Link } from './Link'

export const gallery = {
  title: 'Link',
  states: {
    'To a page of the app': () => (
      <Link to="/faq" className="link">
        Questions and answers
      </Link>
    ),
    'To an outside page, which opens beside it': () => (
      <Link to="https://site.example/parking" className="link">
        Parking at the site
      </Link>
    ),
    'To a mail': () => (
      <Link to="mailto:reception@site.example" className="link">
        reception@site.example
      </Link>
    ),
  },
}
