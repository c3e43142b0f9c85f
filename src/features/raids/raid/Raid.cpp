/*
 * Takes a raid from the won hand to the way back to the table. Begin() fixes the game and its bet,
 * which PayoutOf(), Pay() and CountUp() then use, so it has to be called first. For a won hand the
 * payout stands already; otherwise it follows from the coins of the raid.
 */
#include "features/raids/raid/Raid.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/boosters/IGoldenMadnessService.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "foundation/values/CurrentTime.hpp"

namespace Features::Raids {

using namespace engine;

void Raid::Begin(Rewards::GameModeType mode) {
    if (_isWon)
        return; // it begins anew against another opponent
    auto& games = *_gameModesService->BlackJack()->Resolve<BlackJack::IWonGameService>();
    const auto won = games.Take();
    // A game that was won for another mode doesn't count here, and the raid is played as a visit.
    _isWon = won && won->Mode == mode;
    _game = _isWon ? *won : BlackJack::WonGame{mode, games.VisitBet()};
}

std::int64_t Raid::PayoutOf(std::int64_t coins) const {
    // In a visit 5000 coins at a bet of 3 make 15000, before Golden Madness is applied. A won game
    // pays its own coins, whatever the raid brought.
    return _isWon ? _game.Coins
                  : Boosters::WithGoldenMadness(_globalBoosterService.Find(), coins * _game.Bet);
}

Task<> Raid::Pay(std::int64_t payout, Foundation::MetaData reason) {
    _gameModesService->BlackJack()->Resolve<BlackJack::IWonGameService>()->Report(_game.Mode, _game.Bet,
                                                                                  payout);
    // A won game's payout equals its coins, so it ends here. With 15000 coins and a payout of
    // 20000, the 5000 beyond them would be given.
    if (payout <= _game.Coins)
        co_return;
    // The reward is added and given out under the same id, and the time sets it apart from earlier
    // payments of the same source.
    reason.CallId = reason.Source + " " + Foundation::CurrentTime::Now().Text();
    _giveoutRewardsService->AddReward(std::make_shared<Rewards::MoneyReward>(payout - _game.Coins), reason);
    co_await _giveoutRewardsService->GiveRewardsWithoutWindow(reason.CallId);
}

Task<> Raid::ShowSum(Task<> entry, std::int64_t won, std::int64_t payout, Ref<RaidSumMonoComponent> sum,
                     Ref<Button> next, CancellationToken token) {
    // Locked until the count has ended, so that a click can't skip it.
    next->SetInteractable(false);
    sum->SetMoneyText(0);
    co_await Foundation::Tolerate<Log::Gameplay>(
        "A raid's result isn't counted up to its end:", CountUp(std::move(entry), won, payout, sum), token);
    next->SetInteractable(true);
    co_await next->WaitForClick(token);
}

Task<> Raid::CountUp(Task<> entry, std::int64_t won, std::int64_t payout, Ref<RaidSumMonoComponent> sum) {
    co_await entry;
    // Behind "Connection lost" nobody would see it.
    co_await While([this] { return _panelService->IsOpen(Global::PanelName::ReconnectionPanel); },
                   sum->DestroyToken());
    // Held in a local so that it lasts through the count and the time for reading.
    const std::shared_ptr<void> haste = _haste->Allow();
    co_await sum->Count(won, _game.Bet, payout);
    co_await _haste->LetRead();
}

Task<> Raid::Leave(Global::PanelName panelName) {
    // Held until the new state is entered, as the panel is hidden and the table loaded in the
    // meantime.
    const auto clouds = co_await _loadingScreen->Cover();
    _moneyService->ForceUpdateView();
    _panelService->HidePanelForce(panelName);
    co_await _gameStateMachine->EnterState(Boot::GlobalState::LoadDefaultState);
}

}
