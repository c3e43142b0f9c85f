#pragma once

#include "boot/camera/ICameraService.hpp"
#include "features/autobattle/battle/AutoBattleTurnService.hpp"
#include "features/autobattle/board/AutoBattleCardView.hpp"
#include "features/autobattle/board/AutoBattleEffects.hpp"
#include "features/autobattle/board/AutoBattleLevelTransitService.hpp"

namespace Features::AutoBattle {

// Plays on the screen what the battle has decided. It can always be set up anew from what is stored.
class AutoBattleBoard final : public engine::Object {
public:
    // The whole battle as it is stored, without any movement.
    void Show();
    void Hide();

    engine::Task<> Deal(std::vector<AutoBattleDealtCard> cards, engine::CancellationToken token);
    // What single cards bring: coins first, then all swords together.
    engine::Task<> PlayCards(AutoBattleTurn turn, engine::CancellationToken token);
    // What three equal cards bring.
    engine::Task<> PlayCombination(AutoBattleTurn turn, engine::CancellationToken token);
    engine::Task<> PlayEnemyAttack(AutoBattleEnemyAttack attack, engine::CancellationToken token);
    void ClearCards();
    // From the moment at which the player sees what the turn has brought.
    bool IsTurnSeen() const { return _isTurnSeen; }

    // The card slots go with a level that is won, and come back with the next one.
    void DisablePlaceHolders() const;
    engine::Task<> EnablePlaceHolders(engine::CancellationToken token);

private:
    AutoBattleGameSceneProvider& Scene() const { return _sceneService->GameSceneComponentsProvider(); }
    AutoBattleLevelProvider& Level() const { return _levelTransitService->Level(); }
    engine::Task<> CollectCoins(AutoBattleTurn turn, engine::CancellationToken token);
    void GiveDamage(const AutoBattleTurn& turn, Presentation::EffectName effectName, float shake,
                    double shakeSeconds);

    engine::Task<> LetPlayerSee(engine::CancellationToken token);

    std::vector<engine::Ref<AutoBattleCardView>> _cards;
    bool _isTurnSeen = false;
    engine::Config<AutoBattleBoardConfig> _config;
    engine::Config<AutoBattleLevelConfiguration> _levels;
    engine::Inject<Boot::ISceneService<AutoBattleGameSceneProvider>> _sceneService;
    engine::Inject<Boot::ICameraService> _cameraService;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<AutoBattleLevelTransitService> _levelTransitService;
    engine::Inject<AutoBattleEffects> _effects;
};

}
