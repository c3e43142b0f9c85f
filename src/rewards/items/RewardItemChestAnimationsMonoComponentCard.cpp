#include "rewards/items/RewardItemChestAnimationsMonoComponentCard.hpp"

#include "rewards/items/Vanishing.hpp"

namespace Rewards {

using namespace engine;

void RewardItemChestAnimationsMonoComponentCard::Init() { Vanishing::Undo(*_canvasGroup); }

Task<> RewardItemChestAnimationsMonoComponentCard::PlayRewardEffects(CancellationToken token) {
    return Vanishing::Play(*_canvasGroup, 0.2, std::move(token));
}

}
