/*
 * Pairs what the app reads, as valibot descriptions, with samples of what is sent, and makes a
 * test of each pair. A row starts with its description, and everything after that is a sample. The
 * envelope belongs to the sample: `{ sites }` wraps its list in a field, while the menus are a
 * bare list. The rows are built while the file loads, so a mock that throws stops the whole file
 * and not just one test. Two pairs of modules export the same name, hence the aliases
 * `PeopleAnswer` and `shopOrderDraft`.
 */
import type { GenericSchema } from 'valibot'
import { expect, test } from 'vitest'
import { findMisreadFields } from '@/helpers/answers/findMisreadFields'
import { listOf } from '@/helpers/answers/listOf'
import { TokenResponse } from '@/helpers/tokens/types'
import { createStay, createStays } from '@/modules/Accomodation/mockResponse/createStays'
import { StayItem, StaysAnswer } from '@/modules/Accomodation/types/StayItem'
import { campusContacts } from '@/modules/Contacts/mockResponse/contacts'
import { ContactsAnswer } from '@/modules/Contacts/types/ContactItem'
import { createCampusNews } from '@/modules/Content/mockResponse/campusNews'
import { toNewsDetails } from '@/modules/Content/mockResponse/createNews'
import { ContentAnswer, ContentListAnswer } from '@/modules/Content/types/ContentItem'
import { gettingHere } from '@/modules/ContentPage/mockResponse/contentPages'
import { ContentPageItem } from '@/modules/ContentPage/types/ContentPageItem'
import { geographies } from '@/modules/Core/mockResponse/geographies'
import {
  identityContext,
  migrationResult,
  siteCodeMatch,
} from '@/modules/Core/mockResponse/identity'
import {
  createAcknowledgements,
  legalDocuments,
  privacyPolicyContent,
} from '@/modules/Core/mockResponse/legalDocuments'
import { createNotifications } from '@/modules/Core/mockResponse/notifications'
import { picture } from '@/modules/Core/mockResponse/picture'
import { services } from '@/modules/Core/mockResponse/services'
import { sites } from '@/modules/Core/mockResponse/sites'
import { riverTheme } from '@/modules/Core/mockResponse/themes'
import { registeredUserToken } from '@/modules/Core/mockResponse/tokens'
import { userContext } from '@/modules/Core/mockResponse/userContext'
import { GeographiesResponse } from '@/modules/Core/types/GeographiesResponse'
import { IdentityContext } from '@/modules/Core/types/Identity'
import { Images } from '@/modules/Core/types/ImagePayload'
import { InAppNotification } from '@/modules/Core/types/InAppNotification'
import {
  AcknowledgementsAnswer,
  LegalDocumentContent,
  LegalDocumentsAnswer,
} from '@/modules/Core/types/LegalDocument'
import { MigrationResult } from '@/modules/Core/types/Migration'
import { SitesAnswer } from '@/modules/Core/types/Site'
import { SiteCodeMatch } from '@/modules/Core/types/SiteCodeMatch'
import { AvailableServicesAnswer } from '@/modules/Core/types/SiteService'
import { Theme } from '@/modules/Core/types/Theme'
import { UserContext } from '@/modules/Core/types/UserContext'
import { createCampusEvents } from '@/modules/Events/mockResponse/campusEvents'
import { toListedEvent } from '@/modules/Events/mockResponse/createEvent'
import { preferences } from '@/modules/Events/mockResponse/preferences'
import { EventAnswer, EventsAnswer } from '@/modules/Events/types/EventItem'
import { PreferencesAnswer } from '@/modules/Events/types/EventPreference'
import { campusFacilities } from '@/modules/Facilities/mockResponse/campusFacilities'
import { FacilitiesAnswer } from '@/modules/Facilities/types/Facility'
import { categories } from '@/modules/Faq/mockResponse/categories'
import { FaqAnswer } from '@/modules/Faq/types/FaqCategoryItem'
import { areaTypes, feedbackTypes, serviceTypes } from '@/modules/Feedback/mockResponse/lists'
import { subjectTypes } from '@/modules/Feedback/mockResponse/subjects'
import {
  AreaTypesAnswer,
  FeedbackTypesAnswer,
  ServiceTypesAnswer,
  SubjectTypesAnswer,
} from '@/modules/Feedback/types/FeedbackLists'
import { TokenAnswer } from '@/modules/Fitbit/types/TokenAnswer'
import { allergens } from '@/modules/Order/mockResponse/allergenNames'
import { createMenus } from '@/modules/Order/mockResponse/createMenus'
import {
  createPendingOrders,
  createPlacedOrders,
  orderDraft,
} from '@/modules/Order/mockResponse/orders'
import { discountTiers, pickupSpots } from '@/modules/Order/mockResponse/places'
import { DiscountTier } from '@/modules/Order/types/DiscountTier'
import { OrderAllergen } from '@/modules/Order/types/MenuAllergen'
import { OrderDraft } from '@/modules/Order/types/OrderDraft'
import { OrderMenu } from '@/modules/Order/types/OrderMenu'
import { PendingOrder } from '@/modules/Order/types/PendingOrder'
import { PickupSpot } from '@/modules/Order/types/PickupSpot'
import { PlacedOrder } from '@/modules/Order/types/PlacedOrder'
import { placeSurvey } from '@/modules/Review/mockResponse/surveys'
import { ReviewSurvey } from '@/modules/Review/types/ReviewSurvey'
import { contacts, requestTypes, templates } from '@/modules/ServiceRequest/mockResponse/choices'
import { getPlaces } from '@/modules/ServiceRequest/mockResponse/places'
import {
  createRequests,
  toDetails,
  toListEntry,
} from '@/modules/ServiceRequest/mockResponse/requests'
import { LocationsAnswer } from '@/modules/ServiceRequest/types/RequestLocation'
import { TemplatesAnswer } from '@/modules/ServiceRequest/types/RequestTemplate'
import {
  ServiceRequestAnswer,
  ServiceRequestsAnswer,
} from '@/modules/ServiceRequest/types/ServiceRequestItem'
import { RequestTypesAnswer } from '@/modules/ServiceRequest/types/ServiceRequestType'
import { ContactsAnswer as PeopleAnswer } from '@/modules/ServiceRequest/types/SiteContact'
import { createOffering } from '@/modules/Shop/mockResponse/createOffering'
import { createPickupSlots, createPickupSpots } from '@/modules/Shop/mockResponse/createPickup'
import { sampleOrders, orderDraft as shopOrderDraft } from '@/modules/Shop/mockResponse/orders'
import { OfferingAnswer } from '@/modules/Shop/types/FacilityMenu'
import { PickupSlotsAnswer, PickupSpotsAnswer } from '@/modules/Shop/types/PickupAnswers'
import { DraftAnswer } from '@/modules/Shop/types/ShopDraftOrder'
import { OrdersAnswer } from '@/modules/Shop/types/ShopOrder'
import { createCollection } from '@/modules/Stamps/mockResponse/createCollection'
import { StampCollection } from '@/modules/Stamps/types/StampCollection'
import { supplierMap } from '@/modules/Suppliers/mockResponse/supplierMap'
import { SupplierMap } from '@/modules/Suppliers/types/SupplierMap'
import { createCampusSurveys } from '@/modules/Surveys/mockResponse/campusSurveys'
import { SurveyAnswer, SurveysAnswer } from '@/modules/Surveys/types/SurveyItem'

