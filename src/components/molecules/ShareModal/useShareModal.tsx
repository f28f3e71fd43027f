import { useCallback, useState } from 'react'
import { useToggle } from '@/components/hooks/useToggle'
import { device } from '@/helpers/device/device'
import { getPublicUrl } from '@/helpers/links/getPublicUrl'
import { ShareModal, type ShareModalProps } from './ShareModal'

/** Gives a page the function that shares one of its things, and the dialog for it, to be placed. */
export const useShareModal = ({ label }: Pick<ShareModalProps, 'label'>) => {
  const { state: isOpen, toggleOn, toggleOff } = useToggle()
  const [link, setLink] = useState({ title: '', url: window.location.href })

  const triggerShareModal = useCallback(
    (title: string, path: string) => {
      const shared = { title, url: getPublicUrl(path) }
      setLink(shared)
      if (!device.share) return toggleOn()
      // Giving up in the phone's own sheet is no failure.
      device.share(shared).catch(() => {})
    },
    [toggleOn],
  )

  return {
    triggerShareModal,
    shareOptionsModal: <ShareModal {...link} isOpen={isOpen} onDismiss={toggleOff} label={label} />,
  }
}
