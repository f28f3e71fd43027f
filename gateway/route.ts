import type { apis } from './apis.ts'
import type { Fields, Shape } from './shape.ts'
import type { User } from './users.ts'
import type { World } from './world.ts'

type None = Record<never, never>

type Parameters<Name> = Name extends `${string}/:${infer Parameter}/${infer Rest}`
  ? { [Key in Parameter]: string } & Parameters<`/${Rest}`>
  : Name extends `${string}/:${infer Parameter}`
    ? { [Key in Parameter]: string }
    : None

interface Call<Name, Token, Query, Body, Headers> {
  world: World
  /** Whose access token the call has; without `token`, it may have none. */
  user: Token extends true ? User : User | undefined
  /** The values of ":name" in the path. */
  path: Parameters<Name>
  query: Fields<Query>
  body: Fields<Body>
  headers: Fields<Headers>
  url: URL
  /** The calling page's. */
  origin: string
}

interface Rules<Token = boolean, Query = Shape, Body = Shape, Headers = Shape> {
  /** The main API, unless it says otherwise. */
  api?: keyof typeof apis
  /** The call belongs to a user: it needs a valid access token. */
  token?: Token
  query?: Query
  body?: Body
  /** Those that not every call has. */
  headers?: Headers
  /** The body is a form instead of JSON. */
  isForm?: true
  /** The call leaves the subscription key out of its headers. */
  withoutKey?: true
}

export interface Route extends Rules {
  /** Method and path: "GET /v3/legaldocuments/:id". */
  call: string
  answer(call: Call<string, boolean, Shape, Shape, Shape>): unknown
}

/** One call of the back end: its name, what it takes, and what it answers. */
export const route = <
  const Name extends string,
  Token extends boolean = false,
  Query extends Shape = None,
  Body extends Shape = None,
  Headers extends Shape = None,
>(
  call: Name,
  rules: Rules<Token, Query, Body, Headers> & {
    answer(call: Call<Name, Token, Query, Body, Headers>): unknown
  },
): Route => ({ call, ...rules })
