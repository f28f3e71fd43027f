/** What somebody types to register. */
export interface NewUser {
  email: string
  firstName: string
  lastName: string
  password: string
}
