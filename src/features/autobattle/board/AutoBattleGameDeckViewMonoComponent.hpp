#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "foundation/scene/Actor.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::AutoBattle {

// The deck of the battle, with what is left to pay its turns.
class AutoBattleGameDeckViewMonoComponent final : public Foundation::Actor {
public:
    void OnStarted() override;
    // A card leaves it.
    void Pump();

private:
    void ShowAutoRoll(bool isOn);
    void ShowCount(std::int64_t count);

    engine::Ref<engine::Transform> _pumped;
    engine::Ref<engine::Text> _title, _hint, _counterText;
    engine::Ref<engine::ParticleSystem> _autoRollActivateParticles;
    bool _isAutoRollOn = false;
    engine::Tween _pump;
    engine::Subscriptions _subscriptions;
    engine::Inject<BlackJack::IAutoRollService> _autoRollService;
    engine::Inject<Rewards::Wallet> _wallet;
    BOOST_DESCRIBE_CLASS(AutoBattleGameDeckViewMonoComponent, (), (), (),
                         (_pumped, _title, _hint, _counterText, _autoRollActivateParticles))
};

}
