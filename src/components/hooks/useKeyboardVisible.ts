import { useEffect, useState } from 'react'
import { device } from '@/helpers/device/device'

/** Whether the phone's own keyboard covers a part of the page. */
export const useKeyboardVisible = () => {
  const [isVisible, setIsVisible] = useState(false)
  useEffect(() => device.onKeyboardChange(setIsVisible), [])
  return isVisible
}
