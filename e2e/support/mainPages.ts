/** Of every module that the campus has. */
export const campusPages = [
  ...['/home', '/services', '/notifications', '/account', '/faq', '/surveys', '/stamps'],
  ...['/order', '/order/history', '/order/cart', '/feedback', '/review', '/events', '/content'],
  ...['/service_request/tutorials', '/service_request', '/facilities', '/contacts', '/suppliers'],
  ...['/occupancy', '/accomodation', '/sites', '/fitbit', '/my_bus'],
]

/** What only the camp has. */
export const campPages = ['/shop/products', '/shop/cart', '/shop/orders']
