/*
 * Shows one dish on a page of its own, with its picture, name and price in the header and the
 * description below. It loads nothing: the caller must already have found the dish, and withLang
 * adds the texts.
 */
import { DishPicture } from '@/components/atoms/Pictures/DishPicture'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import type { LangProps } from '@/helpers/languages/types'
import type { FacilityMenuItem } from '@/modules/Shop/types/FacilityMenu'
import { withLang } from '../../context/withLang'

interface MenusProductDetailsProps extends LangProps<'Menus', 'ProductDetails'> {
  item: FacilityMenuItem
}

/**
 * The price is printed as the ready text that came with the dish, without any formatting here. It
 * is a span, so that the name alone is the heading for the dish.
 */
const View = ({ item, label }: MenusProductDetailsProps) => (
  <ContentDetailsPage
    title={label('Ref: Page title')}
    header={{
      image: <DishPicture address={item.detailImageUrl} />,
      isImageLarge: true,
      children: (
        <>
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {item.name}
          </Title>
          <Title tag={TitleTag.SPAN} size={TitleSize.HEADLINEXS}>
            {item.priceInText}
          </Title>
        </>
      ),
    }}
  >
    <p className="bodyMDefault">{item.description}</p>
  </ContentDetailsPage>
)

export const MenusProductDetails = withLang(['ProductDetails'])(View)
