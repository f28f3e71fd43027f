/*
 * Describes which kitchens each sample site has and which courses they serve at which meal.
 * Courses name their dishes by key, and the keys are checked against the merged dish collections,
 * so a misspelt dish doesn't compile. createMenus walks the kitchens and picks the dishes of the
 * day, while toProduct fetches their recipes through getDish. The order of both the dishes and the
 * kitchens matters, as ids are derived from it.
 */
import { camp, campus, hospital } from '@/modules/Core/mockResponse/sites'
import { facilityIds } from '@/modules/Facilities/mockResponse/facilityIds'
import { cafeDishes } from './cafeDishes'
import { coldDishes } from './coldDishes'
import type { Dish } from './Dish'
import { hotDishes } from './hotDishes'

/**
 * On a key that occurs twice the later collection would win, while the dish kept its earlier
 * position.
 */
const dishes = { ...hotDishes, ...coldDishes, ...cafeDishes }
export type DishName = keyof typeof dishes

/**
 * Widens the exact type of the entry to Dish, so that optional fields such as large can be read on
 * any of them.
 */
export const getDish = (name: DishName): Dish => dishes[name]
/**
 * In the order of the merge above. toProduct makes the product id from the position, so a dish
 * inserted in the middle renumbers those after it.
 */
export const dishNames = Object.keys(dishes)

export interface Course {
  name: string
  /** How many of the dishes there are on one day: they take turns. */
  count?: number
  /**
   * At least one dish is required by the type, which gives the rotation in createMenus a first
   * dish to fall back on.
   */
  dishes: [DishName, ...DishName[]]
}

/**
 * One menu of a facility. A facility can have several, such as one to order from and one that is
 * only shown.
 */
interface Kitchen {
  siteId: string
  facilityId: string
  name: string
  /** The dish whose picture stands for the menu. */
  picture: DishName
  message?: string
  /** How the food can be had; without any way it is only shown. */
  fulfillment: ('PickupOption' | 'DineIn' | 'ScanAndGo')[]
  isConferenceCatering?: boolean
  /** Visitors pay more at the counters. */
  hasVisitorPrices?: boolean
  /**
   * The key is the name of the day part. An entry is either a course with dishes or a named group
   * of courses; createMenus tells them apart by the presence of "courses", so a plain course must
   * not have that property.
   */
  meals: Record<string, (Course | { name: string; courses: Course[] })[]>
}

/**
 * Without a count both soups are there daily, and only their order changes from day to day.
 */
const soups: Course = { name: 'Soups', dishes: ['tomato-soup', 'pumpkin-soup'] }
/**
 * Three of five, starting at the day number modulo 5. Day 19398 leaves 3, so it serves schnitzel,
 * fish and chips, and roast chicken; the next day starts at fish and chips.
 */
const mains: Course = {
  name: 'Fish and meat',
  count: 3,
  dishes: ['roast-chicken', 'grilled-salmon', 'burger', 'schnitzel', 'fish-and-chips'],
}
const greenMains: Course = {
  name: 'From the garden',
  count: 3,
  dishes: [
    'vegetable-curry',
    'mushroom-risotto',
    'spaghetti-tomato',
    'vegetable-lasagne',
    'penne-pesto',
  ],
}
const pizzas: Course = { name: 'From the oven', dishes: ['pizza-margherita', 'pizza-salami'] }
const noodles: Course = { name: 'Bowls and noodles', dishes: ['poke-bowl', 'ramen'] }
const salads: Course = { name: 'Salads', dishes: ['greek-salad', 'caesar-salad'] }
/**
 * Three of four, so one is missing each day: day 19398 leaves 2 and starts at the cheesecake,
 * which leaves out the fruit salad.
 */
const sweets: Course = {
  name: 'Something sweet',
  count: 3,
  dishes: ['chocolate-cake', 'fruit-salad', 'cheesecake', 'apple-tart'],
}
const breakfast: Course = { name: 'Breakfast', dishes: ['croissant', 'granola', 'pancakes'] }
const coffee: Course = {
  name: 'Coffee and tea',
  dishes: ['cappuccino', 'latte-macchiato', 'espresso', 'tea'],
}
const cold: Course = { name: 'Cold drinks', dishes: ['orange-juice', 'berry-smoothie', 'lemonade'] }
const sandwiches: Course = { name: 'To take along', dishes: ['club-sandwich', 'falafel-wrap'] }

