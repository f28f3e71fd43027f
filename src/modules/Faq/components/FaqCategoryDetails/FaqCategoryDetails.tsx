/*
 * Shows one category with its questions. `View` looks the category up by id in the loaded list and
 * hands it to `Category`, which renders a `Question` for each entry. An id that is not in the list
 * leads back to the module's first page.
 */
import { Redirect } from 'wouter'
import { Card } from '@/components/atoms/Card/Card'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Accordion } from '@/components/molecules/Accordion/Accordion'
import { Layout } from '@/components/templates/Layout/Layout'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { modulePath } from '../../config'
import { withLang } from '../../context/withLang'
import type { FaqCategoryItem, FaqQuestionItem } from '../../types/FaqCategoryItem'
import styles from './FaqCategoryDetails.module.css'

interface FaqCategoryDetailsProps {
  id: number
  categories: Fetched<FaqCategoryItem[]>
}

/**
 * Each question is an accordion with a single section, so opening one leaves the others as they
 * are. `isExpanded` only decides how it starts.
 */
const Question = ({ faqQuestionId, question, answer, isExpanded }: FaqQuestionItem) => {
  const id = String(faqQuestionId)
  const content = <p className={styles.answer}>{answer}</p>
  return (
    <Card className="mb-M">
      <Accordion
        sections={[{ id, title: question, content }]}
        defaultOpenedSections={isExpanded ? [id] : []}
        titleCustomClass="bodyMBold"
      />
    </Card>
  )
}

const Category = ({ name, questions }: FaqCategoryItem) => (
  <Layout
    mainWidth={MainWidth.WIDE}
    topContent={
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
        {name}
      </Title>
    }
  >
    {questions.map(question => (
      <Question key={question.faqQuestionId} {...question} />
    ))}
  </Layout>
)

const View = ({
  id,
  categories,
  label,
}: FaqCategoryDetailsProps & LangProps<'Faq', 'FaqCategoryDetails'>) => (
  <TitledPage title={label('Ref: Page title')} withNavBar={false}>
    <Loadable {...categories}>
      {list => {
        // Compares numbers strictly. An `id` of `NaN`, which `Number('abc')` gives, equals nothing
        // and so ends in the redirect too.
        const category = list.find(({ faqCategoryId }) => faqCategoryId === id)
        // `replace` overwrites the history entry; otherwise going back would return to the unknown
        // id and redirect once more.
        return category ? <Category {...category} /> : <Redirect to={modulePath} replace />
      }}
    </Loadable>
  </TitledPage>
)

export const FaqCategoryDetails = withLang(['FaqCategoryDetails'])(View)
