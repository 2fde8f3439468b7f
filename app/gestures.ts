// The gesture library must stand before any screen or navigator is loaded.
import 'react-native-gesture-handler';
