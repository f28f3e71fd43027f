import { Loader } from './Loader'

export const gallery = { title: 'Loader', states: { Turning: () => <Loader /> } }
