#pragma once

namespace Features::Kingdom {

// Makes the two modes on the map known: the way to the next kingdom, and looking around.
void AddMap();

}
