/*
 * Builds the HTML, as strings, of the pages that show a hospital's place, and reads the query of a
 * map link. With neither an address nor a place id the page holds just the name; otherwise it
 * loads Google Maps, geocodes the place and sets a pin there. In the map page a refused key, a
 * script that doesn't load and a failed geocoding end alike in `showPlace`, which puts words where
 * the map would be. Names and addresses enter markup through `asText` and script through
 * `asScript`, so a new value needs the one that fits its spot.
 */
import { getConfig } from '@/foundation/config';

/** The query values of an address, such as a hospital's map link. */
export function getJsonFromUrl(address: string): {
  daddr?: string;
  [key: string]: string | undefined;
} {
  // An address without "?" gives undefined here, which `URLSearchParams` reads as no values. The
  // fragment is cut off: "maps?daddr=1+Main#top" leaves "daddr=1+Main", read as "1 Main".
  const query = address.split('?')[1]?.split('#')[0];
  // The link's own values are spread last, so they replace the undefined `daddr`. Of a name that
  // occurs twice the last value stays.
  return { daddr: undefined, ...Object.fromEntries(new URLSearchParams(query)) };
}

const pin =
  '<svg xmlns="http://www.w3.org/2000/svg" width="144" height="144" viewBox="0 0 36 36">' +
  '<path fill="#E35205" d="M18 2C11.400 2 6 7.300 6 13.900C6 22.600 18 34 18 34S30 22.600 30 13.900C30 7.300 24.600 2 18 2Z"/>' +
  '<path fill="#fff" d="M18 20C13.500 16.700 11.800 14.700 11.800 12.500C11.800 10.700 13.200 9.400 14.900 9.400C16.200 9.400 17.400 10.100 18 11.300C18.600 10.100 19.800 9.400 21.100 9.400C22.800 9.400 24.200 10.700 24.200 12.500C24.200 14.700 22.500 16.700 18 20Z"/>' +
  '</svg>';
/**
 * Encoding turns each "#" of the colours into "%23", since a bare one would start a fragment and
 * cut the picture off. It also removes the double quotes, so the address can stand inside
 * `url("...")` in the styles.
 */
const pinAddress = `data:image/svg+xml,${encodeURIComponent(pin)}`;

/** A page for a web view that shows where a hospital is. It only shows: it takes no touches. */
export async function getEmbedMapHTMLContent(
  name = 'loading...',
  address?: string,
  placeId?: string,
) {
  // Blank texts count as missing. This page needs no key, so the configuration isn't read for it.
  if (!address?.trim() && !placeId?.trim()) return namePage(name);
  // Without a key the map page is still built; its script address then carries the callback alone.
  const key = (await getConfig())?.google?.GOOGLE_API_KEY;
  return mapPage(name, address, placeId, key);
}

/**
 * The `.place` style serves both the name page and the words that replace a failed map. A page's
 * own styles come last, so they win over these where they are equally specific.
 */
const head = (name: string, styles: string) => `<!DOCTYPE html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${asText(name)}</title>
<style>
html, body { height: 100%; margin: 0; padding: 0; overflow: hidden; font-family: sans-serif; }
.place { color: #5A5C5F; font-size: 1em; text-align: center; }
.place::before { content: ''; display: block; height: 44px; margin-bottom: 6px; background: url("${pinAddress}") center / contain no-repeat; }
${styles}
</style>
</head>`;

const namePage = (name: string) => `${head(
  name,
  `body { display: flex; align-items: center; justify-content: center; border-radius: 16px; }`,
)}
<body><div class="place">${asText(name)}</div></body>
</html>`;

/**
 * A place id goes before the address: "abc" gives the geocoder {"placeId":"abc"}, a blank one
 * gives it the address. The inline script stands before the library's, because that one calls
 * `initMap` by name once loaded and `showPlace` when it fails to load. The loading text lies
 * beneath the map by its z-index, so the map covers it without any code to remove it.
 */
const mapPage = (
  name: string,
  address: string | undefined,
  placeId: string | undefined,
  key: string | undefined,
) => `${head(
  name,
  `html, body { pointer-events: none; border-radius: 16px 16px 0 0; }
#map { height: 100%; }
.behind { position: absolute; z-index: -1; top: 20%; width: 100%; }
.loading { color: rgb(187, 182, 182); font-size: 1.5em; text-align: center; }`,
)}
<body>
<div class="behind loading">loading...</div>
<div id="map"></div>
<script>
// Without a map, the words for the place stand there.
function showPlace() {
  document.getElementById('map').hidden = true;
  var text = document.querySelector('.behind');
  text.className = 'behind place';
  text.textContent = ${asScript(address?.trim() || name)};
}
// The map library calls this when it refuses the key.
window.gm_authFailure = showPlace;
function initMap() {
  var place = ${asScript(placeId?.trim() ? { placeId } : { address })};
  var map = new google.maps.Map(document.getElementById('map'), {
    zoom: 12,
    mapTypeId: 'roadmap',
    gestureHandling: 'none',
    disableDefaultUI: true,
    zoomControl: false,
    streetViewControl: false,
    mapTypeControl: false,
    draggable: false,
    disableDoubleClickZoom: true,
    scrollwheel: false,
  });
  if (!place.placeId) console.log('map initiated');
  new google.maps.Geocoder().geocode(place, function (results, status) {
    if (status !== 'OK') {
      console.log('Geocode was not successful for the following reason: ' + status);
      return showPlace();
    }
    map.setCenter(results[0].geometry.location);
    new google.maps.Marker({
      map: map,
      position: results[0].geometry.location,
      title: ${asScript(name)},
      icon: {
        url: ${asScript(pinAddress)},
        scaledSize: new google.maps.Size(40, 40),
      },
    });
  });
}
</script>
<script async defer onerror="showPlace()" src="https://maps.googleapis.com/maps/api/js?${key ? `key=${encodeURIComponent(key)}&amp;` : ''}callback=initMap"></script>
</body>
</html>`;

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/**
 * One pass over the text, so the "&" of an entity just put in isn't replaced again: "A & <B>"
 * becomes "A &amp; &lt;B&gt;".
 */
const asText = (text: string) => text.replace(/[&<>"]/g, (character) => entities[character]);

/** A value as script source, in which a "</script>" from outside can't end the script. */
const asScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
