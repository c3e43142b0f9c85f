#pragma once

#include "engine/scopes/Inject.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"

namespace Rewards {

// Lets coins be heard by their number: a few, many, or a rain.
class CoinSounds final : public engine::Object {
public:
    void Play(std::int64_t coins);

private:
    // What is much grows with the player's kingdom.
    std::int64_t InThisKingdom(std::int64_t coins);

    engine::Inject<IBiomeMultiplierService> _multiplierService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
