#pragma once

#include "features/hints/HintTooltip.hpp"
#include "features/plinko/rules/PlinkoSaveData.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "ui/components/ClicksHandlerUI.hpp"

namespace Features::Plinko {

// A prize on the bar. A touch tells how many tickets it still needs.
class PlinkoProgressRewardViewMonoComponent final : public engine::Component {
public:
    void Show(const PlinkoProgressRewardData& prize, const PlinkoSaveData& record);
    // The tick takes the picture's place.
    engine::Task<> PlayCompleted(engine::CancellationToken token);

private:
    void SetCompleted();

    engine::Ref<Rewards::RewardViewMonoComponent> _reward;
    engine::Ref<engine::Image> _completedTick;
    engine::Ref<Ui::ClicksHandlerUI> _clicksHandlerUI;
    engine::SpriteHandle _ticketIcon;
    std::string _hintText;
    engine::Subscription _touches;
    engine::Inject<Hints::HintTooltip> _hintTooltip;

    BOOST_DESCRIBE_CLASS(PlinkoProgressRewardViewMonoComponent, (), (), (),
                         (_reward, _completedTick, _clicksHandlerUI, _ticketIcon, _hintText))
};

}
