import type { ReactNode } from 'react'
import { TitledPage } from '../TitledPage/TitledPage'
import { type Fetched, Loadable } from './Loadable'

interface LoadablePageProps<Data> extends Fetched<Data> {
  title: ReactNode
  children: (data: Data) => ReactNode
}

/** For a page that is all about one thing: until that is there, only its title is. */
export const LoadablePage = <Data,>({ title, children, ...fetched }: LoadablePageProps<Data>) =>
  fetched.data ? (
    children(fetched.data)
  ) : (
    <TitledPage title={title} withNavBar={false}>
      <Loadable {...fetched}>{children}</Loadable>
    </TitledPage>
  )
