#pragma once

namespace Features::Raids {

// Makes known to templates what both raids show.
void AddRaidParts();

}
