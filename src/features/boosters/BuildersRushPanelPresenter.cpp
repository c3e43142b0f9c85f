#include "features/boosters/BuildersRushPanelPresenter.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::Boosters {

using engine::Task;

Task<> BuildersRushPanelPresenter::Initialize() {
    const auto& discounts = _buildersRushData->Discount;
    Panel()->DiscountText->SetText(
        fmt::format("{0}% off", discounts.empty() ? 0 : *std::ranges::max_element(discounts)));
    _subscriptions += Panel()->MoveToBuildMetaButton->Clicked.Subscribe([this] { MoveToBuildMeta(); });
    return BoosterPanelPresenter::Initialize();
}

void BuildersRushPanelPresenter::MoveToBuildMeta() {
    _panelService->HidePanelWithAnimation<BuildersRushPanel>();
    _gameModesService->BlackJack()->Resolve<BlackJack::IBlackJackScreen>()->MoveToBuildMeta();
}

}
