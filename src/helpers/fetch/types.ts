import type { GenericSchema } from 'valibot'
import type { AppAction, AppDispatch, AsyncAction } from '@/helpers/store/types'

/** Where one argument of a call goes: to several places, or to none, if only the handlers need it. */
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
}

export type ArgConfig<Args> = { [Name in keyof Args]-?: ArgumentOptions<Args> }

/** A request as it leaves. */
export interface ApiRequest {
  url: string
  method: string
  headers: Headers
  body?: string
  /** Where the user was when it was made. */
  siteId?: string
  /** As in an `ApiActionConfig`. */
  deed?: string
}

/** An answer of the network, of the cache or a canned one. */
export interface ApiResponse {
  ok: boolean
  cached?: boolean
  status: number
  statusText?: string
  headers: Pick<Headers, 'get'>
  json: () => Promise<unknown>
}

/** A canned response, which stands for the back end in a mock-data build, and speaks as it does. */
export type MockResponse = Pick<ApiResponse, 'ok' | 'status' | 'json'>

export type StatusHandler<Data, Args> = (data: Data, dispatch: AppDispatch, args: Args) => unknown

export type OtherHandler<Args> = (dispatch: AppDispatch, args: Args, data: unknown) => unknown

/** Only a good answer is checked: a refusal may bring anything. */
type StatusHandlers<Data, Args> = {
  [Status in 200 | 201 | 202]?: StatusHandler<Data, Args>
} & {
  [Status in 204 | 400 | 401 | 403 | 404 | 409 | 413 | 422]?: StatusHandler<unknown, Args>
}

/** An action that tells how far a call is: the same each time, or made of the call's arguments. */
export type CallAction<Args> = AppAction | ((args: Args) => AppAction)

/** One back-end call, described: `createApiAction` makes an action creator of it. */
export interface ApiActionConfig<Args extends object, Data> {
  argConfig: ArgConfig<Args>
  preRequest: {
    urlConstructor: (params: Record<string, unknown>) => string
    init: { method: string; headers: Record<string, string> }
  }
  /** Marks the call as running. */
  lockAction?: CallAction<Args>
  /** Ends what `lockAction` began when no handler of its own took the answer, or one failed. */
  releaseAction?: CallAction<Args>
  /** Reads a good answer, where that is not to happen at once, such as `readLongList`. */
  readAnswer?: (response: ApiResponse) => Promise<unknown>
  /** What a good answer looks like, for a call whose answer is read. */
  answer?: GenericSchema<unknown, Data>
  then: StatusHandlers<Data, Args> & { other?: OtherHandler<Args> }
  /** A status from 400 on that is a good answer, and no failure to report. */
  expectedStatus?: number
  mock?: MockResponse | ((args: Args) => MockResponse) | false
  /** The call needs a usable access token, which is refreshed first where necessary (default true). */
  withAccessToken?: boolean
  /**
   * Names what a write does where that can be done only once: after a try without an answer, a
   * refusal says `mayHaveArrived`, too.
   */
  deed?: (args: Args) => string
  /** Only the user who was there when the call was made hears of its answer (default true). */
  isPersonal?: boolean
}

interface Outcome {
  /** False when the call broke: no answer in time, or a handler that failed. */
  success?: false
  /** The line is good: it has brought an answer, but none that could be used. */
  isUnusable?: true
  /**
   * No answer says what became of a write: it may have arrived, so ask what is there before it is
   * sent again. Without this, the back end has answered for it, or has never got it.
   */
  mayHaveArrived?: true
  cached?: boolean
  responseStatus?: number
}

/**
 * What a call comes to. It never rejects: `ok` is true only for an answer between 200 and 299 that
 * can be used, and absent or false for everything else, a missing network included.
 * `responseData` is there when a handler ran.
 */
export type ApiResult<Data> = Outcome &
  ({ ok: true; responseData?: Data } | { ok?: false; responseData?: unknown })

/** The arguments may be left out only where none of them is required. */
export type ApiActionCreator<Args extends object, Data> = (
  ...args: object extends Args ? [args?: Args] : [args: Args]
) => AsyncAction<ApiResult<Data>>
