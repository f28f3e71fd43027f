import type { ReactNode } from 'react'

/** Keeps the fields of a form two spacing steps apart. */
export const FormFieldWrapper = ({ children }: { children: ReactNode }) => (
  <div className="mb-M">{children}</div>
)
