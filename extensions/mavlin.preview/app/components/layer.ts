/** Covers the whole app. */
const whole = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 2 } as const;

export const layer = {
  whole,
  dimmed: { ...whole, backgroundColor: 'rgba(0, 0, 0, 0.6)', paddingHorizontal: 22 },
  waiting: {
    ...whole,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
} as const;
