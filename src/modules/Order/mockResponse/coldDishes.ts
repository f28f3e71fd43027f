import type { Dish } from './Dish'
import { bowlBase, bowlExtras, saladToppings } from './options'

/** By the names of their pictures. */
export const coldDishes = {
  'greek-salad': {
    name: 'Greek salad',
    description: 'Ripe tomatoes, cucumber, Kalamata olives and a thick slice of feta.',
    ingredients: 'Tomatoes, cucumber, feta, olives, red onion, oregano, olive oil, wine vinegar',
    price: 6.8,
    grams: 320,
    nutrition: [26, 10.4, 11, 8, 12, 1.3],
    allergens: ['Milk', 'Sulphites'],
    without: ['Nuts'],
    diet: 'vegetarian',
    co2: 690,
    options: [saladToppings],
  },
  'caesar-salad': {
    name: 'Caesar salad',
    description: 'Crisp romaine, parmesan, croutons, and a dressing with a hint of anchovy.',
    ingredients: 'Romaine, parmesan, bread (wheat), eggs, anchovies, mustard, rapeseed oil, lemon',
    price: 7.2,
    grams: 300,
    nutrition: [28, 7.3, 18, 4, 14, 1.4],
    allergens: ['Gluten', 'Milk', 'Eggs', 'Fish', 'Mustard'],
    co2: 830,
    options: [saladToppings],
  },
  'poke-bowl': {
    name: 'Salmon poke bowl',
    description: 'Marinated salmon, mango, cucumber and pickled radish. You choose what is below.',
    ingredients: 'Salmon, mango, cucumber, radish, soy sauce (soya, wheat), sesame, rice vinegar',
    price: 10.9,
    grams: 420,
    nutrition: [17, 2.9, 21, 15, 27, 1.7],
    allergens: ['Fish', 'Soybean', 'Gluten', 'Sesame'],
    without: ['Crustaceans'],
    isMindful: true,
    co2: 1180,
    options: [bowlBase, bowlExtras],
  },
  ramen: {
    name: 'Miso ramen',
    description: 'Long-simmered broth, wheat noodles, spring onion, and an egg that still runs.',
    ingredients: 'Noodles (wheat), miso (soya), eggs, mushrooms, spring onion, sesame oil, seaweed',
    price: 9.9,
    grams: 480,
    nutrition: [16, 3.4, 68, 6, 25, 2.6],
    allergens: ['Gluten', 'Soybean', 'Eggs', 'Sesame'],
    diet: 'vegetarian',
    co2: 760,
  },
} satisfies Record<string, Dish>
