/** How an order gets to whoever eats it. */
export const DeliveryOptionType = {
  None: 'None',
  PickupOption: 'PickupOption',
  DecisionTreeDelivery: 'DecisionTreeDelivery',
  OpenAddressDelivery: 'OpenAddressDelivery',
  DineIn: 'DineIn',
  ScanAndGo: 'ScanAndGo',
  AiFi: 'AiFi',
} as const
export type DeliveryOptionType = (typeof DeliveryOptionType)[keyof typeof DeliveryOptionType]
