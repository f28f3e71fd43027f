import { useLocationProperty } from 'wouter/use-browser-location'

const getAddress = () => window.location.href

/** The address of the page, whose path, query and fragment may change. */
export const usePageAddress = () => useLocationProperty(getAddress)
