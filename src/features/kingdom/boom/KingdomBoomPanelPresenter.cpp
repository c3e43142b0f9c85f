#include "features/kingdom/boom/KingdomBoomPanelPresenter.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/drawing/Sprites.hpp"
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
    _panelService->HidePanelWithAnimation(Global::PanelName::KingdomBoomPanel);
    _gameModesService->BlackJack()->Resolve<BlackJack::IBlackJackScreen>()->MoveToBuildMeta();
}

}
