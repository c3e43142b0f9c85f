#pragma once

#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IDeckClickController.hpp"
#include "features/blackjack/decks/DeckConfigs.hpp"
#include "features/blackjack/input/PressTask.hpp"
#include "ui/components/ClicksHandler.hpp"

namespace Features::BlackJack {

// What all decks have in common: a tap draws, a hold makes the deck draw by itself until the next tap.
class DeckClicks : public engine::Object, public IDeckClickController {
public:
    DeckClicks();

    void Init(Foundation::Actor& deckView) override;
    void EnableDeckButton() override { _isCanBePressed = true; }
    void DisableDeckButton() override { _isCanBePressed = false; }
    bool IsCanBePressed() const override {
        return _isCanBePressed || _autoRollService->AutoRollEnabled().Value();
    }
    engine::Event<>& SingleClick() override { return _singleClick; }
    engine::Event<>& PointerUp() override { return _pointerUp; }
    engine::Event<>& PointerDown() override { return _pointerDown; }
    engine::Event<>& LongPress() override { return _longPress; }
    Foundation::IReadonlyProperty<float>& PressProgress() override { return _pressTask.TaskProgress(); }

protected:
    virtual engine::Task<> OnTapTooEarly() { return {}; }
    virtual bool CanBeHeld() const { return true; }
    virtual void EnableAutoRoll();

private:
    void OnPointerDown();
    void OnPointerUp();
    engine::Task<> Hold();
    void DisableAutoRoll();

    engine::Config<ClicksConfig> _config;
    PressTask _pressTask{_config->PressTime};
    bool _isCanBePressed = false;
    bool _isTouched = false;
    double _stoppedAt = -1; // when the last tap has ended auto-play
    engine::Event<> _singleClick, _pointerUp, _pointerDown, _longPress;
    engine::Ref<Ui::ClicksHandler> _clicksHandler;
    engine::Subscriptions _deckSubscriptions;
    engine::Subscription _holdSubscription;
    engine::Inject<IAutoRollService> _autoRollService;
};

}
