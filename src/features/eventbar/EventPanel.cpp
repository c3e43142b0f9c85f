#include "features/eventbar/EventPanel.hpp"

#include "features/handevents/EventBarReward.hpp"

namespace Features::EventBar {

engine::Task<> EventPanelPresenter::Initialize() {
    Panel()->ResolveMonoComponent<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(*_dateTimeCounter);
    const auto& rewards = _eventBarRewardsService->FinalReward().Rewards;
    Panel()->FinalReward->Holder().SetActive(!rewards.empty());
    if (!rewards.empty())
        Panel()->FinalReward->Initialize(rewards.front());
    return {};
}

}
