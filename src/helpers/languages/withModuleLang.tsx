/*
 * Wraps a component so that it gets its `label` from the loaded texts, and shows nothing until
 * there are some. `useTexts` renders it again when texts arrive or the language is switched.
 */
import type { ComponentType, FunctionComponent } from 'react'
import { createLabel } from './createLabel'
import type { Texts } from './fillTexts'
import { getLanguageCode } from './getLanguageCode'
import type { Label, LangProps, ModuleId, Namespace } from './types'
import { useTexts } from './useTexts'

type OwnProps<Props> = Omit<Props, keyof LangProps>

/**
 * Gives a component `label` and `languageCode`. It finds the texts of the namespaces, those that
 * the module's pages share, and those that all modules share.
 */
export const withModuleLang = <Id extends ModuleId = never, Name extends Namespace<Id> = never>(
  moduleId?: Id,
  namespaces?: Name[],
) => {
  // One label for each set of texts, so a component gets the same function at every render. The
  // weak keys let unused texts go.
  const labels = new WeakMap<Texts, Label<string>>()
  const getLabel = (texts: Texts) => {
    const label = labels.get(texts) ?? createLabel(texts, moduleId, namespaces)
    labels.set(texts, label)
    return label
  }
  return <Props extends object>(
    component: ComponentType<Props> & ComponentType<OwnProps<Props> & LangProps<Id, Name>>,
  ) => {
    const Page: ComponentType<OwnProps<Props> & LangProps<Id, Name>> = component
    const WithLang: FunctionComponent<OwnProps<Props>> = props => {
      const texts = useTexts(moduleId)
      // The own props come first, so they can't replace `label` or `languageCode`.
      return texts && <Page {...props} label={getLabel(texts)} languageCode={getLanguageCode()} />
    }
    WithLang.displayName = Page.displayName ?? Page.name
    return WithLang
  }
}
