/** Starts a call. */
export const getPhoneLink = (phone: string) => `tel:${phone.replaceAll(' ', '')}`
