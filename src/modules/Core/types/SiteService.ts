export interface SetupOption {
  name?: string | null
  /** Always a text: "true", "false", a name, an address, a list. */
  value?: string | null
  code?: string | null
  isServiceType?: boolean
  isServicePointer?: boolean
}

export interface ServiceNavigation {
  /** A drawing that replaces the icon of the service type. */
  imageId?: string | null
  imageName?: string | null
  name: string
  isEnabled: boolean
  orderIndex: number
}

/** A service that the active site offers. */
export interface SiteService {
  id: string
  /** The service type. */
  name: string
  setupOptions?: SetupOption[]
  navigation: ServiceNavigation
  contentPageId?: string | null
}
