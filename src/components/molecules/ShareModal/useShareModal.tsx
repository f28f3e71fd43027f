import { useState } from 'react'
import { useToggle } from '@/components/hooks/useToggle'
import { device } from '@/helpers/device/device'
import { settings } from '@/helpers/settings/settings'
import { ShareModal, type ShareModalProps } from './ShareModal'

/** Gives a page the function that shares one of its things, and the dialog for it, to be placed. */
export const useShareModal = ({ label }: Pick<ShareModalProps, 'label'>) => {
  const { state: isOpen, toggleOn, toggleOff } = useToggle()
  const [link, setLink] = useState({ title: '', url: window.location.href })

  const triggerShareModal = (title: string, path: string) => {
    const host = device.platform === 'web' ? window.location.origin : settings.HOST
    const shared = { title, url: host + path }
    setLink(shared)
    if (!device.share) return toggleOn()
    // Giving up in the phone's own sheet is no failure.
    device.share(shared).catch(() => {})
  }

  return {
    triggerShareModal,
    shareOptionsModal: <ShareModal {...link} isOpen={isOpen} onDismiss={toggleOff} label={label} />,
  }
}
