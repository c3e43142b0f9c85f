#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"

namespace Features::BlackJack {

// The deck's title and hint, which tell whether it deals by itself.
class BlackJackGameDeckViewMonoComponent final : public engine::Component {
public:
    void OnEnabled() override {
        _subscriptions += _autoRollService->AutoRollEnabled().OnValueChanged(
            [this](const bool& isOn) { OnAutoRollChanged(isOn); });
        OnAutoRollChanged(_autoRollService->AutoRollEnabled().Value());
    }
    void OnDisabled() override { _subscriptions.Clear(); }

private:
    void OnAutoRollChanged(bool isOn);
    void CelebrateStart();

    engine::Ref<engine::ClipPlayer> _autoRollRotateAnimation;
    engine::Ref<engine::SceneObject> _holdForAutoView, _standardDeckTitle, _autoView, _autoRollDeckTitle;
    std::vector<engine::Ref<engine::ParticleSystem>> _autoRollActivateParticles;
    bool _isAutoRollWasEnabled = false;
    engine::Subscriptions _subscriptions;
    engine::Inject<IAutoRollService> _autoRollService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _kingdomAdvancementContentOpener;
    BOOST_DESCRIBE_CLASS(BlackJackGameDeckViewMonoComponent, (), (), (),
                         (_autoRollRotateAnimation, _holdForAutoView, _standardDeckTitle, _autoView,
                          _autoRollDeckTitle, _autoRollActivateParticles))
};

}
