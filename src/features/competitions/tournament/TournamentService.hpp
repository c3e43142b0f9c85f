#pragma once

#include "features/competitions/ITournamentService.hpp"
#include "features/competitions/tournament/TournamentGenerator.hpp"
#include "features/competitions/tournament/TournamentPayout.hpp"
#include "features/competitions/tournament/TournamentRuntimeDataService.hpp"
#include "features/competitions/tournament/TournamentTimeService.hpp"
#include "features/globalevents/GameContentEntity.hpp"

namespace Features::Competitions {

class TournamentService final : public engine::Object, public ITournamentService {
public:
    TournamentService(TournamentTypeSettings type, std::string progressType)
        : _type(std::move(type)),
          _progressType(std::move(progressType)) {}

    engine::Task<> Activate() override;
    void IncreasePlayerScore(int count) override;
    // The next increase keeps it, or the next start when the game ends before.
    void PromiseScore(int count);
    // The run begins anew.
    engine::Task<> ForceReset() override;
    engine::Task<> ForceSetData(int points) override;
    int GetCurrentPointsCount() const override { return _runtimeDataService->TournamentPlayerData().Score; }
    void Construct(const std::string& tournamentId) override { _runtimeDataService->Construct(tournamentId); }
    void SortMembers() override;
    engine::Task<> Save() override { return _runs->Save(); }
    engine::Event<>& PlayersWasSorted() override { return _playersWasSorted; }

    const TournamentTypeSettings& Type() const { return _type; }
    // Once the player has joined. The steps are for whoever shows the way of the bar.
    std::vector<ProgressStep> ClaimReached();
    // His name may have changed.
    void UpdatePlayerMember();

private:
    const TournamentTypeSettings _type;
    const std::string _progressType;
    engine::Event<> _playersWasSorted;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<TournamentRuntimeDataService> _runtimeDataService;
    engine::Inject<TournamentRuns> _runs;
    engine::Inject<TournamentTimeService> _timeService;
    engine::Inject<TournamentGenerator> _generator;
    engine::Inject<TournamentClaims> _claims;
    engine::Inject<TournamentPayout> _payout;
    engine::Inject<Player::IPlayerService> _playerService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
};

}
