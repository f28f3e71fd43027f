/** Whether only this device knows the request: the back end doesn't list it yet. */
export const isLocal = ({ id }: { id: string }) => id.includes('LOCAL-')
