#include "features/collections/hints/HintCallers.hpp"

#include "logging/Log.hpp"

namespace Features::Collections {

void ChestHintCallerMonoComponent::HintShow() {
    if (_chestType == Rewards::MainRewardType::None)
        return Log::Rewards::Error("Cant show hint for chest {}", Holder().Name());
    _hintTooltip->SpawnChestRewardHint(_chestType, GetRect());
}

}
