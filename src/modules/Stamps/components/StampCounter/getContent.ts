interface CardState {
  isRewardAvailable: boolean
  /** The reward has been redeemed, and is shown at the till. */
  isRedeem: boolean
}

/** The keys of the texts of each state. */
export const getContent = ({ isRewardAvailable, isRedeem }: CardState) => {
  if (isRedeem) {
    return {
      title: 'Ref: Redeem',
      description: 'Ref: Redeem coffee description',
      button: 'Ref: Reward collected',
    } as const
  }
  return {
    title: isRewardAvailable ? 'Ref: Congratulations' : 'Ref: Get free coffee',
    description: 'Ref: Free coffee description',
    button: isRewardAvailable ? 'Ref: Collect reward' : 'Ref: Scan QR Code',
  } as const
}
