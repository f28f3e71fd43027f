import { Fragment } from 'react'

/** One after the other. Lines end between them, and within one only where it is longer than a line. */
export const WholeTexts = ({ texts }: { texts: string[] }) => (
  <span>
    {texts.map(text => (
      <Fragment key={text}>
        <span className="d-inline-block">{text}</span>{' '}
      </Fragment>
    ))}
  </span>
)
