#pragma once

namespace engine {

// Lets clips change how pictures and texts look: "Alpha", "Color" and "FillAmount".
void AddAnimatedLooks();

}
