/**
 * Keeps the password rules singly and joined into one pattern, whose lookaheads all begin at the
 * start.
 */
export const passwordRules = {
  min8Characters: /.{8}/,
  min1Number: /[0-9]/,
  min1Letter: /[A-Za-z]/,
  min1SpecialChar: /[#?!@$%^&*+,\-._)(='"[\]{}|~`]/,
}

/** Matches what passes every rule. */
export const strongPassword = new RegExp(
  `^${Object.values(passwordRules)
    .map(({ source }) => `(?=.*${source})`)
    .join('')}`,
)
