import { camp, campus, hospital } from '@/modules/Core/mockResponse/sites'
import { DeliveryOptionType } from '../types/DeliveryOptionType'
import { cafeDishes } from './cafeDishes'
import { coldDishes } from './coldDishes'
import type { Dish } from './Dish'
import { hotDishes } from './hotDishes'

const dishes = { ...hotDishes, ...coldDishes, ...cafeDishes }
export type DishName = keyof typeof dishes

export const getDish = (name: DishName): Dish => dishes[name]
export const dishNames = Object.keys(dishes)

export interface Course {
  name: string
  /** How many of the dishes there are on one day: they take turns. */
  count?: number
  dishes: [DishName, ...DishName[]]
}

interface Kitchen {
  siteId: string
  facilityId: string
  name: string
  message?: string
  /** How the food can be had; without any way it is only shown. */
  fulfillment: DeliveryOptionType[]
  isConferenceCatering?: boolean
  /** Visitors pay more at the counters. */
  hasVisitorPrices?: boolean
  meals: Record<string, (Course | { name: string; courses: Course[] })[]>
}

const { PickupOption, DineIn, ScanAndGo } = DeliveryOptionType

const soups: Course = { name: 'Soups', dishes: ['tomato-soup', 'pumpkin-soup'] }
const mains: Course = {
  name: 'Fish and meat',
  count: 3,
  dishes: ['roast-chicken', 'grilled-salmon', 'schnitzel', 'fish-and-chips'],
}
const greenMains: Course = {
  name: 'From the garden',
  count: 3,
  dishes: ['vegetable-curry', 'mushroom-risotto', 'vegetable-lasagne', 'penne-pesto'],
}
const pizzas: Course = { name: 'From the oven', dishes: ['pizza-margherita', 'pizza-salami'] }
const salads: Course = { name: 'Salads', dishes: ['greek-salad', 'caesar-salad'] }
const sweets: Course = { name: 'Something sweet', dishes: ['chocolate-cake', 'fruit-salad'] }
const breakfast: Course = { name: 'Breakfast', dishes: ['croissant', 'granola', 'fruit-salad'] }
const coffee: Course = { name: 'Coffee', dishes: ['cappuccino'] }
const sandwiches: Course = { name: 'To take along', dishes: ['cheese-sandwich', 'hummus-wrap'] }

const hotMeals = { name: 'Main dishes', courses: [greenMains, mains] }

export const kitchens: Kitchen[] = [
  {
    siteId: campus.id,
    facilityId: 'le-ponton',
    name: 'Order ahead and skip the line',
    message:
      'Order by 11:00 and your lunch is ready when you are. The terrace is open: tell us your table when you sit down, and we bring it out. If you have an allergy, the kitchen is happy to talk it through with you.',
    fulfillment: [PickupOption, DineIn],
    meals: {
      Lunch: [soups, hotMeals, pizzas, salads, sweets],
      Dinner: [soups, greenMains, pizzas],
    },
  },
  {
    siteId: campus.id,
    facilityId: 'la-verriere',
    name: 'Bowls and noodles',
    fulfillment: [PickupOption],
    meals: {
      Lunch: [{ name: 'Bowls and noodles', dishes: ['poke-bowl', 'ramen'] }, soups, salads],
    },
  },
  {
    siteId: campus.id,
    facilityId: 'cafe-des-aulnes',
    name: 'Coffee, breakfast and a snack',
    fulfillment: [PickupOption],
    meals: { Breakfast: [coffee, breakfast], Lunch: [coffee, sandwiches, sweets] },
  },
  {
    siteId: campus.id,
    facilityId: 'cafe-des-aulnes',
    name: 'The fridge by the lifts',
    fulfillment: [ScanAndGo],
    meals: {
      'All day': [
        { name: 'The fridge', dishes: ['cheese-sandwich', 'hummus-wrap', 'fruit-salad'] },
      ],
    },
  },
  {
    siteId: campus.id,
    facilityId: 'atelier-catering',
    name: 'For your meeting',
    fulfillment: [PickupOption],
    isConferenceCatering: true,
    meals: { Lunch: [sandwiches, salads, sweets] },
  },
  {
    siteId: campus.id,
    facilityId: 'le-ponton',
    name: 'At the counters today',
    fulfillment: [],
    hasVisitorPrices: true,
    meals: { Lunch: [soups, hotMeals, pizzas, salads, sweets] },
  },
  {
    siteId: campus.id,
    facilityId: 'cafe-des-aulnes',
    name: 'On the board',
    fulfillment: [],
    meals: { 'All day': [coffee, breakfast, sandwiches] },
  },
  {
    siteId: hospital.id,
    facilityId: 'saltmarsh-restaurant',
    name: 'Hot meals, day and night',
    fulfillment: [PickupOption],
    meals: { Lunch: [soups, hotMeals, sweets], Night: [soups, sandwiches] },
  },
  {
    siteId: hospital.id,
    facilityId: 'saltmarsh-restaurant',
    name: 'At the counter today',
    fulfillment: [],
    meals: { Lunch: [soups, hotMeals, salads] },
  },
  {
    siteId: camp.id,
    facilityId: 'tarrin-mess-hall',
    name: 'Crib lunches',
    message: 'Order before 20:00, and your lunch is in the crib room at 4:00.',
    fulfillment: [PickupOption],
    meals: { Lunch: [sandwiches, salads, sweets] },
  },
  {
    siteId: camp.id,
    facilityId: 'tarrin-mess-hall',
    name: 'In the mess hall',
    fulfillment: [],
    meals: { Breakfast: [coffee, breakfast], Dinner: [soups, hotMeals, sweets] },
  },
]
