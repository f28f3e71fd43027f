/*
 * Lets `takeWalk` wander through each of the two carts and fails where a check of the walk does.
 * The user is signed in on the first window before the walk starts, because the second window
 * opens in the same context and shares that login.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'
import { createOrderWalk } from './support/walk/orderWalk.ts'
import { createShopWalk } from './support/walk/shopWalk.ts'
import { takeWalk } from './support/walk/takeWalk.ts'

/** `WALK_STEPS=5000 WALK_SEED=8 npm run journeys -- walk` goes further, and another way. */
const steps = Number(process.env.WALK_STEPS ?? 18)
/**
 * The same seed repeats a walk, so a failure can be looked at again.
 */
const seed = Number(process.env.WALK_SEED ?? 3)

for (const [cart, createWalk, siteId, place] of [
  ['the cart', createOrderWalk, 'rivage-campus', 'Le Ponton'],
  ['the cart of the shop', createShopWalk, 'mount-tarrin-camp', 'Mess hall'],
] as const) {
  test(`Whatever one does with ${cart}, it shows what would be ordered, and nothing is ordered twice`, async ({
    page,
    context,
    gateway,
  }) => {
    // The time grows with the walk: 18 steps have 30,000 + 18 × 6,000 = 138,000 ms.
    test.setTimeout(30_000 + steps * 6000)
    const user = await gateway.addUser({ siteId })
    const walk = createWalk(gateway, user)
    await walk.prepare?.()
    await signIn(page, user, walk.path)
    await expect(page.getByText(place).first()).toBeVisible({ timeout: 20_000 })
    await takeWalk({ context, gateway, walk, seed, steps })
    const { orders = [], shopOrders = [] } = await gateway.getUser(user)
    // Orders without `placedAt` were begun but not placed, and don't count.
    const placed = [...orders, ...shopOrders].filter(({ placedAt }) => placedAt)
    const paid = placed.filter(({ isPaid }) => isPaid).length
    console.log(`${steps} steps from seed ${seed}: ${placed.length} orders, ${paid} paid online`)
  })
}