/**
 * Made once for two rows, so that both descriptions are tried on the same news. The list goes in
 * whole as `contents`, while `toNewsDetails` makes a sample of its own from each item and one
 * picture. Two items would thus give `[ContentAnswer, first, second]`. An empty list would leave
 * the row of details with its description alone, and nothing would be read against it.
 */
const news = createCampusNews()
/**
 * The list and the details need different forms of the same events. The list gets them through
 * `toListedEvent`; the details take each event in full, with `images` set to a single picture. As
 * `images` stands after the spread, it replaces a value the event may already have. The spread
 * also makes a copy, so the event that the other row uses keeps its own fields.
 */
const events = createCampusEvents()
/**
 * Neither row takes these as they are: `toListEntry` makes the entries of the list, and
 * `toDetails` the full form of a single request. The envelopes differ as well. The list is one
 * sample under `serviceRequests`, whereas the details of each request are wrapped in a
 * `serviceRequest` of their own before they are spread into the row. Three requests would give one
 * sample for the list and three for the details.
 */
const requests = createRequests()
/**
 * Shared by the menus, the offering of the shop and its pickup times, so that all three are asked
 * for the same date, on whatever day the test runs. With the current date instead, the arguments
 * would change from one day to the next, and a failure might not come back when the test is
 * repeated.
 */
const day = '2027-01-31'

