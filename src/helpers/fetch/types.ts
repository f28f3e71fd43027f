import type { AppAction, AppDispatch, AsyncAction } from '@/helpers/store/types'

/** Where one argument of a call goes; it may go to several places. */
export interface ArgumentOptions<Args> {
  /** Its name on the wire, where that differs from the argument's. */
  rename?: string
  /** Gives the value when the caller passed none. */
  defaultValue?: (args: Args) => unknown
  toQueryString?: boolean
  /** Replaces ":name" in the path, encoded. */
  toRoute?: boolean
  toBody?: boolean
  toHeaders?: boolean
  toLockAction?: boolean
  /** Handed to the handlers. They get no other argument, although their type names all. */
  toThen?: boolean
}

export type ArgConfig<Args> = { [Name in keyof Args]-?: ArgumentOptions<Args> }

/** A request as it leaves. */
export interface ApiRequest {
  url: string
  method: string
  headers: Headers
  body?: string
}

/** An answer of the network, of the cache or a canned one. */
export interface ApiResponse<Data = unknown> {
  ok: boolean
  cached?: boolean
  status: number
  statusText?: string
  headers: Pick<Headers, 'get'>
  json: () => Promise<Data>
}

/** A canned response, which stands for the back end in a mock-data build. */
export type MockResponse<Data = unknown> = Pick<ApiResponse<Data>, 'ok' | 'status' | 'json'>

export type StatusHandler<Data, Args> = (
  data: Data,
  dispatch: AppDispatch,
  thenCustomArg: Args,
) => unknown

export type OtherHandler<Args> = (
  dispatch: AppDispatch,
  thenCustomArg: Args,
  data: unknown,
) => unknown

/** One back-end call, described: `createApiAction` makes an action creator of it. */
export interface ApiActionConfig<Args extends object, Data> {
  argConfig: ArgConfig<Args>
  preRequest: {
    urlConstructor: (params: Record<string, unknown>) => string
    init: { method: string; headers: Record<string, string> }
  }
  /** Marks the call as running. */
  lockAction?: AppAction
  /** Ends what `lockAction` began when no handler of its own took the answer, or one failed. */
  releaseAction?: AppAction
  then: { [status: number]: StatusHandler<Data, Args>; other?: OtherHandler<Args> }
  /** A status from 400 on that is a good answer, and no failure to report. */
  expectedStatus?: number
  mock?: MockResponse<Data> | ((args: Args) => MockResponse<Data>) | false
  /** The call needs a usable access token, which is refreshed first where necessary (default true). */
  withAccessToken?: boolean
}

/**
 * What a call comes to. It never rejects: `ok` is true only for an answer between 200 and 299,
 * and absent or false for everything else, a missing network included.
 */
export interface ApiResult<Data, Args = object> {
  ok?: boolean
  /** False when the call broke: no answer, or a handler that failed. */
  success?: false
  cached?: boolean
  responseStatus?: number
  dispatch?: AppDispatch
  thenCustomArg?: Args
  /** Present only when a handler ran. */
  responseData?: Data
}

/** The arguments may be left out only where none of them is required. */
export type ApiActionCreator<Args extends object, Data> = (
  ...args: object extends Args ? [args?: Args] : [args: Args]
) => AsyncAction<ApiResult<Data, Args>>
