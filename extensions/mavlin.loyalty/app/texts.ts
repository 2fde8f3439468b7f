import { textsOf } from '@mavlin/core';

export const en = {
  mavlin: {
    loyalty: {
      authDataExpressionInvalidErrorMessage: 'The barcode is not valid!',
      cardPointCountInvalid: "Card doesn't have enough points.",
      cashierPointAwardAssigningTitle: 'ASSIGN POINTS FOR',
      cashierPointAwardNavBarTitle: 'ASSIGN POINTS',
      cashierPointAwardReceiptCode: 'Receipt code',
      cashierPointAwardReceiptSum: 'Receipt sum',
      cashierPointAwardTransactionTitle: 'ENTER PURCHASE DETAILS',
      cashierVerificationMessage: 'Show this screen to the Cashier.',
      collectPointsButton: 'COLLECT',
      confirmButton: 'CONFIRM',
      fullHistoryButton: 'SHOW ENTIRE HISTORY',
      historyItemAmountSpent: '{{amountSpent}} spent',
      historyItemPointsGainedTitle: 'Points gained',
      historyItemStoreVisited: 'Store visited',
      myCardScreenPointsTitle: 'Points',
      navigationHistoryButton: 'History',
      noHistory: 'No activity.',
      noPointsAwardedErrorMessage: 'Please select points to award or cancel',
      noPointsAwardedErrorTitle: 'No points selected',
      noPointsCollected: 'No points collected.',
      noProgramErrorMessage: 'Turn on loyalty program in extension settings.',
      noProgramNavBarTitle: 'LOYALTY',
      noRewardsForStore: 'Currently, there are no rewards available for this store.',
      newSaleButton: 'SOMETHING NEW',
      numberOfRewardsInvalidErrorMessage: 'This reward is currently out of stock.',
      openHours: 'OPEN HOURS',
      pinPlaceholder: 'Enter your PIN',
      pinVerificationNavBarTitle: 'CASHIER PIN',
      pointsCollected: 'Points collected',
      pointsEarnedAmountSpent: 'Your bill was {{amountSpent}}',
      pointsEarnedCongratulations: 'Congratulations!',
      pointsEarnedMessage: {
        one: "You've earned 1 point",
        other: "You've earned {{count}} points",
      },
      pointsEarnedNavBarTitle: 'POINTS EARNED',
      pointsHistoryNavBarTitle: 'POINTS HISTORY',
      pointsHistoryTitle: 'POINTS HISTORY',
      pointsInStore: {
        zero: 'No points collected.',
        one: '{{count}} point collected.',
        other: '{{count}} points collected.',
      },
      pointsLabel: 'Points',
      pointsRequiredRewards: { one: '{{count}} point.', other: '{{count}} points.' },
      pointsRequiredStores: {
        one: 'Requires {{count}} point.',
        other: 'Requires {{count}} points.',
      },
      processing: 'Processing...',
      punchCardRedeemButton: 'REDEEM',
      punchCardStampButton: 'STAMP CARD',
      punchCardStampedMessage: {
        one: 'Your card was stamped once.',
        other: 'Your card was stamped {{count}} times',
      },
      punchCardStampingDoneButton: 'DONE',
      punchCardStampingNavBarTitle: 'STAMP CARD',
      purchaseToggleButton: 'Customer made a purchase',
      qrScanErrorToastMessage: 'Something went wrong while trying to read QR code.',
      qrScanErrorToastTitle: 'Error',
      receiptSumMissingErrorMessage: 'Please enter the receipt sum.',
      receiptSumMissingErrorTitle: 'Receipt sum missing',
      redeemLaterButton: 'REDEEM LATER',
      redeemMessage: 'Your reward can be redeemed.',
      redeemNowButton: 'REDEEM NOW',
      redeemRewardNavBarTitle: 'REDEEM REWARD',
      refreshButton: 'REFRESH',
      rewardPointRequirement: {
        one: 'Requires {{count}} point',
        other: 'Requires {{count}} points',
      },
      rewardRedeemed: 'Reward redeemed',
      rewardRedemptionCongratulation: 'CONGRATULATIONS',
      rewardRedemptionContinueButton: 'CONTINUE',
      rewardRedemptionMessage: 'You have redeemed your reward',
      sameSaleButton: 'STILL THE SAME',
      scanAgainMessage:
        "No answer came. It may have been booked all the same. Scan the customer's code again: it is booked only once.",
      scanBarcodeButton: 'SCAN BARCODE',
      scanBarcodeNavBarTitle: 'Scan Barcode',
      scanQrButton: 'START SCANNER',
      scanQrTitle: 'SCAN QR CODE',
      sendAgainMessage:
        'No answer came. It may have been booked all the same. Press {{button}} again: it is booked only once.',
      sentBeforeMessage:
        'This was sent at {{time}}, and no answer came. Is it still the same, or something new?',
      sentBeforeTitle: 'The same again?',
      storeDescriptionTitle: 'LOCATION INFO',
      storeRewardsListTitle: 'REWARDS',
      transactionExistsErrorMessage: 'The bar code was already scanned!',
      transactionInProgress:
        'Another transaction is currently in progress, please try again a little later.',
      typePinAgainMessage:
        "No answer came. It may have been booked all the same. The cashier's PIN has to be typed again, then press {{button}}: it is booked only once.",
      unansweredTransactionMessage:
        'No answer came. It may have been booked all the same: look at the card before you try again.',
      usePinInstead: 'USE PIN INSTEAD',
      visitToggleButton: 'Customer visited this store',
      wrongPinErrorMessage: 'The PIN you entered was incorrect.',
      wrongPinErrorTitle: 'Wrong PIN',
    },
  },
} as const;

declare module '@mavlin/core' {
  interface Texts {
    'mavlin.loyalty': typeof en.mavlin.loyalty;
  }
}

/** Gives one of these texts in the current language. */
export const text = textsOf('mavlin.loyalty');
