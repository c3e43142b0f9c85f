#include "features/hints/ChestHintCallerMonoComponent.hpp"

#include "logging/Log.hpp"

namespace Features::Hints {

void ChestHintCallerMonoComponent::HintShow() {
    if (_chestType == Rewards::MainRewardType::None)
        return Log::Rewards::Error("Cant show hint for chest {}", Holder().Name());
    _hintTooltip->SpawnChestRewardHint(_chestType, _kingdom, GetRect());
}

}
