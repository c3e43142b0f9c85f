#include "features/eventbar/EventPanel.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/handevents/EventBarReward.hpp"

#include <fmt/format.h>

namespace Features::EventBar {

void DeckMultiplierViewMonoComponent::OnStarted() {
    const auto& table = *_gameModesService->BlackJack();
    const auto& look = *table.Resolve<BlackJack::MultiplierUIPanelConfiguration>();
    const bool isMaxBet = table.Resolve<BlackJack::INextDeckStorage>()->NeedToShowMaxBetView();
    _text->SetText(fmt::format("x{}", table.Resolve<BlackJack::IDeckLevelsService>()->GetMultiplier()));
    _text->SetOutlineColor(look.ColorOf(isMaxBet));
    _text->SetShadowColor(look.ColorOf(isMaxBet));
    _badge->SetSprite(look.SpriteOf(isMaxBet));
}

engine::Task<> EventPanelPresenter::Initialize() {
    Panel()->ResolveMonoComponent<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(*_dateTimeCounter);
    const auto& rewards = _eventBarRewardsService->FinalReward().Rewards;
    Panel()->FinalReward->Holder().SetActive(!rewards.empty());
    if (!rewards.empty())
        Panel()->FinalReward->Initialize(rewards.front());
    return {};
}

}
