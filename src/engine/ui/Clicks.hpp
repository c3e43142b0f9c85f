#pragma once

#include "engine/ui/Button.hpp"

namespace engine {

// Ends with the next tap on any of the buttons, or at once while the pace is instant.
Task<> WaitForClick(std::vector<Ref<Button>> buttons, CancellationToken token);
// Whether each of them that still exists can be tapped.
void SetInput(const std::vector<Ref<Button>>& buttons, bool isOn);

}
