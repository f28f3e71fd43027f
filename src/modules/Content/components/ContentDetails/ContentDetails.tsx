/*
 * Shows one news item on its own page, with its picture, title, buttons, facts and text. The outer
 * component passes the fetching state to LoadablePage, which calls back with the item once it is
 * known; only then is the inner component rendered. Labels and language come in through withLang.
 * Buttons, facts and text are each left out when the item has nothing for them.
 */
import { Button } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { PlaceholderPicture } from '@/components/atoms/Pictures/PlaceholderPicture'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { HtmlContent } from '@/components/molecules/HtmlContent/HtmlContent'
import { List } from '@/components/organisms/List/List'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { LoadablePage } from '@/components/templates/Loadable/LoadablePage'
import { formatDate } from '@/helpers/dates/formatDate'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import type { LangProps } from '@/helpers/languages/types'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import { openExternalUrl } from '@/helpers/links/openExternalUrl'
import { appHistory } from '@/helpers/navigation/appHistory'
import { withLang } from '../../context/withLang'
import type { ContentItem } from '../../types/ContentItem'

interface DetailsProps extends LangProps<'Content', 'ContentDetails'> {
  item: ContentItem
  /** Where the event or survey is shown that it is about. */
  linkedPath?: string
}

/**
 * Swaps the plain item for its fetched form, so that this component can be rendered before there
 * are data.
 */
interface ContentDetailsProps extends Omit<DetailsProps, 'item'> {
  item: Fetched<ContentItem>
}

const Details = ({ item, linkedPath, label, languageCode }: DetailsProps) => {
  const { title, details, type, publishedDate, images, link, linkedEntity } = item
  const url = link?.url ?? ''
  // An unmet condition leaves a falsy entry in the array. The filter removes those, so the length
  // checked below counts real buttons only; with none left, the page gets false instead of an
  // empty array.
  const actions = [
    linkedPath && (
      <Button key="linked" onClick={() => appHistory.push(linkedPath)}>
        {label(linkedEntity === 'Survey' ? 'Take the survey' : 'See the event')}
      </Button>
    ),
    isExternalLink({ to: url }) && (
      <Button key="external" onClick={() => openExternalUrl(url)}>
        {label('External link')}
      </Button>
    ),
  ].filter(Boolean)
  // A fact without a value is dropped: an item of type 'Normal' without a date yields the category
  // row alone.
  const facts = [
    {
      id: 'date',
      label: label('Date'),
      value: publishedDate && formatDate(new Date(publishedDate), languageCode),
    },
    { id: 'category', label: label('Category'), value: type },
  ].filter(({ value }) => value)

  return (
    <ContentDetailsPage
      title={label('Ref: Page title')}
      header={{
        image: <StoredImage id={images?.[0]} fallback={<PlaceholderPicture />} />,
        children: (
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {decodeEntities(title)}
          </Title>
        ),
      }}
      actions={actions.length > 0 && actions}
    >
      {facts.length > 0 && (
        <Card>
          <List items={facts} />
        </Card>
      )}
      {details && (
        <Card>
          <HtmlContent>{details}</HtmlContent>
        </Card>
      )}
    </ContentDetailsPage>
  )
}

/**
 * The title is given here as well as in the inner component, since this wrapper also covers the
 * time before the item is known.
 */
const View = ({ item, ...props }: ContentDetailsProps) => (
  <LoadablePage title={props.label('Ref: Page title')} {...item}>
    {known => <Details {...props} item={known} />}
  </LoadablePage>
)

export const ContentDetails = withLang(['ContentDetails'])(View)
