import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'

interface MenuTitleProps {
  name: string
  price: string
  /** What the price was before a promotion. */
  fullPrice?: string
}

/** What a dish is called, and what it costs. */
export const MenuTitle = ({ name, price, fullPrice }: MenuTitleProps) => (
  <>
    <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
      {name}
    </Title>
    {price && (
      <Title tag={TitleTag.SPAN} size={TitleSize.HEADLINEXS}>
        {price} {fullPrice && <s className="bodyMDefault">{fullPrice}</s>}
      </Title>
    )}
  </>
)
