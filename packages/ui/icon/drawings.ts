import type { LucideIcon } from 'lucide-react-native';
// One by one: the package's index would bring all of its 1,700 drawings into the app.
import Accessibility from 'lucide-react-native/icons/accessibility';
import Activity from 'lucide-react-native/icons/activity';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import Bell from 'lucide-react-native/icons/bell';
import BookOpen from 'lucide-react-native/icons/book-open';
import Bookmark from 'lucide-react-native/icons/bookmark';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import Camera from 'lucide-react-native/icons/camera';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Circle from 'lucide-react-native/icons/circle';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import Download from 'lucide-react-native/icons/download';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import Gauge from 'lucide-react-native/icons/gauge';
import Gift from 'lucide-react-native/icons/gift';
import Globe from 'lucide-react-native/icons/globe';
import Heart from 'lucide-react-native/icons/heart';
import ImageDrawing from 'lucide-react-native/icons/image';
import Images from 'lucide-react-native/icons/images';
import Laptop from 'lucide-react-native/icons/laptop';
import ListMusic from 'lucide-react-native/icons/list-music';
import ListVideo from 'lucide-react-native/icons/list-video';
import Mail from 'lucide-react-native/icons/mail';
import MapPin from 'lucide-react-native/icons/map-pin';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import Menu from 'lucide-react-native/icons/menu';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Moon from 'lucide-react-native/icons/moon';
import Music from 'lucide-react-native/icons/music';
import Navigation from 'lucide-react-native/icons/navigation';
import Paperclip from 'lucide-react-native/icons/paperclip';
import Pause from 'lucide-react-native/icons/pause';
import Pencil from 'lucide-react-native/icons/pencil';
import Phone from 'lucide-react-native/icons/phone';
import Play from 'lucide-react-native/icons/play';
import Plus from 'lucide-react-native/icons/plus';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Repeat from 'lucide-react-native/icons/repeat';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import Search from 'lucide-react-native/icons/search';
import Settings from 'lucide-react-native/icons/settings';
import Share2 from 'lucide-react-native/icons/share-2';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import SkipForward from 'lucide-react-native/icons/skip-forward';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import Square from 'lucide-react-native/icons/square';
import SquareCheck from 'lucide-react-native/icons/square-check';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import TicketPercent from 'lucide-react-native/icons/ticket-percent';
import Trash2 from 'lucide-react-native/icons/trash-2';
import Video from 'lucide-react-native/icons/video';
import X from 'lucide-react-native/icons/x';

export const drawings: Readonly<Record<string, LucideIcon>> = {
  activity: Activity, address: MapPin, 'address-full': MapPinned, 'add-event': CalendarPlus,
  'add-to-favorites-off': Bookmark, 'add-to-favorites-on': Bookmark, 'attach-media': Paperclip,
  back: ArrowLeft, books: BookOpen, call: Phone, camera: Camera, cart: ShoppingCart, 'checkbox-off': Circle, 'checkbox-on': CircleCheck,
  'checkbox-rectangle-off': Square, 'checkbox-rectangle-on': SquareCheck, 'clear-text': CircleX, clock: Clock, close: X, comments: MessageCircle,
  deals: TicketPercent, delete: Trash2, directions: Navigation, 'down-arrow': ChevronDown, download: Download, edit: Pencil, email: Mail,
  error: CircleAlert, eye: Eye, 'eye-crossed': EyeOff, filters: SlidersHorizontal, 'forward-30': RotateCw, gallery: Images, gift: Gift,
  laptop: Laptop, 'left-arrow': ChevronLeft, like: ThumbsUp, 'like-heart': Heart, 'more-horizontal': Ellipsis, 'music-note': Music,
  notifications: Bell, pause: Pause, photo: ImageDrawing, pin: MapPin, play: Play, 'playlist-play': ListVideo, 'plus-button': Plus, queue: ListMusic,
  refresh: RefreshCw, repeat: Repeat, 'replay-10': RotateCcw, restore: RotateCcw, 'right-arrow': ChevronRight, rsvp: CalendarCheck, search: Search,
  settings: Settings, 'share-android': Share2, sidebar: Menu, 'skip-next': SkipForward, sleep: Moon, 'speed-meter': Gauge, 'take-a-photo': Camera,
  'video-cam': Video, 'video-chat': Video, web: Globe, wheelchair: Accessibility,
};

const told = new Set<string>();

/** A name without a drawing shows a question mark, and the log says it once. */
export function drawingOf(name: string): LucideIcon {
  const drawing = drawings[name];
  if (drawing) return drawing;
  if (!told.has(name)) console.warn(`There is no icon "${name}".`);
  told.add(name);
  return CircleQuestionMark;
}
