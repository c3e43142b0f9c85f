#include "features/competitions/panel/CompetitionGiveout.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> CompetitionGiveout::Play(TemplateHandle title, bool areKnown) {
    if (!_giveoutRewardsService->RewardsExist())
        co_return;
    Window().SetupTitle(std::move(title));
    Window().Next.AreKnown = areKnown;
    co_await _giveoutRewardsService->PlayRewardsGiveout();
}

Task<> CompetitionGiveout::TakeOver(Ref<Ui::PanelBase> window, TemplateHandle title) {
    constexpr bool areKnown = true;
    return Window().TakeOver(std::move(window), [this, title] { return Play(title, areKnown); });
}

Task<> CompetitionGiveout::PlaySoon(TemplateHandle title, bool areKnown) {
    if (_giveoutRewardsService->RewardsExist())
        co_await _globalEventsRewardsService->ApplyGiveoutLogic(
            [this, title, areKnown] { return Play(title, areKnown); });
}

Rewards::RewardsPanelPresenter& CompetitionGiveout::Window() const {
    return _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
}

}
