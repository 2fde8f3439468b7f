import {
  calculateLineHeight,
  createScopedResolver,
  defineRules,
  responsiveHeight as height,
  responsiveWidth as width,
  safeAreaInsets,
  type Style,
} from '@mavlin/theme';
import { textFont } from './textFont';

const resolve = createScopedResolver('mavlin.social');
const centred = { alignItems: 'center', justifyContent: 'center' };

/** The smallest size that is easy to hit with a finger. */
const TOUCH = 44;

/**
 * The container of a picture or video on the wall. It has a fixed aspect ratio, so that the layout
 * doesn't jump when the picture is loaded.
 */
const ATTACHMENT = {
  width: '100%',
  aspectRatio: 5 / 4,
  borderRadius: 8,
  overflow: 'hidden',
};

export function rules(): Style {
  const small = resolve<number>('smallGutter') ?? 8;
  const medium = resolve<number>('mediumGutter') ?? 16;
  const paper = { backgroundColor: resolve('paperColor') };
  const line = resolve('lineColor');
  const card = {
    ...paper,
    marginHorizontal: width(15),
    marginTop: small,
    padding: medium,
    gap: small,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: line,
  };
  const bubble = {
    ...paper,
    flex: 1,
    paddingHorizontal: 12,
    paddingVertical: small,
    gap: 4,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: line,
  };
  const comment = { marginHorizontal: width(15), marginTop: small, gap: small };
  const field = {
    backgroundColor: resolve('searchInputBackgroundColor'),
    borderRadius: 10,
    borderWidth: 0,
  };
  const linkBox = {
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: line,
  };
  const linkInfo = { gap: 4, padding: 12 };
  const linkRow = { ...linkBox, flexDirection: 'row', alignItems: 'center' };
  const besideSign = { ...linkInfo, flex: 1 };
  const bar = (length: string, high = 12) => ({
    width: length,
    height: height(high),
    marginVertical: 4,
  });
  const circle = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });
  const rotated = { transform: [{ rotate: '45deg' }] };
  const faintIcon = { color: resolve('caption.color'), fontSize: 16 };
  const filmSign = {
    position: 'absolute',
    color: '#ffffff',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    borderRadius: 4,
  };
  const deleting = { option: { text: { color: resolve('errorText.color') } } };
  const text = (name: string) => ({ color: resolve(name) });
  // Underlined, since not everybody can tell a link by its colour.
  const mention = { ...text('mentionColor'), textDecorationLine: 'underline' };

  return defineRules({
    'mavlin.social.SocialWallScreen': { list: { listContent: { paddingBottom: medium } } },
    'mavlin.social.StatusDetailsScreen': {
      content: { flex: 1 },
      list: { listContent: { paddingBottom: medium } },
      actionSheet: deleting,
    },

    'mavlin.social.StatusView': { container: card },
    'mavlin.social.StatusHeader': {
      author: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: TOUCH },
      profileImage: circle(height(40)),
      moreIcon: text('text.color'),
    },
    'mavlin.social.StatusText': {
      status: {
        container: { padding: 0 },
        tags: { p: { marginTop: 0, marginBottom: 0 } },
        hashtag: text('hashtagColor'),
        mention,
        img: mention,
      },
    },
    'mavlin.social.Attachment': { container: { marginVertical: 4 }, video: ATTACHMENT },
    'mavlin.social.ImageAttachment': { imagePreview: ATTACHMENT },
    'mavlin.social.ImageDetailsModal': {
      innerContainer: { flex: 1, backgroundColor: '#000000' },
      header: {
        flexDirection: 'row',
        paddingHorizontal: medium,
        paddingTop: safeAreaInsets.top || small,
      },
      closeIcon: { color: '#ffffff' },
      video: { flex: 1 },
    },
    'mavlin.social.WebsiteAttachment': {
      container: linkRow,
      image: { width: width(80), height: width(80) },
      infoContainer: besideSign,
      title: { fontWeight: '700' },
    },
    'mavlin.social.AudioAttachment': {
      container: linkRow,
      icon: { marginLeft: medium },
      infoContainer: besideSign,
      title: { fontWeight: '700' },
    },
    'mavlin.social.VideoAttachment': {
      container: linkBox,
      image: { width: '100%', aspectRatio: 16 / 9 },
      infoContainer: linkInfo,
      title: { fontWeight: '700' },
    },
    'mavlin.social.Interactions': {
      container: { flexWrap: 'wrap', columnGap: medium, marginVertical: -6 },
      button: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: TOUCH },
      icon: faintIcon,
      likedIcon: { ...faintIcon, ...text('likeButtonFillColor') },
      iconText: textFont(resolve, 'text', '500'),
    },
    'mavlin.social.InteractionActions': {
      container: { gap: small },
      interactionButton: { paddingHorizontal: small },
      likedStatusButtonText: text('likeButtonFillColor'),
    },
    'mavlin.social.StatusViewSkeleton': {
      statusItemContainerSkeleton: card,
      profileImageSkeleton: { ...circle(width(40)), marginRight: 12 },
      userNameSkeleton: bar('60%'),
      timeAgoSkeleton: bar('50%', 10),
      longLine: bar('80%'),
      shortLine: bar('60%'),
    },

    'mavlin.social.CommentView': {
      container: comment,
      contentContainer: bubble,
      row: { gap: small, minHeight: 28 },
      // With a large font the time breaks into two lines, and leaves room for the name.
      username: { flex: 1, minWidth: '30%' },
      timeAgo: { flexShrink: 1, fontSize: 11, lineHeight: calculateLineHeight(11) },
      author: { minWidth: TOUCH },
      profileImage: { marginTop: 4 },
      moreButton: { marginRight: -small, marginVertical: -small },
      moreIcon: faintIcon,
      actionSheet: deleting,
    },
    'mavlin.social.CommentViewSkeleton': {
      container: comment,
      contentContainer: bubble,
      profileImageSkeleton: { ...circle(width(40)), marginTop: 4 },
      userNameSkeleton: bar('40%'),
      longContentLineWidth: bar('90%', 10),
      shortContentLineWidth: bar('80%', 10),
    },

    'mavlin.social.MemberView': {
      container: {
        ...paper,
        paddingLeft: width(15),
        paddingRight: small,
        borderBottomWidth: 1,
        borderColor: line,
      },
      member: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
      avatar: circle(height(40)),
      userProfileName: { fontStyle: 'italic' },
      menuButton: text('text.color'),
    },
    'mavlin.social.MembersScreen': { screen: paper },
    'mavlin.social.BlockedUsers': { screen: paper },
    'mavlin.social.SearchScreen': {
      searchBar: {
        paddingRight: medium,
        backgroundColor: resolve('mavlin.navigation', 'navBarBackground'),
        borderBottomWidth: 1,
        borderColor: line,
      },
      // The border belongs to the whole bar, which also contains the filter button.
      searchInput: {
        container: { borderBottomWidth: 0 },
        searchTextInput: { width: (resolve<number>('sizes.window.width') ?? 375) - width(165) },
      },
      // On the background of the header.
      filterIcon: { color: resolve('mavlin.navigation', 'navBarIconsColor') },
      filterBadge: {
        ...circle(18),
        ...centred,
        position: 'absolute',
        top: 4,
        right: -4,
        backgroundColor: resolve('buttonBackgroundColor'),
      },
      filterBadgeText: { color: resolve('buttonText.color'), fontSize: 11, lineHeight: 14 },
      list: { listContent: { flexGrow: 1 } },
    },
    'mavlin.social.FiltersModal': {
      optionsContainer: { flexGrow: 0, maxHeight: height(400) },
      buttons: { gap: medium, padding: medium },
    },
    'mavlin.social.FilterOption': {
      container: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: medium,
        minHeight: 52,
        paddingHorizontal: medium,
      },
    },

    'mavlin.social.WallHeader': {
      container: { ...paper, borderBottomWidth: 1, borderColor: line },
      row: { gap: small, paddingLeft: width(15), paddingRight: small, paddingVertical: small },
      newStatusInput: { ...field, minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
      profileAvatar: circle(height(40)),
      plusIconRotated: rotated,
    },
    'mavlin.social.AddAttachmentButtons': {
      attachmentsContainer: { paddingHorizontal: small, gap: small },
    },
    'mavlin.social.RecentImages': {
      recentImagesList: {
        list: { flexGrow: 0 },
        listContent: { paddingHorizontal: width(15), paddingBottom: small },
      },
      cell: { marginRight: width(10) },
      image: { width: height(54), height: height(54), borderRadius: 10 },
      videoIcon: { ...filmSign, left: 4, bottom: 4, padding: 2, fontSize: 14 },
    },
    'mavlin.social.GiphyPicker': {
      screen: {
        paddingTop: safeAreaInsets.top || small,
        paddingBottom: safeAreaInsets.bottom || small,
      },
      list: { list: { flex: 1 } },
      image: { width: '100%', borderRadius: 6 },
    },
    'mavlin.social.SelectedAttachment': {
      container: { width: width(145), height: height(100), margin: medium, borderRadius: 10 },
      image: { width: '100%', height: '100%', borderRadius: 10 },
      videoIcon: { ...filmSign, left: 6, bottom: 6, padding: 4, fontSize: 18 },
      removeButton: {
        ...circle(32),
        ...centred,
        position: 'absolute',
        top: 6,
        right: 6,
        minWidth: 0,
        minHeight: 0,
        backgroundColor: 'rgba(0, 0, 0, 0.6)',
      },
      removeIcon: { color: '#ffffff', fontSize: 18 },
    },
    'mavlin.social.MentionList': {
      container: { ...paper, borderTopWidth: 1, borderColor: line },
      centered: { ...centred, minHeight: 52 },
    },
    'mavlin.social.MentionUserListItem': {
      container: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: 12,
        minHeight: 52,
        paddingHorizontal: medium,
      },
      thin: { fontWeight: '400' },
    },
    'mavlin.social.NewCommentFooter': {
      container: { ...paper, borderTopWidth: 1, borderColor: line },
      row: { gap: 4, paddingHorizontal: small, paddingVertical: small },
      // For the browser: the field grows with its text, as it does on phones.
      textInput: {
        ...field,
        highlightedWord: mention,
        maxHeight: 110,
        fieldSizing: 'content',
      },
      postText: { color: resolve('primaryButtonText.color'), fontWeight: '700' },
      spinner: { width: 60 },
      plusIconRotated: rotated,
    },
    'mavlin.social.CreateStatusScreen': {
      content: { flex: 1 },
      row: { gap: small, padding: width(15) },
      // The field fills the whole screen.
      textInput: {
        ...paper,
        borderWidth: 0,
        height: '100%',
        textAlignVertical: 'top',
        focused: { outlineWidth: 0 },
        highlightedWord: mention,
      },
    },
  });
}
