/*
 * Shows a site's occupancy report in a frame, or a message with a way home where there is none.
 * The address decides: an external link leaves the page to the frame, and anything else goes to
 * Loadable, which deals with waiting and failure before the message is drawn.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { OccupancyIcon } from '@/components/atoms/Icons/OccupancyIcon'
import { InfoMessage } from '@/components/atoms/InfoMessage/InfoMessage'
import { Layout } from '@/components/templates/Layout/Layout'
import { LayoutBehaviorType } from '@/components/templates/Layout/LayoutBehaviorType'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { PageWithIframe } from '@/components/templates/PageWithIframe/PageWithIframe'
import type { LangProps } from '@/helpers/languages/types'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import { appHistory } from '@/helpers/navigation/appHistory'
import { withLang } from '../../context/withLang'

interface OccupancyPreviewProps {
  /** The address of a page of somebody else; empty where the site has none. */
  report: Fetched<string>
}

/**
 * An empty address is a finished answer, not a lack of one: Loadable then draws its children, the
 * message that the report is missing. The same goes for an address that isn't an external link,
 * such as one that starts with "javascript:". While data is null or undefined, the frame gets
 * undefined as its address.
 */
const View = ({
  report,
  label,
}: OccupancyPreviewProps & LangProps<'Occupancy', 'OccupancyPreview'>) => (
  <PageWithIframe
    title={label('Ref: Page title')}
    hideBackButton
    iFrameUrl={report.data ?? undefined}
  >
    {!isExternalLink({ to: report.data }) && (
      <Loadable {...report}>
        {() => (
          <Layout layoutBehaviorType={LayoutBehaviorType.SuccessPage}>
            <InfoMessage
              icon={<OccupancyIcon className="service_icon" />}
              title={label('Ref: Missing Occupancy')}
              button={
                <Button look={ButtonLook.SECONDARY} onClick={() => appHistory.push('/')}>
                  {label('Ref: Go to home page')}
                </Button>
              }
            />
          </Layout>
        )}
      </Loadable>
    )}
  </PageWithIframe>
)

/** Where at the site it is quiet, and where it is full. */
export const OccupancyPreview = withLang(['OccupancyPreview'])(View)
