#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/host/Session.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/Button.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"
#include "presentation/tutorial/ITutorialFactory.hpp"

namespace Gallery {

// Sets off every effect, flight and floating text, one button each.
class EffectsScene final : public engine::Component, public Presentation::ICrownsCounter {
public:
    void OnCreated() override;
    // Twenty-five flights and as many effects at once.
    void ShowCrowd();
    // Crowns fly to the counter of coins here.
    engine::Transform& FlyEffectRoot() override { return *_coins; }
    engine::Transform& Icon() override { return *_coins; }

private:
    void OnTap(engine::Ref<engine::Button>& button, std::function<void()> action);
    void ShowNextEffect();
    void Fly(const engine::Ref<engine::RectTransform>& to, std::string_view icon);
    engine::Task<> Win();
    engine::Task<> SendCrowns();

    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Subscription _cardGlow;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::IDisappearingTextService> _disappearingTextService;
    engine::Inject<Presentation::ITutorialFactory> _tutorialFactory;
    engine::Ref<engine::Button> _coinsButton, _energyButton, _shieldsButton, _textButton, _winButton,
        _infoButton, _effectButton, _crowdButton, _handButton, _cardButton, _crownsButton;
    engine::Ref<engine::RectTransform> _coins, _energy, _shields, _from;
    engine::Ref<engine::Text> _effectText;
    int _effect = 0;
    engine::Ref<Presentation::EffectPlayer> _shownEffect;
    engine::Subscriptions _subscriptions;

    BOOST_DESCRIBE_CLASS(EffectsScene, (), (), (),
                         (_coinsButton, _energyButton, _shieldsButton, _textButton, _winButton, _infoButton,
                          _effectButton, _crowdButton, _handButton, _cardButton, _crownsButton, _coins,
                          _energy, _shields, _from, _effectText))
};

// Makes the scene with the services that it needs.
void OpenEffectsScene(engine::Session& session, engine::Vector2 screenSize);

}
