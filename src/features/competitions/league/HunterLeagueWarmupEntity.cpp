#include "features/competitions/league/HunterLeagueWarmupEntity.hpp"

namespace Features::Competitions {

using namespace engine;
using Global::PanelName;

Task<bool> HunterLeagueWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    auto& balance = *_globalBalanceService;
    ShopData = Balance::TableOf<HunterLeagueShopContainer>(balance).Get(DefinitionData().ShopId);
    QuestData = Balance::TableOf<HunterLeagueQuestContainer>(balance).Get(DefinitionData().QuestId);
    RoyalHuntData = Balance::TableOf<HunterLeagueRoyalHuntContainer>(balance).Get(DefinitionData().DucksId);
    co_return !ShopData.empty() && !QuestData.empty() && RoyalHuntData;
}

Task<bool> HunterLeagueWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(PanelName::HunterLeaguePanel, "templates/competitions/HunterLeaguePanel");
    co_return true;
}

}
