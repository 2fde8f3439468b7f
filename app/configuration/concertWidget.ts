import { serviceAddress } from './services';

/**
 * What a concert service gives an editor for her web site. The page around it knows nothing of the
 * app.
 */
export const concertWidget = `<style>
  :root { color-scheme: light dark }
  .concerts { flex: 1; margin: 0; padding: 8px 20px; list-style: none; font: 16px/1.5 Rubik, system-ui, sans-serif; background: light-dark(#fffdfa, #211c1e); color: light-dark(#3a2c27, #eaded4); min-height: 100vh; box-sizing: border-box }
  .concerts li { padding: 16px 0; border-bottom: 1px solid light-dark(#e8dcd0, #3d3537) }
  .concerts small { display: block; color: light-dark(#755f55, #b3a49b) }
  .concerts a { color: inherit; font-weight: 600 }
</style>
<ul class="concerts"></ul>
<script>
  const concerts = [
    [2, '16:00', 'Lullabies from five countries', 'Moss Street Library', 'lullabies'],
    [9, '10:30', 'Cello for bellies and babies', 'Heron Lane Birth Centre', 'cello'],
    [16, '16:00', 'Sing your own: bring a tune, take a song home', 'Town hall, room 2', 'your-own'],
    [23, '17:00', 'The quiet choir', 'St Anne, side chapel', 'choir'],
  ];
  const dayIn = (days) => new Date(Date.now() + days * 864e5).toLocaleDateString('en-GB', { weekday: 'long', day: 'numeric', month: 'long' });
  document.querySelector('.concerts').innerHTML = concerts.map(([days, time, title, place, page]) =>
    '<li><small>' + dayIn(days) + ', ' + time + '</small><a href="${serviceAddress('www')}/concerts/' + page + '">' + title + '</a><small>' + place + '</small></li>').join('');
</script>`;
