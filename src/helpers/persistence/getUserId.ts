import type { RootState } from '@/helpers/store/types'

/** The owner of what is kept on the device; absent while nobody's name is known. */
export const getUserId = ({ Core }: RootState) => Core.user.username?.toLowerCase()
