/** What a page hands to the choice of a site. */
export interface SiteChoiceState {
  /** Where the user goes on; home when it is absent. */
  onSwitchSitePath?: string
}
