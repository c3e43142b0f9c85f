#pragma once

#include "boot/IAnalyticService.hpp"
#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IDeckClickController.hpp"
#include "features/blackjack/decks/DeckConfigs.hpp"
#include "features/blackjack/input/PressTask.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "tools/api/IGameSimulatorService.hpp"
#include "ui/components/ClicksHandler.hpp"

namespace Features::BlackJack {

// A tap draws; a hold makes the hands draw by themselves until the next tap.
class DeckClickController final : public engine::Object, public IDeckClickController {
public:
    DeckClickController();

    void Init(Foundation::Actor& deckView) override;
    void EnableDeckButton() override;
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
    void OnHoldFinished();
    void EnableAutoRoll();
    engine::Task<> DisableAutoRoll();

    engine::Config<ClicksConfig> _config;
    PressTask _pressTask{_config->PressTime};
    bool _isCanBePressed = false;
    std::optional<double> _earlyTap;
    engine::Event<> _singleClick, _pointerUp, _pointerDown, _longPress;
    engine::Ref<Ui::ClicksHandler> _clicksHandler;
    engine::Subscriptions _deckSubscriptions, _holdSubscription;
    engine::Inject<IAutoRollService> _autoRollService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _kingdomAdvancementContentOpener;
    engine::Inject<Tools::IGameSimulatorService> _gameSimulatorService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

}
