#pragma once

#include "engine/ui/Button.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/minislot/panel/MiniSlotCounter.hpp"
#include "features/minislot/panel/MiniSlotEnterBonusAnimationMonoComponent.hpp"
#include "features/minislot/panel/MiniSlotLampsMonoComponent.hpp"
#include "features/minislot/panel/MiniSlotProgressUIMonoComponent.hpp"
#include "features/minislot/panel/MiniSlotSpinButtonViewMonoComponent.hpp"
#include "features/minislot/panel/MiniSlotViewMonoComponent.hpp"
#include "ui/components/ClicksHandler.hpp"
#include "ui/panels/PanelBase.hpp"
#include "ui/widgets/Bubble.hpp"

namespace Features::MiniSlot {

// The machine, and below it all that the player does.
class MiniSlotGamePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> ExitButton, TakeWinButton, MultiplySpinButton;
    engine::Ref<Ui::ClicksHandler> SpinButton;
    engine::Ref<MiniSlotSpinButtonViewMonoComponent> SpinButtonView;
    engine::Ref<MiniSlotViewMonoComponent> Reel;
    engine::Ref<MiniSlotLampsMonoComponent> Lamps;
    engine::Ref<MiniSlotProgressUIMonoComponent> CoinsProgress, EnergyProgress;
    // Won, and not yet taken.
    engine::Ref<MiniSlotCounter> CurrentCoins, CurrentEnergy;
    // Taken.
    engine::Ref<engine::Text> AllMoney, AllEnergy;
    engine::Ref<engine::CanvasGroup> BottomRewards;
    engine::Ref<engine::Text> CountSpins, Multiplier;
    engine::Ref<Ui::Bubble> SwordsBubble, BetBubble;
    engine::Ref<engine::CanvasGroup> MultiplierGroup;
    engine::Ref<engine::SceneObject> BetNotice;
    engine::Ref<engine::CanvasGroup> MaxBetTitle;
    engine::Ref<engine::Image> BonusSkin; // over the machine's usual one
    engine::Ref<engine::Transform> Machine, Console;
    engine::Ref<MiniSlotEnterBonusAnimationMonoComponent> EnterBonus;
    engine::Ref<engine::Transform> MoneyFXTarget;

private:
    BOOST_DESCRIBE_CLASS(MiniSlotGamePanel, (),
                         (ExitButton, TakeWinButton, MultiplySpinButton, SpinButton, SpinButtonView, Reel,
                          Lamps, CoinsProgress, EnergyProgress, CurrentCoins, CurrentEnergy, AllMoney,
                          AllEnergy, BottomRewards, CountSpins, Multiplier, SwordsBubble, BetBubble,
                          MultiplierGroup, BetNotice, MaxBetTitle, BonusSkin, Machine, Console, EnterBonus,
                          MoneyFXTarget),
                         (), ())
};

}
