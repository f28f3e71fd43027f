/** Whether a link starts a mail, a call or a message. */
export const isContactLink = (to: string) => /^(mailto|tel|sms):/i.test(to)