/**
 * A group: it becomes one section with two sub-sections and no items of its own.
 */
const hotMeals = { name: 'Main dishes', courses: [greenMains, mains] }

/**
 * The position of a kitchen is part of its menu ids. Add new ones at the end, as an insertion or a
 * new order would change the ids of the menus that follow.
 */
export const kitchens: Kitchen[] = [
  {
    siteId: campus.id,
    facilityId: facilityIds.ponton,
    name: 'Order ahead and skip the line',
    picture: 'grilled-salmon',
    message: 'Order by 11:00, and your lunch is ready when you are.',
    fulfillment: ['PickupOption', 'DineIn'],
    meals: {
      Lunch: [soups, hotMeals, pizzas, salads, sweets],
      Dinner: [soups, greenMains, pizzas],
    },
  },
  {
    siteId: campus.id,
    facilityId: facilityIds.verriere,
    name: 'Bowls and noodles',
    picture: 'poke-bowl',
    fulfillment: ['PickupOption'],
    meals: {
      Lunch: [noodles, soups, salads],
    },
  },
  {
    siteId: campus.id,
    facilityId: facilityIds.coffeeBar,
    name: 'Coffee, breakfast and a snack',
    picture: 'croissant',
    fulfillment: ['PickupOption'],
    meals: { Breakfast: [coffee, breakfast, cold], Lunch: [sandwiches, coffee, cold, sweets] },
  },
  {
    siteId: campus.id,
    facilityId: facilityIds.coffeeBar,
    name: 'The fridge by the lifts',
    picture: 'club-sandwich',
    fulfillment: ['ScanAndGo'],
    meals: {
      'All day': [
        {
          name: 'The fridge',
          dishes: ['club-sandwich', 'falafel-wrap', 'fruit-salad', 'orange-juice', 'lemonade'],
        },
      ],
    },
  },
  {
    siteId: campus.id,
    facilityId: facilityIds.catering,
    name: 'For your meeting',
    picture: 'falafel-wrap',
    fulfillment: ['PickupOption'],
    isConferenceCatering: true,
    meals: { Lunch: [sandwiches, salads, sweets] },
  },
  {
    siteId: campus.id,
    facilityId: facilityIds.ponton,
    name: 'At the counters today',
    picture: 'mushroom-risotto',
    fulfillment: [],
    hasVisitorPrices: true,
    meals: { Lunch: [soups, hotMeals, pizzas, salads, sweets] },
  },
  {
    siteId: campus.id,
    facilityId: facilityIds.coffeeBar,
    name: 'On the board',
    picture: 'cappuccino',
    fulfillment: [],
    meals: { 'All day': [coffee, breakfast, sandwiches, cold] },
  },
  {
    siteId: hospital.id,
    facilityId: facilityIds.staffRestaurant,
    name: 'Hot meals, day and night',
    picture: 'vegetable-lasagne',
    fulfillment: ['PickupOption'],
    meals: { Lunch: [soups, hotMeals, sweets], Night: [soups, sandwiches] },
  },
  {
    siteId: hospital.id,
    facilityId: facilityIds.staffRestaurant,
    name: 'At the counter today',
    picture: 'roast-chicken',
    fulfillment: [],
    meals: { Lunch: [soups, hotMeals, salads] },
  },
  {
    siteId: camp.id,
    facilityId: facilityIds.messHall,
    name: 'Crib lunches',
    picture: 'club-sandwich',
    message: 'Order before 20:00, and your lunch is in the crib room at 4:00.',
    fulfillment: ['PickupOption'],
    meals: { Lunch: [soups, sandwiches, salads, sweets], Dinner: [soups, greenMains] },
  },
  {
    siteId: camp.id,
    facilityId: facilityIds.messHall,
    name: 'In the mess hall',
    picture: 'burger',
    fulfillment: [],
    meals: { Breakfast: [coffee, breakfast], Dinner: [soups, hotMeals, sweets] },
  },
  {
    siteId: camp.id,
    facilityId: facilityIds.kiosk,
    name: 'Bowls and coffee',
    picture: 'poke-bowl',
    fulfillment: ['PickupOption'],
    meals: { Lunch: [noodles, salads, sweets] },
  },
]
