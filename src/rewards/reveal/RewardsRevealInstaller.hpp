#pragma once

namespace Rewards {

// Makes the rewards window known to templates and to the panel service.
void AddRewardsReveal();

}
