#include "features/eventbar/EventPanelPresenter.hpp"

#include "features/eventbar/EventBarReward.hpp"
#include "features/hints/RewardWithHint.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"

namespace Features::EventBar {

engine::Task<> EventPanelPresenter::Initialize() {
    Panel()->ResolveMonoComponent<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(*_dateTimeCounter);
    const auto& rewards = _eventBarRewardsService->FinalReward().Rewards;
    Panel()->FinalReward->Holder().SetActive(!rewards.empty());
    if (!rewards.empty())
        Hints::ShowRewardWithHint(*Panel()->FinalReward, rewards.front());
    return {};
}

}
