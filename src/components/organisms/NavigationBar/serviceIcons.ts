import { CoffeeIcon } from '@/components/atoms/Icons/CoffeeIcon'
import { ContentIcon } from '@/components/atoms/Icons/ContentIcon'
import { ContentPageIcon } from '@/components/atoms/Icons/ContentPageIcon'
import type { IconComponent } from '@/components/atoms/Icons/createIcon'
import { EventIcon } from '@/components/atoms/Icons/EventIcon'
import { FacilitiesIcon } from '@/components/atoms/Icons/FacilitiesIcon'
import { FaqIcon } from '@/components/atoms/Icons/FaqIcon'
import { FeedbackIcon } from '@/components/atoms/Icons/FeedbackIcon'
import { FitbitIcon } from '@/components/atoms/Icons/FitbitIcon'
import { FoodMenuIcon } from '@/components/atoms/Icons/FoodMenuIcon'
import { LocationIcon } from '@/components/atoms/Icons/LocationIcon'
import { OccupancyIcon } from '@/components/atoms/Icons/OccupancyIcon'
import { OrdersIcon } from '@/components/atoms/Icons/OrdersIcon'
import { PhoneIcon } from '@/components/atoms/Icons/PhoneIcon'
import { ServiceRequestIcon } from '@/components/atoms/Icons/ServiceRequestIcon'
import { SpeechBubbleIcon } from '@/components/atoms/Icons/SpeechBubbleIcon'
import { StaysIcon } from '@/components/atoms/Icons/StaysIcon'
import { StoreIcon } from '@/components/atoms/Icons/StoreIcon'
import { SuppliersIcon } from '@/components/atoms/Icons/SuppliersIcon'
import { SurveyIcon } from '@/components/atoms/Icons/SurveyIcon'
import { UserIcon } from '@/components/atoms/Icons/UserIcon'
import { UserIdentificationIcon } from '@/components/atoms/Icons/UserIdentificationIcon'
import type { ServiceIconName } from '@/helpers/modules/serviceTypes'

/** The drawings that the platform only knows by name. */
export const serviceIcons: Record<ServiceIconName, IconComponent> = {
  CoffeeIcon,
  ContentIcon,
  ContentPageIcon,
  EventIcon,
  FacilitiesIcon,
  FaqIcon,
  FeedbackIcon,
  FitbitIcon,
  FoodMenuIcon,
  LocationIcon,
  OccupancyIcon,
  OrdersIcon,
  PhoneIcon,
  ServiceRequestIcon,
  SpeechBubbleIcon,
  StaysIcon,
  StoreIcon,
  SuppliersIcon,
  SurveyIcon,
  UserIcon,
  UserIdentificationIcon,
}
