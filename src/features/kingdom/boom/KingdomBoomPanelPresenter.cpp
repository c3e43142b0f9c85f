#include "features/kingdom/boom/KingdomBoomPanelPresenter.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/drawing/Sprites.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"

#include <fmt/format.h>

namespace Features::Kingdom {

using namespace engine;

Task<> KingdomBoomPanelPresenter::Initialize() {
    Panel()->Countdown->Initialize(*_dateTimeCounter);
    Panel()->Kingdom->SetSprite(
        Sprites::Get(fmt::format("kingdom_{}/map", _biomeService->GetCurrentKingdomLevel())));
    for (const Rewards::SharedReward& reward : _service->Rewards())
        _rewardsViewFactory->Spawn(reward, *Panel()->RewardsRoot, "Event_KingdomBoom");
    _subscriptions += Panel()->MoveToBuildMetaButton->Clicked.Subscribe([this] { MoveToBuildMeta(); });
    return {};
}

void KingdomBoomPanelPresenter::MoveToBuildMeta() {
    auto& table = *_gameModesService->BlackJack();
    if (table.Resolve<BlackJack::IBlackJackInputToUIService>()->CanInput())
        _panelService->HidePanelWithAnimation(Global::PanelName::KingdomBoomPanel);
    table.Resolve<BlackJack::IBlackJackScreen>()->MoveToBuildMeta(); // which knows what a refused tap does
}

}
