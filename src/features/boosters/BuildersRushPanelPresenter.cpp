#include "features/boosters/BuildersRushPanelPresenter.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::Boosters {

using engine::Task;

Task<> BuildersRushPanelPresenter::Initialize() {
    const auto& discounts = _buildersRushData->Discount;
    Panel()->DiscountText->SetText(
        fmt::format("-{0} %", discounts.empty() ? 0 : *std::ranges::max_element(discounts)));
    _subscriptions += Panel()->MoveToBuildMetaButton->Clicked.Subscribe([this] { MoveToBuildMeta(); });
    return BoosterPanelPresenter::Initialize();
}

void BuildersRushPanelPresenter::MoveToBuildMeta() {
    auto& table = *_gameModesService->BlackJack();
    if (table.Resolve<BlackJack::IBlackJackInputToUIService>()->CanInput())
        _panelService->HidePanelWithAnimation<BuildersRushPanel>();
    table.Resolve<BlackJack::IBlackJackScreen>()->MoveToBuildMeta(); // which knows what a refused tap does
}

}
