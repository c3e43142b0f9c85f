#include "features/competitions/tournament/TournamentRanking.hpp"

#include "foundation/math/MathExtensions.hpp"

namespace Features::Competitions {

using namespace engine;

int ScoreOf(const TournamentMemberData& member, float progress) {
    if (member.IsPlayer)
        return member.Score;
    const float way = float(member.MaxScore - member.Score) * std::clamp(progress, 0.0f, 1.0f);
    return int(Foundation::MathExtensions::RoundToEven(float(member.Score) + way));
}

void SortMembersByScore(std::vector<TournamentMemberData>& members, float progress) {
    std::ranges::stable_sort(members, [progress](const auto& a, const auto& b) {
        const int scoreA = ScoreOf(a, progress), scoreB = ScoreOf(b, progress);
        return scoreA != scoreB ? scoreA > scoreB : a.Number < b.Number;
    });
    int place = 0;
    for (TournamentMemberData& member : members)
        member.Number = ++place;
}

float ProgressAt(DateTime now, DateTime start, DateTime end) {
    if (end <= start)
        return 1;
    return std::clamp(float(TotalSeconds(now - start) / TotalSeconds(end - start)), 0.0f, 1.0f);
}

Rewards::RewardsList RewardsOf(const TournamentSaveData& run, int place) {
    const auto found = run.TournamentBattleRewards.find(place);
    if (found == run.TournamentBattleRewards.end())
        return {};
    const TournamentRewardData& reward = found->second;
    Rewards::RewardsList rewards;
    for (const Rewards::SharedReward& each : {reward.Energy, reward.Money})
        if (each)
            rewards.push_back(each);
    std::ranges::copy(reward.ChestsData, std::back_inserter(rewards));
    return rewards;
}

}
