import { Card } from '@/components/atoms/Card/Card'
import { Link } from '@/components/atoms/Link/Link'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { getNavServices } from '@/components/organisms/NavigationBar/getNavServices'
import { getServiceLabel } from '@/components/organisms/NavigationBar/getServiceLabel'
import { getServicePath } from '@/components/organisms/NavigationBar/getServicePath'
import { CaptionType } from '@/components/organisms/TitleBar/CaptionType'
import { DefaultPage } from '@/components/templates/DefaultPage/DefaultPage'
import { Layout } from '@/components/templates/Layout/Layout'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { Site } from '../../types/Site'
import type { SiteService } from '../../types/SiteService'

interface HomePageProps {
  site: Site
  services: SiteService[]
}

const View = ({ site, services, label }: HomePageProps & LangProps<'Core', 'HomePage'>) => (
  <DefaultPage titleBar={{ captionType: CaptionType.DISPLAY_CURRENT_SITE }}>
    <Layout>
      <Card title={{ tag: TitleTag.H1, size: TitleSize.HEADLINEXS, children: site.name }}>
        <ul id="widgets">
          {getNavServices(services).map(service => (
            <li key={service.id}>
              <Link to={getServicePath(service)}>{getServiceLabel(service, label)}</Link>
            </li>
          ))}
        </ul>
      </Card>
    </Layout>
  </DefaultPage>
)

export const HomePage = withLang(['HomePage'])(View)
