#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/competitions/IHunterLeagueGameContentEntity.hpp"
#include "features/competitions/league/HunterLeagueService.hpp"
#include "features/competitions/panel/PointsFlight.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/hunt/IRoyalHuntIncreaseHunterLeaguePointsState.hpp"
#include "tools/api/IGameSimulatorService.hpp"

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

// Hunts and quests bring points, which buy prizes until the league is over.
class HunterLeagueGameContentEntity final
    : public GlobalEvents::GameContentEntityOf<HunterLeagueWarmupEntity>,
      public IHunterLeagueGameContentEntity {
public:
    using GameContentEntityOf::GameContentEntityOf;
    engine::Ref<Foundation::Actor> PanelButton() const override;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> ProcessInitializationLogic() override;
    // Something to claim, to buy, or not seen yet.
    void MarkButton();
};

// The points are the player's at once; the table shows them later.
class RoyalHuntIncreaseHunterLeaguePointsState final
    : public Foundation::State,
      public Hunt::IRoyalHuntIncreaseHunterLeaguePointsState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<HunterLeagueService> _league;
    engine::Inject<HunterLeagueWarmupEntity> _warmup;
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

class HunterLeagueCustomRewardsScenario final : public engine::Object,
                                                public BlackJack::IBlackJackCustomRewardsScenario {
public:
    bool CanBePlayed() override { return _league->PointsToShow > 0; }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    engine::Inject<HunterLeagueService> _league;
    engine::Inject<PointsFlight> _pointsFlight;
    engine::Inject<Tools::IGameSimulatorService> _gameSimulatorService;
};

// Makes the kind known, with its tables, views and panel. Testers start it; no calendar does.
void AddHunterLeague();

}
