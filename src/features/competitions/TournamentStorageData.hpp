#pragma once

#include "engine/base/OrderedMap.hpp"
#include "engine/time/DateTime.hpp"
#include "features/globalevents/GameContentEntityNotifyData.hpp"
#include "rewards/model/RewardBase.hpp"

#include <map>
#include <optional>

namespace Features::Competitions {

struct TournamentMemberData {
    std::string PlayerName;
    int Number = 0; // the place in the ranking, from 1
    int Score = 0;
    bool IsPlayer = false;
    int MaxScore = 0;
};
BOOST_DESCRIBE_STRUCT(TournamentMemberData, (), (PlayerName, Number, Score, IsPlayer, MaxScore))

// One of the rewards on the way to the top.
struct TournamentProgressRewardData {
    int RewardNumber = 0;
    int RequiredScore = 0;
    Rewards::SharedReward Reward;
    bool IsCompleted = false; // and given
};
BOOST_DESCRIBE_STRUCT(TournamentProgressRewardData, (), (RewardNumber, RequiredScore, Reward, IsCompleted))

// For a place at the end.
struct TournamentRewardData {
    Rewards::SharedReward Money; // or none
    Rewards::SharedReward Energy;
    Rewards::RewardsList ChestsData; // drawn when the tournament began
};
BOOST_DESCRIBE_STRUCT(TournamentRewardData, (), (Money, Energy, ChestsData))

struct TournamentSaveData {
    std::vector<TournamentMemberData> TournamentMembersData;
    std::vector<TournamentProgressRewardData> TournamentProgressRewards;
    std::vector<TournamentProgressRewardData> PairRewards;       // those that the bar shows now
    std::map<int, TournamentRewardData> TournamentBattleRewards; // by place
    engine::DateTime EnterTournamentDate;
    int ScoreNeedToStart = 0;
    int AllProgressScoreCount = 0;
    int PromisedScore = 0; // by the hand that has won a raid, until that is over
    bool NeedToShowWindowFirstTime = false;
    bool IsFirstTakeScore = false;
    int IndexTargetsPreset = 0;
    GlobalEvents::GameContentEntityNotifyData GameContentEntityNotifyData;
    // The player may come back when no calendar knows the run any more.
    engine::DateTime EndDate;
    std::string Context;
    // Names its claims. A run that begins anew, as testers can let it, pays anew.
    engine::DateTime Created;
    bool IsPaid = false; // but the player hasn't seen his place yet
};
BOOST_DESCRIBE_STRUCT(TournamentSaveData, (),
                      (TournamentMembersData, TournamentProgressRewards, PairRewards, TournamentBattleRewards,
                       EnterTournamentDate, ScoreNeedToStart, AllProgressScoreCount, PromisedScore,
                       NeedToShowWindowFirstTime, IsFirstTakeScore, IndexTargetsPreset,
                       GameContentEntityNotifyData, EndDate, Context, Created, IsPaid))

// The player's tournaments, by the identity of their runs.
struct TournamentStorageData {
    engine::OrderedMap<std::string, Competitions::TournamentSaveData> TournamentSaveData;
};
BOOST_DESCRIBE_STRUCT(TournamentStorageData, (), (TournamentSaveData))

}
