#include "features/competitions/league/HunterLeagueWarmupEntity.hpp"

namespace Features::Competitions {

using namespace engine;
using Global::PanelName;

Task<bool> HunterLeagueWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    const auto* shop = _globalBalanceService->Get<HunterLeagueShopContainer>();
    const auto* quests = _globalBalanceService->Get<HunterLeagueQuestContainer>();
    const auto* hunts = _globalBalanceService->Get<HunterLeagueRoyalHuntContainer>();
    if (!shop || !quests || !hunts)
        co_return false;
    ShopData = shop->Get(DefinitionData().ShopId);
    QuestData = quests->Get(DefinitionData().QuestId);
    RoyalHuntData = hunts->Get(DefinitionData().DucksId);
    co_return !ShopData.empty() && !QuestData.empty() && RoyalHuntData;
}

Task<bool> HunterLeagueWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(PanelName::HunterLeaguePanel, "templates/competitions/HunterLeaguePanel");
    co_return true;
}

}
