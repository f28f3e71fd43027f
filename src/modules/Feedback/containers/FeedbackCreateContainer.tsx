/*
 * Joins the kept draft, the current site and the site's categories for the page that asks for a
 * category first. The draft remembers the site for which its category was chosen; if that differs
 * from the current one, the category is withheld until it is chosen again.
 */
import { useState } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { Create } from '../components/Create/Create'
import { pagePaths } from '../config'
import { feedbackTypes } from '../config/feedbackTypes'
import { resultPaths } from '../config/resultPaths'
import { useFeedbackForm } from './useFeedbackForm'
import { useRequestPath } from './useRequestPath'

export const FeedbackCreateContainer = ({ categories }: { categories: string[] }) => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id)
  // Fixed when the page is first shown, so that rendering again does not move the date.
  const [feedbackDate] = useState(() => new Date().toISOString())
  const form = useFeedbackForm(pagePaths.Create, resultPaths)
  const { type, ...written } = form.draft
  // Whoever goes to another site takes along what they wrote, but not the category: each site has its own.
  const isSiteNew = written.siteId !== undefined && written.siteId !== siteId
  // A remembered name counts only if it is still among the categories on offer.
  const category = isSiteNew ? undefined : categories.find(name => name === written.category)
  // Order matters: a date in the draft replaces the default, and the checked category replaces the
  // remembered one. Choosing a category stores the current site with it, which ends `isSiteNew`; a
  // change of text alone does not.
  const draft = { feedbackDate, ...written, type, category }
  return (
    <Create
      categories={categories}
      draft={draft}
      onChange={changes => form.change(changes.category ? { ...changes, siteId } : changes)}
      isSiteNew={isSiteNew}
      isSending={form.isSending}
      onSend={() =>
        form.send({
          siteId,
          title: `${category} - ${draft.subject}`,
          comment: draft.comment,
          feedbackType: type && { id: feedbackTypes[type], name: type },
          feedbackDate: draft.feedbackDate,
        })
      }
      requestPath={useRequestPath()}
    />
  )
}
