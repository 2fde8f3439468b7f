const within = (names: string): string =>
  names
    .split(' ')
    .map((name) => `.leaflet-${name}`)
    .join();

/**
 * The styles that Leaflet's elements need. Leaflet's own style sheet would load with the page, also
 * for users who never open a map.
 */
export const mapStyles = `
  .leaflet-container { overflow: hidden; touch-action: none; font: 12px/1.4 Rubik, system-ui, sans-serif; color: light-dark(#3a2c27, #eaded4) }
  ${within('pane tile marker-icon tile-container layer')} { position: absolute; left: 0; top: 0 }
  .leaflet-container img { max-width: none !important; max-height: none !important; user-select: none; -webkit-user-drag: none }
  /* A finger needs more room than the picture has. */
  .leaflet-marker-icon { box-sizing: content-box; padding: 4px 6px 0; translate: -6px -4px }
  .leaflet-tile { visibility: hidden; pointer-events: none }
  .leaflet-tile-loaded { visibility: inherit }
  .leaflet-map-pane { z-index: 1 }
  .leaflet-marker-pane { z-index: 1 }
  .leaflet-popup-pane { z-index: 2 }
  .leaflet-interactive { cursor: pointer }
  .leaflet-grab { cursor: grab }
  .leaflet-dragging .leaflet-grab { cursor: grabbing }
  .leaflet-zoom-animated { transform-origin: 0 0 }
  .leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1) }
  .leaflet-zoom-anim .leaflet-tile { transition: none }
  .leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden }

  ${within('top bottom')} { position: absolute; z-index: 2 }
  .leaflet-top { top: 12px }
  .leaflet-bottom { bottom: 0 }
  .leaflet-right { right: 0 }
  .leaflet-left { left: 0 }
  .leaflet-control-attribution { padding: 1px 6px; background: light-dark(#fffc, #211c1ecc) }
  .leaflet-control-zoom { margin-right: 12px; border-radius: 8px; overflow: hidden; background: light-dark(#fffdfa, #211c1e); box-shadow: 0 1px 4px #0005 }
  .leaflet-control-zoom a { display: block; width: 44px; font-size: 22px; line-height: 44px; text-align: center; text-decoration: none; color: inherit }
  .leaflet-control-zoom a + a { border-top: 1px solid light-dark(#e8dcd0, #3d3537) }
  .leaflet-control-zoom .leaflet-disabled { opacity: 0.4 }
  .leaflet-popup { position: absolute; padding-bottom: 6px; text-align: center }
  .leaflet-popup-content { padding: 8px 12px; border-radius: 8px; background: light-dark(#fffdfa, #211c1e); box-shadow: 0 1px 4px #0005 }
`;
