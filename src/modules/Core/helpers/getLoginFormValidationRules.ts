interface LoginForm {
  email: string
  /** Absent while it is not asked for. */
  password?: string
}

export const getLoginFormValidationRules = ({ email, password }: LoginForm) => ({
  Email: () => email !== '',
  Password: () => password !== '',
})
