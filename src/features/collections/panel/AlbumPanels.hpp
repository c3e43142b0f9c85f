#pragma once

namespace Features::Collections {

// Makes the album's panels and their parts known.
void AddAlbumPanels();

}
