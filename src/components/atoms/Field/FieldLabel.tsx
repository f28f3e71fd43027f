/**
 * Labels the field whose id is `htmlFor`, with an asterisk if it's required.
 */
interface FieldLabelProps {
  htmlFor: string
  text: string
  required?: boolean
}

export const FieldLabel = ({ htmlFor, text, required }: FieldLabelProps) => (
  <label htmlFor={htmlFor} className="formElementLabel">
    {text}
    {required && ' *'}
  </label>
)
