#pragma once

#include "features/autobattle/board/AutoBattleEffects.hpp"
#include "presentation/bets/BetNotice.hpp"

namespace Features::AutoBattle {

// Raises the bet at any time: a turn that is being played keeps the one that was paid for it.
class AutoBattleBetButton final : public engine::Object {
public:
    void Listen();

private:
    void OnTap();

    engine::Subscription _taps;
    engine::Inject<AutoBattleMultiplySpinService> _multiplySpinService;
    engine::Inject<AutoBattleEffects> _effects;
    engine::Inject<Presentation::BetNotice> _betNotice;
    engine::Inject<Boot::ISceneService<AutoBattleGameSceneProvider>> _sceneService;
};

}
