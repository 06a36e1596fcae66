import { askAhead } from "./http";

// A build's page names the files that the app begins with. This comes long before the code that needs them.
for (const { content } of document.querySelectorAll<HTMLMetaElement>('meta[name="ahead"]'))
  for (const address of content.split(" ")) askAhead(address);
