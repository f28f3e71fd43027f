import ReactMarkdown, { type Components, defaultUrlTransform } from 'react-markdown'
import remarkGfm from 'remark-gfm'
import { Link } from '@/components/atoms/Link/Link'
import { isContactLink } from '@/helpers/links/isContactLink'

const plugins = [remarkGfm]

const components: Components = {
  // An address that could run a script arrives empty.
  a: ({ href, title, children }) =>
    href ? (
      <Link to={href} title={title}>
        {children}
      </Link>
    ) : (
      children
    ),
  // In a list of tasks; nobody can tick them off here.
  input: ({ checked }) => (checked ? '☑' : '☐'),
}

// The renderer's own rule knows mail addresses, but drops phone numbers.
const cleanUrl = (url: string) => (isContactLink(url) ? url : defaultUrlTransform(url))

/** Loaded with the first text: the renderer is larger than most pages. */
const Markdown = ({ children }: { children: string }) => (
  <ReactMarkdown remarkPlugins={plugins} components={components} urlTransform={cleanUrl}>
    {children}
  </ReactMarkdown>
)
export default Markdown
