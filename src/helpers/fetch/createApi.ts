type Method = 'GET' | 'POST' | 'PUT' | 'DELETE'

const takesBody = (method: Method) => method === 'POST' || method === 'PUT'

/** Binds the calls of one API to its address and headers. */
export const createApi =
  (baseUrl: string, { headers }: { headers: Record<string, string> }) =>
  (
    method: Method,
    path: string,
    contentType = takesBody(method) ? 'application/json' : undefined,
  ) => ({
    urlConstructor: () => baseUrl + path,
    init: {
      method,
      headers: contentType ? { ...headers, 'Content-Type': contentType } : headers,
    },
  })
