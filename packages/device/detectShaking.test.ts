import { detectShaking } from './detectShaking';

test('moving a phone to and fro is shaking it; a knock, a fall and a slow turn are not', () => {
  const shaken = jest.fn();
  const addReading = detectShaking(shaken);

  const move = (strengths: readonly number[], start: number, every = 100) => {
    strengths.forEach((x, index) => {
      addReading({ x, y: 0, z: 0 }, start + index * every);
    });
  };

  move([1, 2.5, 2.5, 2.5, 1], 0); // a knock
  move([0, 0, 0, 4, 1], 5_000); // a fall
  move([1, 2, 1, 2, 1, 2], 10_000, 600); // a slow turn
  expect(shaken).not.toHaveBeenCalled();
  move([1, 2, 1, -2, 1, 2, 1], 20_000);
  expect(shaken).toHaveBeenCalledTimes(1);
});
