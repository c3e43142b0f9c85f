#include "features/boosters/BoosterDataLoader.hpp"

#include "balance/BalanceTables.hpp"

namespace Features::Boosters {

using Balance::BalanceTables;

namespace {

std::string Document(BoosterType boosterType) {
    return boosterType == BoosterType::BigDeal ? "BoosterBigDealMania"
                                               : "Booster" + engine::NameOf(boosterType);
}

template <class Types>
void AddTablesOf(BoosterType boosterType) {
    BalanceTables::Add<BoosterDefinitionContainer>(Document(boosterType) + ".Definition");
    BalanceTables::Add<Types>(Document(boosterType) + ".Type");
}

}

void BoosterDataLoader::AddTables() {
    AddTablesOf<BoosterTimingContainer>(BoosterType::BigDeal);
    AddTablesOf<BuildersRushTypeContainer>(BoosterType::BuildersRush);
    AddTablesOf<BoosterTimingContainer>(BoosterType::StampsFestival);
    AddTablesOf<GoldenMadnessSettingsContainer>(BoosterType::GoldenMadness);
}

std::string BoosterDataLoader::TypeTable(BoosterType boosterType) { return Document(boosterType) + ".Type"; }

std::string BoosterDataLoader::GetTypeFor(BoosterType boosterType, const std::string& id,
                                          int biomeNumber) const {
    const std::string table = Document(boosterType) + ".Definition";
    if (const auto* row = Balance::TableOf<BoosterDefinitionContainer>(*_balance, table).Get(id, biomeNumber))
        return row->Type;
    throw std::out_of_range("The table " + table + " is empty");
}

engine::TimeSpan BoosterDataLoader::GetTimeFor(BoosterType boosterType, const std::string& id,
                                               int biomeNumber) const {
    const std::string type = GetTypeFor(boosterType, id, biomeNumber);
    if (const auto* row = Balance::TableOf<IBoosterTimings>(*_balance, TypeTable(boosterType)).Get(type))
        return std::chrono::minutes(row->TimeInMinutes);
    throw std::out_of_range("The table " + TypeTable(boosterType) + " has no type " + type);
}

}
