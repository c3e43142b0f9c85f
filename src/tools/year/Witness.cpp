/*
 * Checks a running game against the balances of the server. Requests that the line has worked come
 * in through HearServer, which turns them into changes of balance and sends them to the promise
 * book or to a check of their own. Look is called between taps and compares the purse only when no
 * request is waiting. Follow has to come before Look, since it sets the game that the checks read.
 * A fault is kept, not raised, so the caller has to ask for it.
 */
#include "tools/year/Witness.hpp"

#include "backend/NakamaPoolRequests.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "engine/reflection/Json.hpp"
#include "features/blackjack/rewards/HandPayment.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/progression/IQuestService.hpp"
#include "rewards/model/IEqualityService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/year/Belongings.hpp"
#include "tools/year/PromisedRewards.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Tools {

using namespace engine;
using Features::Progression::QuestType;

namespace {

// What nobody promises.
bool HappensByItself(const std::string& source) {
    // Sources are compared exactly, so a space at the end makes another name.
    static const std::set<std::string> sources{
        // The first coins, the energy that comes with time, and what raiders take.
        "StartConfig", "Event Deck Energy", "BotsStealMoney", "BotsAttack", "BuildMeta",
        // Hidden luck.
        "Add lucky", "Add lucky ", "Add lucky from bag", "Subtract lucky ",
        // Bets in events, and how their currencies begin.
        "Spin Activate", "AutoBattleSpins", "plinko ball", "PlinkoBoost", "Plinko First Open"};
    return sources.contains(source);
}

}

Witness::Witness(BackEnd::ServerLine& line)
    : _line(line),
      _serverListener(line.Worked.Subscribe([this](const auto& request) { HearServer(request); })) {}

void Witness::Follow(Scope& game) {
    _game = &game;
    // Done for every new game, even after a plain close: what was still in the air becomes
    // uncertain, and the book no longer insists on it.
    _book.NoteKill();
    _hand.clear(); // whole, but never shown
    // The present give-out is fetched before Bind runs, so the new one stands before it and not
    // before itself.
    game.Bind<PromisedRewards, Rewards::IGiveoutRewardsService>(&_book,
                                                                &game.Get<Rewards::IGiveoutRewardsService>());
    _handListener =
        game.Get<Features::Progression::IQuestService>().QuestUpdate().Subscribe([this](QuestType type, int) {
            if (type == QuestType::BlackJackCard)
                CompareHand();
        });
}

void Witness::Look() {
    // Read after a tap, so that the next purchase is held against the prices that were on offer
    // before it.
    ReadPrices();
    if (IsCalm())
        _belongings.clear();
    // Keeps the lowest amount: 5, then 3, then 4 while requests wait leaves 3. The first sight of
    // a name sets its start.
    for (const auto& [name, amount] : BelongingsOf(*_game))
        _belongings[name] = std::min(_belongings.try_emplace(name, amount).first->second, amount);
    // While requests wait, the game may be ahead of the server, and a comparison would report
    // differences that are still to be settled.
    if (!IsCalm())
        return;
    _book.NoteCalm();
    for (const auto& [beginning, content] : BagsOf(*_game))
        _book.SeeBag(beginning, content);
    ComparePurse();
}

bool Witness::IsCalm() const { return _game->Get<BackEnd::NakamaPoolRequests>().IsEmpty(); }

// A chest that was being opened may have brought more, and an event may have ended.
void Witness::CompareBelongings() {
    // Only a fall below the least is a fault. A name that was not there before is measured against
    // 0.
    for (const auto& [name, amount] : BelongingsOf(*_game))
        if (const std::int64_t least = _belongings[name]; amount < least)
            NoteFault(fmt::format("There were {} {}, now there are {}", least, name, amount));
}

Purse Witness::CoinsForCurrencies() const {
    auto& exchange = _game->Get<Rewards::IEqualityService>();
    return {{"plinko_balls", exchange.Swap(Rewards::EventReward(1))->Value()}};
}

