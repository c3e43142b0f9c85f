/*
 * Pairs each card level with the amounts for a won and a lost attack, and leaves the lookup by
 * level to LevelContainer.
 */
#pragma once

#include "balance/LevelContainer.hpp"

namespace Balance {

// What the shot of an attack pays.
struct BiomeAttackRewardData {
    int CardLevel = 0;
    std::int64_t Win = 0;
    std::int64_t Lose = 0; // when a shield stops it
};
// A field that is missing from this list stays invisible to reflection.
BOOST_DESCRIBE_STRUCT(BiomeAttackRewardData, (), (CardLevel, Win, Lose))

class BiomeAttackDataContainer final : public LevelContainer<BiomeAttackRewardData> {
public:
    static constexpr const char* TableName = "Attack.AttackBalance";
    explicit BiomeAttackDataContainer(std::vector<BiomeAttackRewardData> rows)
        : LevelContainer(TableName, std::move(rows)) {}
    const BiomeAttackRewardData& GetRewardByCardLevel(int cardLevel) const { return RowOf(cardLevel); }
};

}

namespace Foundation {
// The field Lose is filled from the column "Loss", the other fields have no entry here.
inline constexpr ColumnName biomeAttackColumns[]{{"Lose", "Loss"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Balance::BiomeAttackRewardData>{biomeAttackColumns};
}