/** What the app reads, and what the back end sends. */
const answers: Record<string, [description: GenericSchema, ...samples: unknown[]]> = {
  'ways to sign in': [IdentityContext, identityContext],
  'moved accounts': [MigrationResult, migrationResult],
  'sites with a code': [SiteCodeMatch, siteCodeMatch],
  tokens: [TokenResponse, registeredUserToken],
  geographies: [GeographiesResponse, geographies],
  sites: [SitesAnswer, { sites }],
  'the user context': [UserContext, userContext],
  'services of a site': [AvailableServicesAnswer, { availableServices: services }],
  'the theme': [Theme, riverTheme],
  images: [Images, [picture]],
  notifications: [listOf(InAppNotification), createNotifications()],
  'legal documents': [LegalDocumentsAnswer, { documents: legalDocuments }],
  'the text of a legal document': [LegalDocumentContent, privacyPolicyContent],
  acknowledgements: [AcknowledgementsAnswer, { acknowledgements: createAcknowledgements() }],
  contacts: [ContactsAnswer, { siteContacts: campusContacts }],
  news: [ContentListAnswer, { contents: news }],
  'details of news': [ContentAnswer, ...news.map(item => toNewsDetails(item, [picture]))],
  'pages of a site': [ContentPageItem, gettingHere],
  events: [EventsAnswer, { events: events.map(toListedEvent) }],
  'details of events': [EventAnswer, ...events.map(event => ({ ...event, images: [picture] }))],
  'subjects of events': [PreferencesAnswer, { preferences }],
  facilities: [FacilitiesAnswer, { facilities: campusFacilities }],
  'questions and answers': [FaqAnswer, { categories }],
  'types of feedback': [FeedbackTypesAnswer, { feedbackTypes }],
  'services for feedback': [ServiceTypesAnswer, { serviceRequestTypes: serviceTypes }],
  'areas for feedback': [AreaTypesAnswer, { areaTypes }],
  'subjects of feedback': [SubjectTypesAnswer, { subjectTypes }],
  'questions of a review': [ReviewSurvey, placeSurvey],
  'service requests': [ServiceRequestsAnswer, { serviceRequests: requests.map(toListEntry) }],
  'details of service requests': [
    ServiceRequestAnswer,
    ...requests.map(request => ({ serviceRequest: toDetails(request) })),
  ],
  'places for service requests': [LocationsAnswer, getPlaces('rivage-campus')],
  'templates of service requests': [TemplatesAnswer, templates],
  'types of service requests': [RequestTypesAnswer, { serviceRequestTypes: requestTypes }],
  'people for service requests': [PeopleAnswer, { data: contacts }],
  suppliers: [SupplierMap, supplierMap],
  menus: [listOf(OrderMenu), createMenus('rivage-campus', day)],
  allergens: [listOf(OrderAllergen), allergens],
  'places to pick up food': [listOf(PickupSpot), pickupSpots],
  'discount tiers': [listOf(DiscountTier), discountTiers],
  'the price of an order': [OrderDraft, orderDraft],
  orders: [listOf(PlacedOrder), createPlacedOrders()],
  'open orders': [listOf(PendingOrder), createPendingOrders()],
  'the offering of the shop': [OfferingAnswer, createOffering('le-ponton', day)],
  'places of the shop': [PickupSpotsAnswer, createPickupSpots('le-ponton')],
  'times of the shop': [PickupSlotsAnswer, createPickupSlots('le-ponton', 'counter', day)],
  'the price of an order of the shop': [DraftAnswer, shopOrderDraft],
  'orders of the shop': [OrdersAnswer, { orders: sampleOrders }],
  surveys: [SurveysAnswer, createCampusSurveys()],
  'the questions of a survey': [SurveyAnswer, ...createCampusSurveys()],
  stays: [StaysAnswer, { stays: createStays() }],
  'the details of a stay': [StayItem, createStay()],
  'the link to the food log': [
    TokenAnswer,
    { access_token: 'a', expires_in: 1, refresh_token: 'b', user_id: 'c', scope: 'profile' },
  ],
  'the card of stamps': [StampCollection, createCollection(7)],
}

// `Object.entries` turns each row into a pair of its name and its tuple, and each pair becomes a
// separate test, so one misread answer doesn't hide the others. `%s` takes the name, as in "tokens
// are read as they are sent", which is why the keys are worded as the subject of that sentence.
// Unlike `test.each`, `test.for` hands over the pair as one argument without spreading it; the
// callback therefore destructures it and skips the name it has no use for.
test.for(Object.entries(answers))('%s are read as they are sent', ([, answer]) => {
  // The spread passes the description first and then all samples of the row, however many there
  // are. Parsing alone would not be enough: a valibot `fallback` replaces a value it can't read
  // and reports no issue. If `required` of a survey question came as the text "yes", for instance,
  // the survey would still be parsed, with `required` as false. The comparison is with an empty
  // list rather than a count, so that a failing test prints what was found.
  expect(findMisreadFields(...answer)).toEqual([])
})
