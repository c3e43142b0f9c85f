#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/collections/IChestDataService.hpp"
#include "features/competitions/TournamentStorageData.hpp"
#include "features/competitions/tournament/TournamentTables.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::Competitions {

// Makes a whole tournament at once: the rivals with their first and last scores, and everything that it pays.
class TournamentGenerator final : public engine::Object {
public:
    // Raises std::out_of_range when a table lacks what the type names.
    TournamentSaveData Generate(const TournamentTypeSettings& type, const std::string& progressType) const;

    // So much the rival at this position of so many has at the beginning.
    static int StartScore(int position, int count, int bottom, int top);
    // The kinds of so many rivals, in any order.
    static std::vector<const TournamentBotConfigurationData*>
    BotTypes(const TournamentBotConfigurationContainer& configuration, int count);

private:
    std::vector<TournamentProgressRewardData> MakeTrack(const std::string& progressType) const;
    std::vector<TournamentMemberData> MakeRivals(int count, int highestScore) const;
    TournamentRewardData MakePlaceReward(const TournamentMemberRewardsData& row) const;
    // None for an empty amount.
    Rewards::SharedReward MakeReward(Rewards::MainRewardType type, const std::string& amount) const;

    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Collections::IChestDataService> _chestDataService;
    engine::Inject<Raids::IFakePlayersService> _fakePlayersService;
    engine::Inject<Player::IPlayerService> _playerService;
};

}
