#pragma once

#include "features/autobattle/battle/AutoBattleCards.hpp"

#include <algorithm>
#include <vector>

namespace Features::AutoBattle {

struct AttackCardData {
    AutoBattleCardType CardType{};
    int Value = 0;
};
BOOST_DESCRIBE_STRUCT(AttackCardData, (), (CardType, Value))

struct CombinationAttackCardsData {
    CombinationAttackCardsType CombinationType{};
    int Value = 0;
};
BOOST_DESCRIBE_STRUCT(CombinationAttackCardsData, (), (CombinationType, Value))

// What a card is worth at the lowest bet: damage for swords, money for coins. Three equal cards are worth
// their own value instead.
struct AutoBattleCardsAttackConfig {
    static constexpr const char* FileName = "autobattle/CardsAttack";

    std::vector<AttackCardData> AttackCardData;
    std::vector<CombinationAttackCardsData> CombinationAttackCardsData;

    // Nothing for a kind that isn't listed.
    int ValueOf(AutoBattleCardType type) const {
        const auto row = std::ranges::find(AttackCardData, type, &AutoBattle::AttackCardData::CardType);
        return row == AttackCardData.end() ? 0 : row->Value;
    }
    int ValueOf(CombinationAttackCardsType type) const {
        const auto row = std::ranges::find(CombinationAttackCardsData, type,
                                           &AutoBattle::CombinationAttackCardsData::CombinationType);
        return row == CombinationAttackCardsData.end() ? 0 : row->Value;
    }
};
BOOST_DESCRIBE_STRUCT(AutoBattleCardsAttackConfig, (), (AttackCardData, CombinationAttackCardsData))

}
