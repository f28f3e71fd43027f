/*
 * Shows the surveys of a site as a page of tiles, each leading to the page of its survey. The
 * surveys come in still wrapped as a fetched value, and the view turns each one into a tile, while
 * withLang supplies the texts and the language for the dates. The way to another site stands above
 * the list.
 */
import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { MessageIllustration } from '@/components/atoms/Illustrations/MessageIllustration'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { SwitchSiteContainer } from '@/modules/Sites/context/SwitchSiteContainer'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import type { SurveyItem } from '../../types/SurveyItem'

interface SurveysListProps {
  surveys: Fetched<SurveyItem[]>
}

const View = ({
  surveys,
  label,
  languageCode,
}: SurveysListProps & LangProps<'Surveys', 'SurveysList'>) => {
  const toItem = ({ id, name, expiryDate }: SurveyItem): TileItem => {
    // The id takes the place of ":id" in the pattern, and SurveyContainer reads it back from the
    // address.
    const linkPath = fillPath(pagePaths.Survey, { id })
    const seeMore = label('see more', capitalize)
    // An expiry date of null becomes the description itself, so such a tile has no line about how
    // long it is available.
    return {
      id,
      title: name,
      description: expiryDate && (
        <>
          <b>{label('Ref: Available until', { end: 'colon' })}</b>
          {formatDateWithWeekday(new Date(expiryDate), languageCode, { month: 'short' })}
        </>
      ),
      linkPath,
      highlightedActions: [{ element: <ArrowRightIcon title={seeMore} />, linkPath }],
    }
  }

  // As long as there is no data, `items` is undefined and not an empty list, so the two stay
  // apart.
  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      fetched={surveys}
      items={surveys.data?.map(toItem)}
      listTopContent={
        <SwitchSiteContainer
          sentence={label('Ref: You are currently viewing surveys for the site {site name}.')}
          redirectTo={pagePaths.Module}
        />
      }
      aside={
        <Column.Complementary>
          <MessageIllustration />
        </Column.Complementary>
      }
    />
  )
}

export const SurveysList = withLang(['SurveysList'])(View)
