#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/time/DateTime.hpp"
#include "features/boosters/BoosterDefinitionContainer.hpp"
#include "features/boosters/BoosterTypeContainer.hpp"
#include "features/boosters/kinds/BoosterType.hpp"

namespace Features::Boosters {

// Finds out what a booster id means in a kingdom. A table that can't tell raises std::out_of_range.
class BoosterDataLoader final : public engine::Object {
public:
    // The tables of all boosters.
    static void AddTables();

    engine::TimeSpan GetTimeFor(BoosterType boosterType, const std::string& id, int biomeNumber) const;
    std::string GetTypeFor(BoosterType boosterType, const std::string& id, int biomeNumber) const;
    // The row with what the booster does; the first one for an unknown name.
    template <class Types>
    auto TypeOf(BoosterType boosterType, const std::string& typeName) const {
        if (const auto* row = Balance::TableOf<Types>(*_balance, TypeTable(boosterType)).GetByType(typeName))
            return *row;
        throw std::out_of_range("The table " + TypeTable(boosterType) + " is empty");
    }

private:
    static std::string TypeTable(BoosterType boosterType);

    engine::Inject<Balance::IGlobalBalanceService> _balance;
};

}
