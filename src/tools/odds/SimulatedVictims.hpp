#pragma once

#include "features/raids/IFakePlayersService.hpp"
#include "tools/odds/SimulatedService.hpp"

namespace Tools {

class SimulatedVictims final : public SimulatedService, public Features::Raids::IFakePlayersService {
public:
    using SimulatedService::SimulatedService;
    engine::Task<> Initialize() override { co_return; }
    const Features::Raids::FakePlayer& FakeEnemyForSteal() const override { return _victim; }
    std::int64_t CountStealMoney() const override { return _player.NextSteal; }
    std::optional<Features::Raids::FakePlayer> GetRandomFakeEnemy() const override { return _victim; }
    std::vector<Features::Raids::FakePlayer> GetFakeEnemies(int) const override { return {}; }
    engine::Task<> SetupNextStealEnemy() override { co_return; }
    std::optional<Features::Raids::FakePlayer> GetFakePlayer(const std::string&) const override {
        return _victim;
    }
    engine::SpriteHandle GetFakeIcon(int) const override { return {}; }

private:
    const Features::Raids::FakePlayer _victim;
};

}
