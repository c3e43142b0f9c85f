#pragma once

#include "features/competitions/TournamentStorageData.hpp"

#include <algorithm>

namespace Features::Competitions {

// A rival's score moves evenly from his first one to his last, as the tournament's time passes from 0 to 1.
// The player's own is what he has earned.
int ScoreOf(const TournamentMemberData& member, float progress);

// By score, and among equals by the place before; each gets its new place.
void SortMembersByScore(std::vector<TournamentMemberData>& members, float progress);

// The part of a tournament's time that has passed. One that ends before it starts is over.
float ProgressAt(engine::DateTime now, engine::DateTime start, engine::DateTime end);

// None in a damaged record.
template <class Members>
auto* FindPlayer(Members& members) {
    const auto player = std::ranges::find(members, true, &TournamentMemberData::IsPlayer);
    return player == members.end() ? nullptr : &*player;
}

// What a place pays, in the order in which it is shown.
Rewards::RewardsList RewardsOf(const TournamentSaveData& run, int place);

}
