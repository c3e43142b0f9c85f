#include "tools/debug/tabs/RewardsTab.hpp"

#include <algorithm>

namespace Tools {

using namespace engine;
using Features::Boosters::BoosterType;
using Rewards::MainRewardType;

namespace {

struct DebugBooster {
    const char* Title;
    BoosterType Type;
    const char* Id; // in its table
};
constexpr DebugBooster boosters[]{{"Stamps festival", BoosterType::StampsFestival, "Usual"},
                                  {"Golden madness", BoosterType::GoldenMadness, "Usual"},
                                  {"Builders rush", BoosterType::BuildersRush, "Usual"},
                                  {"Big deal", BoosterType::BigDeal, "BuffBigDealMania_03"}};

std::vector<MainRewardType> AllChests() {
    std::vector<MainRewardType> chests;
    for (const EnumValue& kind : TypeOf<MainRewardType>().Values)
        if (const auto chest = MainRewardType(kind.Value); IsChest(chest))
            chests.push_back(chest);
    return chests;
}

}

DebugSection RewardsTab::Boosters() {
    DebugSection section{.Title = "Boosters"};
    for (const auto& [title, booster, id] : boosters)
        section.Actions.push_back(
            {.Label = title,
             .Run = [this, booster, id](const DebugValues&) { return Switch(booster, id); },
             .Panel = DebugPanelAfter::Stays,
             .IsOn = [this, booster] { return _globalBoosterService->IsBoosterActive(booster); }});
    return section;
}

Task<> RewardsTab::Switch(BoosterType booster, std::string id) {
    if (_globalBoosterService->IsBoosterActive(booster)) {
        _globalBoosterService->Deactivate(booster);
        co_return;
    }
    co_await _panelService->HidePanelForce(Global::PanelName::DebugPanel);
    co_await _globalBoosterService->Activate(*_rewardTypeExtensions->CreateBoosterReward(booster, id), "");
}

DebugSection RewardsTab::CoinsAndEnergy() {
    return {.Title = "Rewards",
            .Inputs = {{.Label = "Coins", .Value = 1000, .Step = 1000},
                       {.Label = "Energy", .Value = 1000, .Step = 100}},
            .Actions = {{"Give", [this](const DebugValues& amounts) {
                             return Give({std::make_shared<Rewards::MoneyReward>(amounts[0]),
                                          std::make_shared<Rewards::EnergyReward>(amounts[1])},
                                         "Debug");
                         }}}};
}

DebugSection RewardsTab::Chests() {
    DebugSection section{.Title = "Chests"};
    for (const MainRewardType chest : AllChests()) {
        std::string name = NameOf(chest);
        std::ranges::replace(name, '_', ' ');
        section.Inputs.push_back({.Label = name});
    }
    section.Actions = {{.Label = "Give",
                        .Run = [this](DebugValues counts) { return GiveChests(std::move(counts)); },
                        .Panel = DebugPanelAfter::Stays}};
    return section;
}

Task<> RewardsTab::GiveChests(DebugValues counts) {
    Rewards::RewardsList chests;
    const std::vector<MainRewardType> kinds = AllChests();
    for (std::size_t index = 0; index < kinds.size(); ++index)
        for (std::int64_t chest = 0; chest < counts[index]; ++chest)
            chests.push_back(_chestDataService->GetChestReward(kinds[index]));
    if (chests.empty())
        co_return;
    co_await _panelService->HidePanelForce(Global::PanelName::DebugPanel);
    co_await Give(std::move(chests), "DEBUG CHEST");
}

Task<> RewardsTab::Give(Rewards::RewardsList rewards, std::string source) {
    _giveoutRewardsService->AddReward(rewards, Foundation::MetaDataCreator::Create(std::move(source)));
    return _giveoutRewardsService->PlayRewardsGiveout();
}

}