void Witness::HearServer(const GameServers::HttpRequest& request) {
    const bool isBatch = request.Path.ends_with("/batch_update");
    if (!isBatch && !request.Path.ends_with("/update_wallet"))
        return;
    // The body is a JSON string that holds JSON itself, so it is parsed twice. A batch wraps its
    // payload in one more string.
    Json call = ParseJson(ParseJson(request.Body).get<std::string>());
    if (isBatch)
        call = ParseJson(call[0]["RPCPayload"].get<std::string>());
    Purse change; // of the balances, since a call that is sent again changes nothing
    for (const auto& [currency, amount] : call["changeset"].items()) {
        const std::int64_t now = _line.Server.Balance(currency);
        // The purse takes the new balance in the same step: from 500 to 450 gives -50, and hearing
        // 450 again gives 0 and is left out. A currency not heard of before starts at 0.
        if (const std::int64_t difference = now - std::exchange(_purse[currency], now))
            change[currency] = difference;
    }
    if (!change.empty())
        HearPayment(request.Headers.at("x-call-id"), call["metadata"].items().begin().key(), change);
}

void Witness::HearPayment(const std::string& name, const std::string& source, const Purse& change) {
    ++_sources[source].Times;
    Add(_sources[source].Changes, change);
    // Held back until the hand is shown; CompareHand then takes all of it.
    if (source == "BlackJack")
        Add(_hand, change);
    else if (source == "BuildMeta Upgrade")
        ComparePrice(change);
    else if (source == "LostWallet")
        CompareExchange(change);
    else if (!_book.Pay(name, change, CoinsForCurrencies()) &&
             !_book.Pay(source, change, CoinsForCurrencies()) && !HappensByItself(source))
        NoteFault(fmt::format("Nobody has promised {} for {}", TextOf(change), source));
}

// The money has to match the balls that went: -4 balls at 25 coins each ask for exactly 100 money.
void Witness::CompareExchange(Purse change) {
    if (change["money"] != -change["plinko_balls"] * CoinsForCurrencies()["plinko_balls"])
        NoteFault(fmt::format("What is left of the balls became {}", TextOf(change)));
}

void Witness::ReadPrices() {
    _prices.clear();
    for (const auto& building : _game->Get<Features::Kingdom::IUpgradeStorage>().Data().ElementUpgradeData)
        _prices.insert(building.PriceForNextStep());
}

// A change of -300 money needs a building on offer for 300, and exactly one crown with it. The
// prices are read again only when the known ones don't fit.
void Witness::ComparePrice(Purse change) {
    if (!_prices.contains(-change["money"]))
        ReadPrices(); // a discount may have ended
    if (!_prices.contains(-change["money"]) || change["crown"] != 1)
        NoteFault(fmt::format("No building was offered for {}", TextOf(change)));
}

void Witness::CompareHand() {
    const auto& table = *_game->Get<Boot::IGameModesService>().BlackJack();
    const auto& prize = table.Resolve<Features::BlackJack::HandPayment>()->Prize();
    // The bet has already gone from the server's balance, so a bet of 5 that wins no energy shows
    // as -5.
    const Purse shown{{"energy", prize.Energy - prize.Bet},
                      {"money", prize.Coins},
                      {"shields", prize.Shields},
                      {"fold_currency", prize.FoldCurrency}};
    const Purse done = std::exchange(_hand, {});
    // The texts leave out zeros and follow the order of names, so a prize of 0 shields equals no
    // entry for shields.
    if (TextOf(shown) != TextOf(done))
        NoteFault(fmt::format("A hand has shown {}, but brought {}", TextOf(shown), TextOf(done)));
}

void Witness::ComparePurse() {
    auto& wallet = _game->Get<Rewards::Wallet>();
    for (const Rewards::Account* account : wallet.Accounts()) {
        // A balance below zero counts as 0 before the winnings are added: -20 with winnings of 50
        // is shown as 50.
        const std::int64_t shown = std::max<std::int64_t>(account->Balance.Value(), 0) + account->Winnings();
        if (shown != _purse[account->Key()])
            NoteFault(fmt::format("The purse has {} {}, the server {}", shown, account->Key(),
                                  _purse[account->Key()]));
    }
    // A raid that a kill cuts off takes the floor and spares the crown.
    if (const std::int64_t floors = CountFloors(*_game); floors > _purse["crown"])
        NoteFault(fmt::format("There are {} crowns for {} floors", _purse["crown"], floors));
}

// Later faults are dropped, as they may only follow from the first.
void Witness::NoteFault(const std::string& what) {
    if (_fault.empty())
        _fault = what;
}

}
