#include "features/competitions/panel/CompetitionGiveout.hpp"

#include "engine/base/AtEnd.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"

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

Task<> CompetitionGiveout::Interrupt(Ref<Ui::PanelBase> window, TemplateHandle title) {
    if (!_giveoutRewardsService->RewardsExist() || _giveoutRewardsService->GiveoutInProgress())
        co_return; // the player has just closed it
    const CancellationToken token = window->DestroyToken();
    const Vector2 place = window->GetRect().AnchoredPosition();
    const AtEnd comeBack([window, place] {
        if (!window)
            return;
        window->GetRect().SetAnchoredPosition(place);
        window->ResolveMonoComponent<Ui::PanelAnimationsMonoComponent>()->Show();
    });
    window->ResolveMonoComponent<Ui::PanelAnimationsMonoComponent>()->SetInputState(false);
    constexpr bool areKnown = true;
    const Task<> giveout = Play(std::move(title), areKnown);
    co_await Window().CoverOrEnd(giveout);
    // A give-out shows all windows again before its coins have landed, and an inactive list loses its rows.
    constexpr Vector2 outOfSight{0, 10000};
    if (window)
        window->GetRect().SetAnchoredPosition(outOfSight);
    co_await giveout;
    co_await _flyingEffectsService->WaitForLast(token);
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
