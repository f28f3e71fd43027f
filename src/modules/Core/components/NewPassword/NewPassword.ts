export interface NewPassword {
  password: string
  /** The same, typed once more. */
  confirmPassword: string
}
