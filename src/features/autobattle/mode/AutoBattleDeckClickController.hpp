#pragma once

#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IDeckClickController.hpp"
#include "features/blackjack/decks/DeckConfigs.hpp"
#include "features/blackjack/input/PressTask.hpp"
#include "ui/components/ClicksHandler.hpp"

namespace Features::AutoBattle {

// Tells taps on the battle's deck from holds. A hold lets the turns play by themselves until the next tap.
class AutoBattleDeckClickController final : public engine::Object, public BlackJack::IDeckClickController {
public:
    AutoBattleDeckClickController();

    void Init(Foundation::Actor& deckView) override;
    void EnableDeckButton() override { _isCanBePressed = true; }
    void DisableDeckButton() override { _isCanBePressed = false; }
    bool IsCanBePressed() const override { return _isCanBePressed; }
    engine::Event<>& SingleClick() override { return _singleClick; }
    engine::Event<>& PointerUp() override { return _pointerUp; }
    engine::Event<>& PointerDown() override { return _pointerDown; }
    engine::Event<>& LongPress() override { return _longPress; }
    void SetInputLocked(bool isLocked) override;
    Foundation::IReadonlyProperty<float>& PressProgress() override { return _pressTask.TaskProgress(); }

private:
    void OnPointerDown();
    void OnPointerUp();
    void EnableAutoRoll();
    engine::Task<> DisableAutoRoll();

    engine::Config<BlackJack::ClicksConfig> _config;
    BlackJack::PressTask _pressTask{_config->PressTime};
    bool _isCanBePressed = false;
    engine::Event<> _singleClick, _pointerUp, _pointerDown, _longPress;
    engine::Ref<Ui::ClicksHandler> _clicksHandler;
    engine::Subscriptions _deckSubscriptions;
    engine::Subscription _holdSubscription;
    engine::Inject<BlackJack::IAutoRollService> _autoRollService;
};

}
