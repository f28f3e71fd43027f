/*
 * Words what react-select announces to screen readers, using the label function it is given for
 * the app's own texts. The library calls the returned functions as the list is opened, filtered,
 * moved through and chosen from. One shared helper tells the state of an option, both on choosing
 * and on focusing.
 */
import type { AriaLiveMessages, GroupBase } from 'react-select'
import type { Label } from '@/helpers/languages/types'
import type { SelectOption } from './SelectOption'

interface SpokenTexts {
  ariaLiveMessages: AriaLiveMessages<SelectOption, false, GroupBase<SelectOption>>
  screenReaderStatus: (list: { count: number }) => string
}

/** What those hear of a list with a search field who can't see it. */
export const getSpokenTexts = (label: Label): SpokenTexts => {
  // Disabled goes before selected: an option that is both is told as disabled.
  const tellChoice = (option: string, isDisabled: boolean | null) =>
    label(isDisabled ? 'Ref: Select: option is disabled' : 'Ref: Select: option is selected', {
      replace: { option },
    })
  return {
    screenReaderStatus: ({ count }) => label('Ref: Select: results', { replace: { count } }),
    ariaLiveMessages: {
      guidance: ({ context, isInitialFocus }) => {
        if (context === 'menu') return label('Ref: Select: menu hint')
        return isInitialFocus ? label('Ref: Select: field hint') : ''
      },
      // An empty label is returned as it is, so no sentence is built around a missing option.
      onChange: ({ label: option, isDisabled }) => option && tellChoice(option, isDisabled),
      onFilter: ({ resultsMessage }) => resultsMessage,
      // Other devices read out the option itself.
      onFocus: ({ isAppleDevice, focused, options, isSelected, isDisabled, ...option }) => {
        if (!isAppleDevice) return ''
        const text = isSelected || isDisabled ? tellChoice(option.label, isDisabled) : option.label
        // Places count from 1: the first of five options gives place 1 and count 5.
        const place = { place: options.indexOf(focused) + 1, count: options.length }
        return `${text} ${label('Ref: Select: place in the list', { replace: place })}`
      },
    },
  }
}
