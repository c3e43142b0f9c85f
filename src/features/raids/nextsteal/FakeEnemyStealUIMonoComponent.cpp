/*
 * Fills the view of the next robbery: the victim and the sum once at the start, the bet again
 * after each change. The bet's data come from services of the blackjack table, which are resolved
 * anew through the game modes service. A change goes from the subscription to FollowBet(), which
 * waits for the table's input and then has UpdateNextStealView() read the present values.
 */
#include "features/raids/nextsteal/FakeEnemyStealUIMonoComponent.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/MultiplierUIPanelConfiguration.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "foundation/text/PlayerNameConverter.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

#include <algorithm>

namespace Features::Raids {

using namespace engine;
using BlackJack::INextDeckStorage;

void FakeEnemyStealUIMonoComponent::OnStarted() {
    const FakePlayer& victim = _fakePlayersService->FakeEnemyForSteal();
    _enemyIcon->SetSprite(victim.Icon);
    std::string name = Foundation::PlayerNameConverter::FormatName(victim.Name, _nameLength);
    if (!_nameEnd.empty()) // that is in capitals
        std::ranges::transform(name, name.begin(),
                               [](unsigned char letter) { return char(std::toupper(letter)); });
    _enemyName->SetText(name + _nameEnd);
    _countMoney->SetText(
        Foundation::TextToLettersConverter::FormatValue(_fakePlayersService->CountStealMoney(), 2));
    // It changes with the energy too.
    _betChanges =
        _gameModesService->BlackJack()->Resolve<INextDeckStorage>()->OnDeckMultiplierChanged().Subscribe(
            [this] { FollowBet(); });
    UpdateNextStealView();
}

// Several changes in a row start several waits. That does no harm, since the new bet isn't carried
// along but read after the wait.
Task<> FakeEnemyStealUIMonoComponent::FollowBet() {
    const auto& table = *_gameModesService->BlackJack();
    // The component can be destroyed during the wait, so the wait is tied to its token.
    co_await table.Resolve<BlackJack::IBlackJackInputToUIService>()->WaitForInput(DestroyToken());
    UpdateNextStealView();
}

void FakeEnemyStealUIMonoComponent::UpdateNextStealView() {
    const auto& table = *_gameModesService->BlackJack();
    const auto& look = *table.Resolve<BlackJack::MultiplierUIPanelConfiguration>();
    const bool isMax = table.Resolve<INextDeckStorage>()->NeedToShowMaxBetView();
    _panelMultiplier->Holder().SetActive(
        _contentOpener->IsContentOpened(Progression::KingdomAdvancementCardType::Bet));
    _panelMultiplier->SetSprite(look.SpriteOf(isMax));
    _multiplier->SetText("x" +
                         std::to_string(table.Resolve<BlackJack::IDeckLevelsService>()->GetMultiplier()));
    _multiplier->SetOutlineColor(look.ColorOf(isMax));
}

}
