interface Named {
  id: string
  name: string
}

export interface SiteCodeMatch {
  contract: Named
  site: Named
}
