import {
  calculateLineHeight,
  changeColorAlpha,
  createScopedResolver,
  defineRules,
  dimensionRelativeToIphone,
  getSizeRelativeToReference,
  responsiveWidth,
  safeAreaInsets,
  type Style,
} from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.user-profile');

export function rules(): Style {
  const gutter = (size: string) => resolve<number>(`${size}Gutter`) ?? 0;
  const small = gutter('small');
  const medium = gutter('medium');
  const large = gutter('large');
  const extraLarge = gutter('extraLarge');
  const aboveHomeIndicator = safeAreaInsets.bottom || small;
  const screen = { backgroundColor: resolve('profileScreenBackgroundColor') };
  const onPicture = resolve<string>('imageOverlayTextColor') ?? '#ffffff';

  const label = resolve<Style>('profileInputLabelText');
  const input = {
    ...resolve<Style>('profileInputText'),
    minHeight: 50,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: resolve('profileInputBorderColor'),
    backgroundColor: resolve('profileInputBackgroundColor'),
    paddingHorizontal: medium,
    paddingVertical: small,
  };

  const high = getSizeRelativeToReference(250, 812, resolve<number>('sizes.window.height') ?? 812);
  const circle = (size: number) => ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignSelf: 'center',
  });
  const round = { alignItems: 'center', justifyContent: 'center' };

  return defineRules({
    'mavlin.user-profile.Form': {
      kavContainer: { flex: 1 },
      scrollView: { contentContainer: { padding: medium, paddingBottom: aboveHomeIndicator } },
      field: { gap: 6, marginBottom: medium },
      label,
      requiredAsterisk: { ...label, color: resolve('errorText.color') },
    },
    'mavlin.user-profile.FormInput': {
      textInput: input,
      multilineTextInput: { height: 110, textAlignVertical: 'top' },
    },
    'mavlin.user-profile.SubmitButton': {
      container: { marginTop: large, marginBottom: aboveHomeIndicator },
      button: {
        backgroundColor: resolve('profileSubmitButtonBackgroundColor'),
        borderColor: resolve('profileSubmitButtonBorderColor'),
        borderRadius: 6,
        opacity: 1,
      },
      text: { color: resolve('profileSubmitButtonTextColor') },
    },

    'mavlin.user-profile.EmptyImagesView': {
      uploadContainer: {
        ...round,
        height: dimensionRelativeToIphone(275),
        borderRadius: 6,
        borderWidth: 1,
        borderStyle: 'dashed',
        borderColor: resolve('profileInputBorderColor'),
      },
      icon: { color: label?.['color'], width: 66, height: 66 },
      uploadMessage: { color: label?.['color'], paddingTop: small },
    },
    'mavlin.user-profile.ImageUpload': {
      removeButton: {
        ...round,
        position: 'absolute',
        top: small,
        right: small,
        width: 44,
        height: 44,
        minHeight: 0,
        padding: 0,
        borderRadius: 22,
        borderWidth: 0,
        paddingHorizontal: 0,
      },
      uploadText: { color: resolve('primaryButtonText.color'), fontWeight: 'bold' },
    },
    'mavlin.user-profile.ImageCarousel': {
      galleryContainer: { height: high },
      image: { width: '100%', height: high },
      roundedImage: circle(high),
      // Readable on any picture.
      overlayContainer: {
        position: 'absolute',
        bottom: 18,
        alignSelf: 'center',
        alignItems: 'center',
        gap: 4,
        paddingHorizontal: medium,
        paddingVertical: 6,
        borderRadius: 6,
        backgroundColor: 'rgba(0, 0, 0, 0.6)',
      },
      overlayText: { color: onPicture },
      pageIndicators: {
        indicatorContainer: {
          'mavlin.ui.View': {
            backgroundColor: changeColorAlpha(onPicture, 0.4),
            '.selected': { backgroundColor: onPicture },
          },
        },
      },
    },
    'mavlin.user-profile.SelectAddressButton': {
      pressContainer: { flexDirection: 'row', alignItems: 'center' },
      addressText: { ...input, flex: 1, flexDirection: 'row', alignItems: 'center' },
      editLocationIcon: { color: label?.['color'], marginLeft: small },
    },

    'mavlin.user-profile.BaseUserProfile': {
      container: { alignItems: 'center', paddingTop: small, paddingBottom: large },
      profileImage: { ...circle(responsiveWidth(145)), marginBottom: medium },
      name: { fontSize: 16, lineHeight: calculateLineHeight(16), fontWeight: 'bold' },
      nick: { fontSize: 13, lineHeight: calculateLineHeight(13), opacity: 0.7 },
    },
    'mavlin.user-profile.TextValue': {
      divider: {
        flexDirection: 'row',
        gap: medium,
        paddingVertical: medium,
        borderBottomWidth: 1,
        borderColor: resolve('lineColor'),
      },
      labelContainer: { width: '30%' },
      label,
      // Large enough for a finger, without making the row higher than the others.
      pressableLink: {
        textDecorationLine: 'underline',
        color: resolve('links.color'),
        paddingVertical: 11,
        marginVertical: -11,
      },
      pressedLink: { opacity: 0.5 },
    },
    'mavlin.user-profile.ImagesPreview': {
      divider: {
        gap: small,
        paddingVertical: medium,
        borderBottomWidth: 1,
        borderColor: resolve('lineColor'),
      },
      label,
      emptyGalleryContainer: {
        flex: 0,
        flexBasis: 'auto',
        minHeight: 0,
        paddingVertical: extraLarge,
      },
      imageGallery: { flex: 1, backgroundColor: '#000000' },
      galleryHeaderContainer: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: medium,
        paddingHorizontal: medium,
        paddingTop: safeAreaInsets.top > 0 ? extraLarge : 10,
      },
      closeGalleryIcon: { color: '#ffffff' },
      galleryHeaderTitle: {
        flex: 1,
        marginRight: 60,
        textAlign: 'center',
        color: '#ffffff',
        fontWeight: 'bold',
      },
    },

    'mavlin.user-profile.MyProfileScreen': {
      screen,
      container: { contentContainer: { padding: medium, paddingBottom: aboveHomeIndicator } },
      deleteAccountButtonText: { color: resolve('errorText.color') },
    },
    'mavlin.user-profile.UserProfileScreen': {
      screen,
      container: { contentContainer: { padding: medium, paddingBottom: aboveHomeIndicator } },
    },
    'mavlin.user-profile.EditProfileScreen': { container: screen },
    'mavlin.user-profile.SubmissionCompletedScreen': {
      page: {
        contentContainer: {
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          padding: large,
        },
      },
      title: { textAlign: 'center' },
      description: { textAlign: 'center', fontSize: 16, marginVertical: medium },
    },
    'mavlin.user-profile.LocationSearchInput': {
      input: { ...input, paddingRight: 50 },
      inputIcon: { ...round, position: 'absolute', top: 0, right: 0, width: 50, height: 50 },
    },
    'mavlin.user-profile.LocationSelectScreen': {
      listContainer: { list: { marginTop: medium } },
      listItem: {
        padding: medium,
        backgroundColor: resolve('paperColor'),
        borderBottomWidth: 1,
        borderColor: resolve('lineColor'),
      },
    },
  });
}
