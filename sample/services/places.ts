import { http, HttpResponse } from 'msw';

const PLACES = [
  'Uppsala, Sweden',
  'Uppland, Sweden',
  'Umeå, Sweden',
  'Stockholm, Sweden',
  'Kolkata, India',
  'Sevilla, España',
];

const GOOGLE = 'https://maps.googleapis.com/maps/api/place';

/** The part of Google's Places API that profiles use. */
export const places = [
  http.get(`${GOOGLE}/autocomplete/json`, ({ request }) => {
    const input = new URL(request.url).searchParams.get('input')?.toLowerCase() ?? '';
    const predictions = PLACES.filter((place) => place.toLowerCase().includes(input)).map(
      (place) => ({ place_id: place, description: place }),
    );
    return HttpResponse.json({ status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions });
  }),
  http.get(`${GOOGLE}/details/json`, () =>
    HttpResponse.json({
      status: 'OK',
      result: { geometry: { location: { lat: 59.86, lng: 17.64 } } },
    }),
  ),
];
