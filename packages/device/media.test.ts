import { media } from './media';

const library = jest.requireMock<Record<string, unknown>>('react-native-compressor');

test('a video that the phone could not compress is refused, since it contains the location', async () => {
  const compress = jest.fn();
  library['Video'] = { compress };
  library['getVideoMetaData'] = async () => ({ size: 7 });

  compress.mockResolvedValue('file:///tmp/5E1F.mp4');
  expect(await media.compressVideo('/photos/IMG_1.MOV', {})).toMatchObject({ size: 7 });
  compress.mockResolvedValue('file:///photos/IMG_1.MOV');
  await expect(media.compressVideo('/photos/IMG_1.MOV', {})).rejects.toThrow();
});
