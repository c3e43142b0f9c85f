#pragma once

#include "engine/base/Object.hpp"

#include <memory>

namespace Rewards {

// Lets the game's time run faster for a player who taps while rewards are shown, until they have been.
class RewardsHaste final : public engine::Object {
public:
    // Taps hurry for as long as somebody keeps the value.
    [[nodiscard]] std::shared_ptr<void> Allow();
    void Hurry() const;

private:
    std::weak_ptr<void> _show;
};

}
