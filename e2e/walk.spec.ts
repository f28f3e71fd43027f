import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'
import { createOrderWalk } from './support/walk/orderWalk.ts'
import { takeWalk } from './support/walk/takeWalk.ts'

/** `WALK_STEPS=5000 WALK_SEED=3 npm run journeys -- walk` goes further, and another way. */
const steps = Number(process.env.WALK_STEPS ?? 24)
const seed = Number(process.env.WALK_SEED ?? 1)

test('Whatever one does with a cart, it shows what would be ordered, and nothing is ordered twice', async ({
  page,
  context,
  gateway,
}) => {
  test.setTimeout(30_000 + steps * 3000)
  const user = await gateway.addUser()
  await signIn(page, user, '/order')
  await expect(page.getByRole('link', { name: 'Le Ponton' })).toBeVisible()
  await takeWalk({ context, gateway, walk: createOrderWalk(gateway, user), seed, steps })
  const { orders = [] } = await gateway.getUser(user)
  const placed = orders.filter(({ status }) => status === 'Submitted')
  console.log(`${steps} steps from seed ${seed}: ${placed.length} orders`)
})
