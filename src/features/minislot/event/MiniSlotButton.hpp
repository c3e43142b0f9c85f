#pragma once

#include "features/blackjack/panel/OpenGameModeMonoComponent.hpp"
#include "features/minislot/rules/MiniSlotSpinService.hpp"
#include "ui/widgets/Bubble.hpp"

namespace Features::MiniSlot {

// Leads only those to the machine who find something to do there.
class MiniSlotButton final : public engine::Component {
public:
    void OnEnabled() override;
    void OnDisabled() override { _subscriptions.Clear(); }
    void TellWaitingWin() { _winBubble->Show(); }

private:
    engine::Task<> ExplainSwords();
    void Show();

    engine::Ref<engine::Button> _button;
    engine::Ref<BlackJack::OpenGameModeMonoComponent> _way;
    engine::Ref<Ui::Bubble> _swordsBubble, _winBubble;
    engine::Subscriptions _subscriptions;
    engine::Inject<MiniSlotSpinService> _spinService;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Ui::IPanelTapGuard> _tapGuard;
    BOOST_DESCRIBE_CLASS(MiniSlotButton, (), (), (), (_button, _way, _swordsBubble, _winBubble))
};

}
