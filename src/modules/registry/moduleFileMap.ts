import type { ComponentType, PropsWithChildren } from 'react'
import { byPathOnDemand } from './byPath'

/** The root components. A module that is not there yet is simply absent. */
export const moduleFileMap = byPathOnDemand(
  import.meta.glob<{ default: ComponentType<PropsWithChildren> }>([
    '../Accomodation/containers/Accomodation.tsx',
    '../Contacts/containers/Contacts.tsx',
    '../Content/containers/Content.tsx',
    '../ContentPage/containers/ContentPage.tsx',
    '../Core/containers/Account.tsx',
    '../Core/containers/Legal.tsx',
    '../Events/containers/Events.tsx',
    '../Facilities/containers/Facilities.tsx',
    '../Faq/containers/Faq.tsx',
    '../Feedback/containers/Feedback.tsx',
    '../Fitbit/containers/Fitbit.tsx',
    '../Menus/containers/Menus.tsx',
    '../Occupancy/containers/Occupancy.tsx',
    '../Order/containers/Order.tsx',
    '../Orders/containers/Orders.tsx',
    '../Review/containers/Review.tsx',
    '../ServiceRequest/containers/ServiceRequest.tsx',
    '../Shop/containers/Shop.tsx',
    '../Sites/containers/Sites.tsx',
    '../Stamps/containers/Stamps.tsx',
    '../Suppliers/containers/Suppliers.tsx',
    '../Surveys/containers/Surveys.tsx',
    '../ZaDav/containers/ZaDav.tsx',
  ]),
)
