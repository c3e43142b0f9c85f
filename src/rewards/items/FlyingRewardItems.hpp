#pragma once

namespace Rewards {

// One small class for each kind of reward that leaves a reveal for its counter.

}
