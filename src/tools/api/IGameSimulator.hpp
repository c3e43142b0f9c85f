/*
 * Declares how a simulated run is driven and what the game's features can ask of it or report to
 * it. Whoever plays asks whether a detour is due under a given strategy, and hands over log
 * entries as things happen. The services for events, achievements and tournaments are passed in by
 * calls of their own, so a run can meet them at different times.
 */
#pragma once

#include "engine/tasks/Task.hpp"
#include "tools/api/AchievementsStrategyType.hpp"
#include "tools/api/BuildMetaStrategyType.hpp"
#include "tools/api/IGameSimulatorService.hpp"
#include "tools/api/MiniSlotStrategyType.hpp"
#include "tools/api/PlinkoStrategyType.hpp"

#include <memory>

namespace Features::Competitions {
// Forward declarations are enough, since these services are taken only by reference or pointer.
// Code that calls them needs their own headers.
class ITournamentService;
}

namespace Features::EventBar {
class IEventBarRewardsService;
class IEventBarService;
}

namespace Features::Progression {
class IAchievementsService;
}

namespace Tools {

struct SimulationBuildingBuyData;
struct SimulationGameEventData;
struct SimulationLogData;
struct SimulationSettingsData;

// Plays the game by itself and writes down what happened.
class IGameSimulator : public IGameSimulatorService {
public:
    virtual engine::Task<> Simulate() = 0;
    // The entry's base has a virtual destructor, so its real type can still be found at run time.
    virtual void AddLog(std::shared_ptr<SimulationLogData> data) = 0;
    // Asking is kept apart from acting: the questions are const, and what follows from a yes is a
    // separate call such as ClaimAchievements.
    virtual bool NeedToGoBuildMeta(BuildMetaStrategyType strategy) const = 0;
    virtual bool NeedToGoMiniSlot(MiniSlotStrategyType strategy) const = 0;
    virtual bool NeedToGoPlinko(PlinkoStrategyType strategy) const = 0;
    virtual void EndSimulation() = 0;
    virtual bool NeedToClaimAchievements(AchievementsStrategyType strategy) const = 0;
    virtual engine::Task<> ClaimAchievements() = 0;
    virtual void AddBuildingLog(std::shared_ptr<SimulationBuildingBuyData> data) = 0;
    // The result is itself a log entry and can go straight to AddLog.
    virtual std::shared_ptr<SimulationSettingsData> CreateSimulationSettingsCurrentState() const = 0;
    virtual void ForceEndSimulation() = 0;
    virtual void AddEventPoints(std::shared_ptr<SimulationGameEventData> data, int count) = 0;
    // References cannot be none, so these two are let go through RemoveEventService and not by a
    // second call with nothing, as the tournament is.
    virtual void SetupEventService(Features::EventBar::IEventBarService& eventBarService,
                                   Features::EventBar::IEventBarRewardsService& eventBarRewardsService) = 0;
    virtual void RemoveEventService() = 0;
    virtual engine::Task<>
    SetupAchievementsService(Features::Progression::IAchievementsService& achievementsService) = 0;
    // None forgets it.
    virtual engine::Task<>
    SetupTournamentService(Features::Competitions::ITournamentService* tournamentService) = 0;
};

}
