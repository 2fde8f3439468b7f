// The gesture library has to be imported before any screen or navigator.
import 'react-native-gesture-handler';
