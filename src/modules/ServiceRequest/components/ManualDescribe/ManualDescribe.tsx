/*
 * Lets the user describe a request by hand: title, site, category, building, room and description.
 * The draft belongs to the parent, and each edit goes up as a partial change. The checks and
 * onNext go to useRequiredFields, whose result supplies the fields' errors and is handed to
 * RequestForm. A scanned code takes the same way as a site chosen by hand, so both keep site and
 * category in step.
 */
import { Input } from '@/components/atoms/Input/Input'
import { Select } from '@/components/atoms/Select/Select'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import { useRequiredFields } from '@/components/organisms/Form/useRequiredFields'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { LangProps } from '@/helpers/languages/types'
import type { Site } from '@/modules/Core/types/Site'
import { withLang } from '../../context/withLang'
import { hasId } from '../../helpers/hasId'
import { readLocationCode } from '../../helpers/readLocationCode'
import type { ServiceRequestDraft } from '../../types/ServiceRequestDraft'
import type { ServiceRequestType } from '../../types/ServiceRequestType'
import { CategoryField } from '../RequestForm/CategoryField'
import { RequestForm } from '../RequestForm/RequestForm'
import { TitleField } from '../RequestForm/TitleField'
import { CodeScanner } from './CodeScanner'
import styles from './ManualDescribe.module.css'

interface ManualDescribeProps {
  draft: ServiceRequestDraft
  /**
   * Gets only the fields that change, so the parent has to merge them into the draft.
   */
  onChange: (changes: Partial<ServiceRequestDraft>) => void
  /** Where the user may ask for something. */
  sites: Site[]
  /** Of the chosen site. */
  categories: Fetched<ServiceRequestType[]>
  onNext: () => void
}

const View = ({
  draft,
  onChange,
  sites,
  categories,
  onNext,
  label,
}: ManualDescribeProps & LangProps<'ServiceRequest', 'ManualDescribe'>) => {
  // The building may be absent from a draft, but the check and the input both need a string.
  const { site, category, title, buildingText = '', roomText, description } = draft
  // The room has no check because it may stay empty.
  const required = useRequiredFields({
    checks: {
      title: () => title.trim() !== '',
      // Looks the id up in the list rather than testing for a value, so a site that isn't among
      // those offered counts as missing.
      site: () => hasId(sites, site),
      // Until the categories have loaded the list is empty, so even a category chosen earlier
      // doesn't pass.
      category: () => hasId(categories.data ?? [], category),
      buildingText: () => buildingText.trim() !== '',
      description: () => description.trim() !== '',
    },
    // Each name in checks needs a text of its own, such as "Ref: Required field: buildingText".
    getMessageKey: field => `Ref: Required field: ${field}` as const,
    onNext,
    label,
  })
  const { getError } = required

  const toOption = ({ id, name }: { id: string; name: string }) => ({
    value: id,
    label: label(runtimeKey(name)),
  })
  // Each site has categories of its own.
  const changeSite = (next: string, changes: Partial<ServiceRequestDraft> = {}) =>
    onChange({ ...changes, site: next, ...(next !== site && { category: '' }) })
  // Tells CodeScanner whether the code named a place. If the draft is at site A and the code
  // belongs to site B, one change sets the place's texts and site B and empties the category; a
  // code from site A leaves the category alone.
  const scan = (code: string) => {
    const place = readLocationCode(code, sites)
    // Nothing has been changed at this point, and the false makes CodeScanner show its alert.
    if (!place) return false
    // The draft stores the site's id, not the site, so it is split from the texts, which go into
    // the draft as they are.
    const { site: found, ...texts } = place
    changeSite(found.id, texts)
    return true
  }

  return (
    <RequestForm
      draft={draft}
      onChange={onChange}
      required={required}
      intro={<CodeScanner onScan={scan} label={label} />}
      label={label}
    >
      <TitleField
        value={title}
        error={getError('title')}
        onChange={value => onChange({ title: value })}
        label={label}
      />
      <FormFieldWrapper>
        <Select
          name="site"
          label={label('Ref: site')}
          placeholder={label('Ref: Please select site')}
          required
          options={sites.map(toOption)}
          value={site}
          hasError={Boolean(getError('site'))}
          message={getError('site')}
          noOptionsMessage={() => label('Ref: No options')}
          onChange={({ value }) => changeSite(value)}
        />
      </FormFieldWrapper>
      <CategoryField
        categories={categories}
        value={category}
        placeholder={label('Ref: Please select category')}
        error={getError('category')}
        onChange={value => onChange({ category: value })}
        label={label}
      />
      <FormFieldWrapper>
        <div className={styles.place}>
          <Input
            id="building"
            inputLabel={label('Ref: building')}
            required
            value={buildingText}
            hasError={Boolean(getError('buildingText'))}
            statusMessage={getError('buildingText')}
            onInputChange={value => onChange({ buildingText: value })}
          />
          <Input
            id="room"
            inputLabel={label('Ref: room')}
            value={roomText}
            onInputChange={value => onChange({ roomText: value })}
          />
        </div>
      </FormFieldWrapper>
    </RequestForm>
  )
}

export const ManualDescribe = withLang(['ManualDescribe'])(View)
