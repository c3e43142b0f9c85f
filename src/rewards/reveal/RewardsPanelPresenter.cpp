#include "rewards/reveal/RewardsPanelPresenter.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "engine/ui/Clicks.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"

namespace Rewards {

void RewardsPanelPresenter::SetupGiveout(::Rewards::SpawnType spawnType, ::Rewards::GiftType giftType,
                                         RewardsPanelCurrencyViewType currencyViewType) {
    Next.SpawnType = spawnType;
    Next.GiftType = giftType;
    Next.CurrencyViewType = currencyViewType;
}

engine::Task<> RewardsPanelPresenter::Initialize() {
    if (!_current.Title)
        return {};
    Panel()->Title->SetActive(false);
    _current.Title.Instantiate(*Panel()->Root);
    return {};
}

bool RewardsPanelPresenter::CoversScreen() const {
    return Panel() && Panel()->ResolveMonoComponent<Ui::PanelAnimationsMonoComponent>()->IsShown();
}

engine::Task<> RewardsPanelPresenter::CoverOrEnd(engine::Task<> giveout) {
    co_await engine::Until([&] { return CoversScreen() || giveout.IsFinished(); });
}

engine::Task<> RewardsPanelPresenter::TakeOver(engine::Ref<Ui::PanelBase> window,
                                               std::function<engine::Task<>()> give) {
    const auto closeButtons = window->ResolveMonoComponent<Ui::CloseButtonProviderMonoComponent>();
    co_await WaitForClick(closeButtons->CloseButtons(), window->DestroyToken());
    const engine::Task<> giveout = give();
    co_await CoverOrEnd(giveout);
    if (window && CoversScreen())
        co_await _panelService->HidePanelForce(window->PanelName());
    co_await giveout;
}

}
