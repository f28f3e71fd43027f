const pattern = /^\w+([.-]\w+)*@\w+([.-]\w+)*(\.\w{2,3})+$/

/** Stricter than the forms of the account: reviews take only these. */
export const checkIsValidEmail = (email: string) => pattern.test(email)
