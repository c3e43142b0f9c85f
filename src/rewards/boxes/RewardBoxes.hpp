#pragma once

namespace Rewards {

// Makes boxes and chests known to templates.
void AddRewardBoxes();

}
