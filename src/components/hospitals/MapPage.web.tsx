interface MapPageProps {
  html: string;
  onLoad: () => void;
}

/** Shows the page of a map, which can't reach the app's own. */
export const MapPage = ({ html, onLoad }: MapPageProps) => (
  <iframe
    // Another page in the same frame would be one more step on the browser's way back.
    key={html}
    title="Map"
    srcDoc={html}
    sandbox="allow-scripts"
    tabIndex={-1}
    onLoad={onLoad}
    style={{ width: '100%', height: '100%', border: 0 }}
  />
);
