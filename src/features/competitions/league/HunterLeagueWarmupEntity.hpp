#pragma once

#include "features/competitions/league/HunterLeagueTables.hpp"
#include "features/globalevents/GameContentEntity.hpp"

namespace Features::Competitions {

class HunterLeagueWarmupEntity final : public GlobalEvents::WarmupEntityOf<HunterLeagueDefinitionContainer> {
public:
    using WarmupEntityOf::WarmupEntityOf;
    engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken token) override;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;

    std::vector<HunterLeagueShopData> ShopData;
    std::vector<HunterLeagueQuestData> QuestData;
    const HunterLeagueRoyalHuntData* RoyalHuntData = nullptr;

private:
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

}
