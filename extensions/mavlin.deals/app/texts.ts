export const en = {
  mavlin: {
    deals: {
      cancelButton: 'Cancel',
      claimCouponButton: 'CLAIM DEAL',
      claimCouponHint: 'Claim it at the counter: your time to redeem it starts at once.',
      couponClaimedText: "You've claimed this deal.",
      couponRedeemInstructions:
        "Let the cashier confirm the deal you've claimed. Confirming the deal yourself will render it useless.",
      couponRedeemInstructionsTitleText: 'How to redeem?',
      couponRedeemTimeText: 'Time to redeem',
      couponsRemainingMessage: { one: '{{count}} coupon left', other: '{{count}} coupons left' },
      dealConditionsHeading: 'Conditions',
      dealDescriptionHeading: 'Description',
      dealLocationDirections: 'Directions',
      dealRedeemedText: "You've redeemed this deal.",
      dealsGridButton: 'Grid',
      dealsListButton: 'List',
      dealsMapButton: 'Map',
      favoriteDealsTabText: 'Favorited',
      minutesLeftMessage: {
        one: 'You have {{count}} minute to redeem it.',
        other: 'You have {{count}} minutes to redeem it.',
      },
      myDealsAuthenticationRequiredText: 'Sign in to view claimed deals',
      myDealsTabText: 'Claimed',
      myDealsTitle: 'My deals',
      nextDealLabel: 'NEXT',
      noClaimedDealsMessage: 'Deals that you claim will be here.',
      previousDealLabel: 'PREVIOUS',
      redeemCouponButton: 'REDEEM DEAL',
      redeemDealButton: 'REDEEM DEAL',
      timeLeft: '{{hours}} H : {{minutes}} M',
      validUntilLabelWithTime: 'Valid until {{time}} on {{weekdayAndDate}}',
      validUntilLabelWithoutTime: 'Valid until {{weekdayAndDate}}',
      visitWebsiteLabel: 'Visit website',
    },
  },
} as const;

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.deals': typeof en.mavlin.deals;
  }
}
