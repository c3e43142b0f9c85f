#include "features/comingsoon/HandPrize.hpp"

#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "markov/blackjack/BonusModeCoins.hpp"

namespace Features::ComingSoon {

using BlackJack::UniqueResultType;
using Progression::KingdomAdvancementCardType;

namespace {

KingdomAdvancementCardType CardOf(UniqueResultType result) {
    return result == UniqueResultType::Jacks    ? KingdomAdvancementCardType::Attack
           : result == UniqueResultType::Queens ? KingdomAdvancementCardType::Raids
                                                : KingdomAdvancementCardType::Royal_hunt;
}

}

std::int64_t HandPrize::Take() {
    const auto& table = _gameModesService->BlackJack();
    auto* hand = table ? table->Resolve<Markov::BlackJackMarkovProcessData>() : nullptr;
    if (!hand || hand->Result < UniqueResultType::Jacks || hand->Result > UniqueResultType::Kings)
        return 0;
    const int level = _cards->ClaimedLevel(CardOf(hand->Result));
    const auto& robbery = Balance::TableOf<Balance::GatesRobberyRewardsDataContainer>(*_globalBalanceService);
    const std::int64_t coins =
        table->Resolve<BlackJack::IDeckLevelsService>()->GetMultipliedValue(Markov::BonusModeCoins(
            *hand, *_globalBalanceService, level, robbery.GetRewardByCardLevel(level).MinReward));
    const std::string game = engine::NameOf(hand->Result);
    hand->CleanUp(); // a hand is paid once
    hand->CoinCap += coins;
    _wallet->Money.Add(coins, Foundation::MetaDataCreator::Create("BlackJack", game));
    return coins;
}

}
