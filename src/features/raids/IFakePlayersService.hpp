#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/tasks/Task.hpp"
#include "features/raids/FakePlayer.hpp"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

namespace Features::Raids {

// The opponents of raids, tournaments and bots, all made on this device.
class IFakePlayersService {
public:
    virtual ~IFakePlayersService() = default;
    virtual engine::Task<> Initialize() = 0;
    // The victim of the next gates robbery.
    virtual const FakePlayer& FakeEnemyForSteal() const = 0;
    // What the next gates robbery can take.
    virtual std::int64_t CountStealMoney() const = 0;
    virtual std::optional<FakePlayer> GetRandomFakeEnemy() const = 0;
    virtual std::vector<FakePlayer> GetFakeEnemies(int count) const = 0;
    virtual engine::Task<> SetupNextStealEnemy() = 0;
    virtual std::optional<FakePlayer> GetFakePlayer(const std::string& fakePlayerName) const = 0;
    virtual engine::SpriteHandle GetFakeIcon(int iconIndex) const = 0;
};

}
