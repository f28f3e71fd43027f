import { getOwn } from '@/helpers/records/getOwn'

interface Purpose {
  title: 'Stamps' | 'Order history' | 'Register'
  reason?: 'to earn points' | 'to see order history' | 'to place an order'
}

const purposes: Record<string, Purpose> = {
  '/stamps': { title: 'Stamps', reason: 'to earn points' },
  '/order/history': { title: 'Order history', reason: 'to see order history' },
  '/order/cart': { title: 'Register', reason: 'to place an order' },
}

/** Why a guest needs an account, by the page that has led to the registration. */
export const getGuestPurpose = (path: string): Purpose =>
  getOwn(purposes, path) ?? { title: 'Register' }
