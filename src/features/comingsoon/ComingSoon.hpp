#pragma once

namespace Features::ComingSoon {

// Lets every mode be entered and left. A mode with a scene type of its own adds that afterwards.
void AddComingSoonModes();

}
