#pragma once

#include "features/blackjack/decks/DeckConfigs.hpp"
#include "features/blackjack/input/PressTask.hpp"
#include "features/minislot/panel/MiniSlotGamePanelPresenter.hpp"
#include "ui/components/Haste.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::MiniSlot {

// What the player wants from the spin button. Who keeps his finger on it lets the machine spin by itself,
// until the next touch.
class MiniSlotAutoSpinRunner final : public engine::Object {
public:
    void Initialize();
    void Cleanup() { _subscriptions.Clear(); }
    bool IsAutoSpinEnabled() const { return _isAutoSpinEnabled; }
    void DisableAutoSpin() { SetEnabled(false); }
    // For the spin button's look, whenever the bonus game begins or ends.
    void ShowState();

    engine::Event<> SpinWanted;

private:
    // Hurries a spin. Once its end is in sight, the tap is meant for the next one too.
    engine::Task<> Click();
    void SetEnabled(bool isEnabled);

    engine::Config<BlackJack::ClicksConfig> _clicksConfig;
    BlackJack::PressTask _pressTask{_clicksConfig->PressTime};
    bool _isAutoSpinEnabled = false;
    engine::Subscriptions _subscriptions;
    engine::Inject<Ui::Haste> _haste;
    engine::Inject<MiniSlotSpinService> _spinService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
