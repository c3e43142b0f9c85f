/*
 * Registers the balance tables that rewards read, turns coefficient rows into values and looks up
 * the luck of a purchase. Tables have to be added before the lookups can find their rows.
 */
#include "rewards/RewardTables.hpp"

#include "balance/BalanceTables.hpp"
#include "balance/EqualityContainer.hpp"
#include "features/eventbar/CardEventProbabilitiesDataContainer.hpp"
#include "logging/Log.hpp"

namespace Rewards {

using Balance::BalanceTables;
using Foundation::ParseExtension;

void RewardTables::Add() {
    BalanceTables::AddAll<Balance::EqualityContainer, LuckyNetworkContainer, InAppLuckyNetworkContainer,
                          BuildMetaFinalDataContainer,
                          Features::EventBar::CardEventProbabilitiesDataContainer>();
    // One container class serves three tables, so each is added under its own name.
    BalanceTables::Add<BiomeMultiplierDataContainer>(GameCoefficients);
    BalanceTables::Add<BiomeMultiplierDataContainer>(ShopCoefficients);
    BalanceTables::Add<BiomeMultiplierDataContainer>(ChestCoefficients);
}

BiomeMultiplierData BiomeMultiplierData::FromCells(const Balance::TableCells& cells) {
    // An empty Energy cell becomes 1, the field's own default, and never reaches the number
    // parser.
    return {.KingdomsLevel = cells.Read("Kingdoms", &ParseExtension::TryParseToInt),
            .Money = cells.Read("Money", &ParseExtension::TryParseToShare),
            .Energy = ParseExtension::IsFieldEmpty(cells.Text("Energy"))
                          ? 1
                          : cells.Read("Energy", &ParseExtension::TryParseToInt)};
}

// Both ends of a band belong to it and the first fitting row wins: with bands 1 to 5 and 5 to 10,
// a price of 5 takes the first.
int InAppLuckyNetworkContainer::GetInAppLuckyCount(const std::string& luckyPlace, float price) const {
    for (const InAppLuckyNetworkData& row : Rows())
        if (row.LuckyPlace == luckyPlace && row.InAppMinPrice <= price && price <= row.InAppMaxPrice)
            return row.CountLucky;
    // Only picks the message: the place is known but no band fits the price, or the place has no
    // row at all.
    if (FindBy(&InAppLuckyNetworkData::LuckyPlace, luckyPlace))
        Log::Balance::Error("No exist lucky for {} with price {}", luckyPlace, price);
    else
        Log::Balance::Error("No exist lucky for in-app with key {}", luckyPlace);
    return 0;
}

}
