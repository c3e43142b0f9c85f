#include "features/competitions/panel/TournamentRows.hpp"

#include "features/competitions/tournament/TournamentRanking.hpp"

namespace Features::Competitions {

std::vector<TournamentRow> TournamentRows::Of(const TournamentSaveData& run, float progress) const {
    std::vector<TournamentRow> rows;
    for (const TournamentMemberData& member : run.TournamentMembersData) {
        const auto reward = run.TournamentBattleRewards.find(member.Number);
        rows.push_back(
            {member, ScoreOf(member, progress), FaceOf(member),
             reward == run.TournamentBattleRewards.end() ? TournamentRewardData() : reward->second});
    }
    return rows;
}

engine::SpriteHandle TournamentRows::FaceOf(const TournamentMemberData& member) const {
    if (member.IsPlayer)
        return _playerService->Data().Icon;
    const auto opponent = _fakePlayersService->GetFakePlayer(member.PlayerName);
    return opponent ? opponent->Icon : _fakePlayersService->GetFakeIcon(0);
}

}
