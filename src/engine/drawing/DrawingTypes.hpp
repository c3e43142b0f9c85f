#pragma once

namespace engine {

// Makes the components of this library known to templates, and their looks to clips: "Alpha", "Color",
// "FillAmount".
void AddDrawingTypes();

}
