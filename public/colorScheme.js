// Runs before anything is drawn: the theme that was chosen counts for more than the colours of the
// device. packages/device/pageColors.web.ts writes it.
document.documentElement.style.colorScheme = localStorage.getItem('colorScheme') ?? '';
