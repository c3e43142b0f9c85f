#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/raids/FakeAttackSetup.hpp"
#include "features/raids/IBiomeAttackPlayersSelectionService.hpp"
#include "features/raids/IBotsNewsService.hpp"
#include "features/raids/IFakePlayersService.hpp"

namespace Features::Raids {

// Somebody at random, and for revenge a stranger and those who have attacked the player.
class BiomeAttackPlayersSelectionService final : public engine::Object,
                                                 public IBiomeAttackPlayersSelectionService {
public:
    using SharedSetup = std::shared_ptr<FakeAttackSetup>;

    void InitializeCurrentPlayersForAttack() override;
    SharedSetup CurrentEnemy() const override { return _currentEnemy; }
    const std::vector<SharedSetup>& FakeAttacks() const override { return _fakeAttacks; }
    SharedSetup RandomEnemy() const override { return _randomEnemy; }
    void ChangeCurrentEnemy(SharedSetup setup) override;
    void InitializeForDebug(int biomeIndex) override;

private:
    SharedSetup SetupOf(FakePlayer enemy, bool showView) const;
    std::vector<FakePlayer> Attackers() const;
    // Near the player's own.
    int DrawBiomeNumber() const;

    SharedSetup _currentEnemy, _randomEnemy;
    std::vector<SharedSetup> _fakeAttacks;
    engine::Inject<IFakePlayersService> _fakePlayersService;
    engine::Inject<IBotsNewsService> _botsNewsService;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
};

}
