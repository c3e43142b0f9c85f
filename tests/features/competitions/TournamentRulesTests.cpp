#include "features/competitions/tournament/ProgressTrack.hpp"
#include "features/competitions/tournament/TournamentGenerator.hpp"
#include "features/competitions/tournament/TournamentRanking.hpp"
#include "rewards/model/RewardBase.hpp"

#include <gmock/gmock.h>

using namespace Features::Competitions;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

// Rewards at 100, 200 and so on.
TournamentSaveData RunWith(int rewards, int points) {
    TournamentSaveData run;
    for (int number = 1; number <= rewards; ++number)
        run.TournamentProgressRewards.push_back({number, number * 100, nullptr, false});
    ProgressTrack(run).FillStrip();
    run.AllProgressScoreCount = points;
    return run;
}

std::vector<int> Numbers(const std::vector<TournamentProgressRewardData>& rewards) {
    std::vector<int> numbers;
    for (const auto& reward : rewards)
        numbers.push_back(reward.RewardNumber);
    return numbers;
}

std::vector<int> Claimed(const std::vector<ProgressStep>& steps) {
    std::vector<int> numbers;
    for (const ProgressStep& step : steps)
        if (step.Claimed)
            numbers.push_back(step.Claimed->RewardNumber);
    return numbers;
}

TEST(ProgressTrack, ClaimsWhatThePointsReachOnce) {
    struct Case {
        int Points;
        std::vector<int> Claimed, Strip;
    };
    const std::vector<Case> cases{
        {99, {}, {1, 2, 3}},
        {100, {1}, {1, 2, 3}},
        {250, {1, 2}, {1, 2, 3}},
        {300, {1, 2, 3}, {3, 4, 5}},
        {500, {1, 2, 3, 4, 5}, {3, 4, 5}},
        {600, {1, 2, 3, 4, 5, 6}, {3, 4, 5}},
    };
    for (const Case& each : cases) {
        TournamentSaveData run = RunWith(6, each.Points);
        const auto steps = ProgressTrack(run).Advance();
        EXPECT_EQ(Claimed(steps), each.Claimed) << each.Points;
        EXPECT_EQ(Numbers(run.PairRewards), each.Strip) << each.Points;
        EXPECT_EQ(ProgressTrack(run).Picture().CountCompleted, int(each.Claimed.size()));
        EXPECT_THAT(Claimed(ProgressTrack(run).Advance()), IsEmpty());
    }
}

TEST(ProgressTrack, FillsTheBarBetweenItsRewards) {
    TournamentSaveData run = RunWith(5, 0);
    const auto& places = ProgressTrack::Presets[0];
    EXPECT_EQ(ProgressTrack(run).Picture().Fill, 0);
    EXPECT_FLOAT_EQ(ProgressTrack(run).Picture(50).Fill, places[1] / 2);
    run.AllProgressScoreCount = 150;
    EXPECT_FLOAT_EQ(ProgressTrack(run).Advance().back().Fill, (places[1] + places[2]) / 2);
    run.AllProgressScoreCount = 400;
    ProgressTrack(run).Advance();
    EXPECT_EQ(ProgressTrack(run).Picture().Fill, 1) << "only the last prize is left";
}

TEST(ProgressTrack, TakesTheNextPlacesWheneverItsStripMovesOn) {
    TournamentSaveData run = RunWith(12, 0);
    for (const auto& [points, preset] :
         {std::pair(200, 0), {300, 1}, {400, 1}, {500, 2}, {700, 2}, {900, 2}}) {
        run.AllProgressScoreCount = points;
        const auto steps = ProgressTrack(run).Advance();
        const auto& places = ProgressTrack::Presets[std::size_t(preset)];
        EXPECT_EQ(ProgressTrack(run).Picture().Places, places) << points;
        if (steps[steps.size() - 2].MovedOn) {
            EXPECT_EQ(steps.back().Fill, places[1]) << "the last received reward is in front now";
        }
    }
}

TEST(TournamentRanking, MovesRivalsWithTheTimeAndKeepsTheEarlierPlaceAmongEquals) {
    std::vector<TournamentMemberData> members{
        {.PlayerName = "Slow", .Number = 1, .Score = 50, .MaxScore = 60},
        {.PlayerName = "Fast", .Number = 2, .Score = 0, .MaxScore = 200},
        {.PlayerName = "Player", .Number = 3, .Score = 50, .IsPlayer = true},
    };
    const auto names = [&members] {
        std::vector<std::string> all;
        for (const auto& member : members)
            all.push_back(member.PlayerName);
        return all;
    };
    SortMembersByScore(members, 0);
    EXPECT_THAT(names(), ElementsAre("Slow", "Player", "Fast"));
    SortMembersByScore(members, 0.5f);
    EXPECT_THAT(names(), ElementsAre("Fast", "Slow", "Player"));
    EXPECT_EQ(FindPlayer(members)->Number, 3);
}

TEST(TournamentGenerator, SpreadsTheFirstScores) {
    std::vector<int> scores;
    for (int rival = 1; rival < 10; ++rival)
        scores.push_back(TournamentGenerator::StartScore(rival + 1, 10, 0, 40));
    EXPECT_THAT(scores, ElementsAre(8, 10, 10, 20, 20, 20, 30, 30, 40));
    EXPECT_EQ(TournamentGenerator::StartScore(2, 50, 100, 5000), 200);
    EXPECT_EQ(TournamentGenerator::StartScore(50, 50, 100, 5000), 5000);
}

TEST(TournamentGenerator, HasAsManyRivalsOfEachKindAsTheTableSays) {
    const auto count = [](std::vector<TournamentBotConfigurationData> rows) {
        const TournamentBotConfigurationContainer table(std::move(rows));
        std::map<std::string, int> counts;
        for (const auto* type : TournamentGenerator::BotTypes(table, 10))
            ++counts[type->BotType];
        return counts;
    };
    using Counts = std::map<std::string, int>;
    EXPECT_EQ(count({{"A", 55, 0, 0}, {"B", 55, 0, 0}}), (Counts{{"A", 4}, {"B", 6}}));
    EXPECT_EQ(count({{"A", 20, 0, 0}, {"B", 30, 0, 0}}), (Counts{{"A", 7}, {"B", 3}}));
}

}
