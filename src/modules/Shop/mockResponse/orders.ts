/** What was ordered before, the latest first. */
export const sampleOrders = [
  {
    orderId: 61_207,
    status: 'Submitted',
    facilityName: 'Mess hall',
    pickupDate: '2026-12-18T12:30:00',
    orderItems: [
      { name: 'Grilled salmon, dill and cucumber', quantity: 1, price: 11.5 },
      { name: 'Coffee', quantity: 2, price: 1.9, consumerPrice: 1.9 },
    ],
    delivery: null,
    tax: 1.39,
    taxArray: [{ label: 'VAT 10 %', applicableOn: 13.91, amount: 1.39 }],
    totalAmount: 15.3,
  },
  {
    orderId: 61_044,
    status: 'Picked up',
    facilityName: 'Kiosk',
    pickupDate: '2026-12-11T12:00:00',
    orderItems: [{ name: 'Miso ramen', quantity: 1, price: 9.2 }],
    delivery: null,
    tax: 0.84,
    taxArray: null,
    totalAmount: 9.2,
  },
]

/**
 * The amounts have to agree with each other: 10 % of 11.27 is 1.13 when rounded, and both together
 * make the total of 12.40, so tax is included and not added on top. The orderId is the one that
 * getSubmissionStatus answers with.
 */
export const orderDraft = {
  orderId: 61_300,
  subtotal: 12.4,
  tax: 1.13,
  total: 12.4,
  discount: 0,
  gst: 0,
  rewardPoints: 0,
  delivery: 0,
  taxArray: [{ label: 'VAT 10 %', applicableOn: 11.27, amount: 1.13 }],
}
